using Game.Features;

namespace Game.MiniGames.Overlays;

/// <summary>Covers hide jackpots; the first that is found three times is won. Whichever cover is lifted shows the next of the server's list.</summary>
public abstract class MatchThreePopup : BonusPopup
{
    const int Needed = 3;

    public PickBoard MiniGameButton = null!;

    /// <summary>Seconds before the first pick, from the third match until the rest shows, and from then to the end.</summary>
    public float lockTime, matchTime, restTime;

    /// <summary>What each pick finds, by the numbers 1 to 4.</summary>
    Queue<string> RezezoGameClick = [];

    protected long RezezoGameBouns { get; private set; }

    /// <summary>False, and the popup closes, when there is no game.</summary>
    protected bool Begin(string coins, string order)
    {
        if (order == "")
        {
            Close();
            return false;
        }
        RezezoGameBouns = long.TryParse(coins, out long amount) ? amount : 0;
        RezezoGameClick = new(order.Split(','));
        Send(EM_GAMEEVENT.StopAutoSpinOutSide);
        PlayMusic("MiniGameBGM");
        MiniGameButton.Picked = ChangeIcon;
        Invoke(nameof(UnLock), lockTime);
        return true;
    }

    /// <param name="tier">Null when the list has ended without a match.</param>
    protected abstract void MiniGameBonusEnd(JackpotTier? tier);

    void UnLock() => MiniGameButton.IsLocked = false;

    void ChangeIcon(int number)
    {
        Play("ClickAudio");
        JackpotTier? tier = Uncover(MiniGameButton[number], isMissed: false);
        PickCover[] same = [.. MiniGameButton.Covers.Where(cover => tier != null && cover.Tier == tier)];
        if (same.Length == Needed)
            StartRoutine(Win(tier, same));
        else if (RezezoGameClick.Count == 0 || MiniGameButton.Covers.All(cover => cover.IsOpen))
            StartRoutine(Win(null, []));
    }

    JackpotTier? Uncover(PickCover cover, bool isMissed)
    {
        if (RezezoGameClick.TryDequeue(out string? item) && int.TryParse(item, out int number) && TierOf(number) is { } tier)
            cover.OpenJackpot(tier, isMissed);
        else
            cover.Open("", "Kit/star-off", isMissed);
        return cover.Tier;
    }

    IEnumerator<Wait> Win(JackpotTier? tier, PickCover[] match)
    {
        MiniGameButton.IsLocked = true;
        PlayMusic("WinMiniGameBGM", loop: false);
        foreach (PickCover cover in match)
            cover.Shine();
        yield return Wait.Seconds(matchTime);
        foreach (PickCover cover in MiniGameButton.Covers.Where(cover => !cover.IsOpen))
            Uncover(cover, isMissed: true);
        yield return Wait.Seconds(restTime);
        MiniGameBonusEnd(tier);
    }
}
