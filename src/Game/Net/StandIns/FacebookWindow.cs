namespace Game.Net.StandIns;

/// <summary>The sandbox's login: the player gives his name to the game, or stays who he is.</summary>
public class FacebookWindow : AskingWindow<bool>
{
    protected override bool Refusal => false;

    /// <summary>The button that declines.</summary>
    public Node Decline = null!;

    /// <summary>Who changes his account has left the old one already.</summary>
    protected override void OnStart()
    {
        base.OnStart();
        if (Player.V_IsFbLogin)
            Decline.GetInChildren<Label>()!.Text = "PLAY AS GUEST";
    }

    /// <param name="answer">Told once whether he has logged in.</param>
    public static void Open(Action<bool> answer) => Ask<FacebookWindow>("Phone/FacebookWindow", answer, false);

    public void OnClickLogIn() => Answer(true);

    public void OnClickCancel() => Answer(Refusal);
}
