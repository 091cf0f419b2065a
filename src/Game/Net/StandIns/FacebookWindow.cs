namespace Game.Net.StandIns;

/// <summary>The sandbox's login: the player gives his name to the game, or stays who he is.</summary>
public class FacebookWindow : AskingWindow<bool>
{
    protected override bool Refusal => false;

    /// <param name="answer">Told once whether he has logged in.</param>
    public static void Open(Action<bool> answer) => Ask<FacebookWindow>("Phone/FacebookWindow", answer, false);

    public void OnClickLogIn() => Answer(true);

    public void OnClickCancel() => Answer(Refusal);
}
