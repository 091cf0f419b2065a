namespace Game.Features;

/// <summary>Asks for a pick game that waits on the server.</summary>
public static class PickGameRequest
{
    const int MostTries = 4;

    /// <param name="begin">Gets the game.</param>
    /// <param name="leave">Called when there is none, after the player has been told why. One that got no answer stays on the server.</param>
    public static void AskForPicks(this ViewBase view, Action<Reply> begin, Action leave, int tries = MostTries) =>
        view.AskServer("speacial", (xml, document) =>
        {
            if (Reply.Open(xml, document, out Reply game) && game.Name == "result")
            {
                UnseenPrize.TakeGame(game);
                begin(game);
                return;
            }
            if (Web.IsPlayedElsewhere)
                Slots.TellPlayed();
            else if (tries > 1)
            {
                view.StartRoutine(AskAgain(view, begin, leave, tries - 1));
                return;
            }
            else
                TellLost();
            leave();
        }, ("sid", Machine.Id), ("aid", Player.V_FBAccount));

    static IEnumerator<Wait> AskAgain(ViewBase view, Action<Reply> begin, Action leave, int tries)
    {
        yield return Wait.Seconds(1);
        view.AskForPicks(begin, leave, tries);
    }
}
