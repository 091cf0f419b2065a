namespace Game.Net.StandIns;

/// <summary>The sandbox's login: the player gives his name to the game, or stays who he is.</summary>
public class FacebookWindow : PhoneWindow
{
    Action<bool>? m_answer;

    /// <param name="answer">Told once whether he has logged in.</param>
    public static void Open(Action<bool> answer)
    {
        if (Create<FacebookWindow>("Phone/FacebookWindow") is { } window)
            window.m_answer = answer;
        else
            answer(false);
    }

    public void OnClickLogIn() => Answer(true);

    public void OnClickCancel() => Answer(false);

    protected override void GoBack() => OnClickCancel();

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Answer(false);
    }

    void Answer(bool logsIn)
    {
        Action<bool>? waiting = m_answer;
        m_answer = null;
        Node.Destroy();
        waiting?.Invoke(logsIn);
    }
}
