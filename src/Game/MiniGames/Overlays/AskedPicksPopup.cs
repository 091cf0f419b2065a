using Game.Features;

namespace Game.MiniGames.Overlays;

/// <summary>A pick game that asks the server for its finds: coins, a multiplier and more picks, in the order in which they come.</summary>
public abstract class AskedPicksPopup : BonusPopup
{
    public enum Kind { Nothing, Coins, Multiplier, Picks }

    public Node PlayMain = null!, EndMain = null!;

    /// <summary>Picks left, multiplier, coins so far, and the win at the end.</summary>
    public Label NumberLabel = null!, DoubleLabel = null!, WinLabel = null!, EndLable = null!;

    const float LastLook = 0.8f;

    Move? m_count;
    Queue<Fields> m_PointSort = [];
    string m_LeftMutil = "x1";
    long m_GetScoreNum, m_PlayerScore;
    int m_picks;

    /// <summary>Without finds there is nothing more to pick, whatever number the server says.</summary>
    protected int PicksLeft => Math.Min(m_picks, m_PointSort.Count);

    protected override void OnStart()
    {
        base.OnStart();
        Audio.AsTune(Play("AlightBonusStartBG"));
        this.AskForPicks(Begin, OnClickClose);
    }

    void Begin(Reply game)
    {
        (m_PointSort, m_picks, m_GetScoreNum) = (new(game.Split("num").Each('_')), game.Int("numFlag"), game.Long("win"));
        SetLable();
        Invoke(nameof(PlayMainActive), 1);
    }

    protected virtual void PlayMainActive() => PlayMain.SetActive(true);

    /// <summary>Takes a pick.</summary>
    /// <returns>What it finds, in words and as a picture.</returns>
    protected (Kind Kind, string Text, string Picture) F_GetGameSelNum()
    {
        m_picks--;
        Invoke(nameof(SetLable), 1);
        if (!m_PointSort.TryDequeue(out Fields item) || item.Count == 2 && item[0] is not ("M" or "P"))
        {
            Log.Warning("A pick finds nothing.");
            return (Kind.Nothing, "", "Kit/star-off");
        }
        Play(item.Count != 2 ? "AlightMoney" : item[0] == "M" ? "AlightMutil" : "AlightPicks");
        if (item.Count != 2)
        {
            m_PlayerScore += item.Long(0);
            return (Kind.Coins, $"+{item.Long(0):n0}", "Kit/coin");
        }
        if (item[0] == "M")
            return (Kind.Multiplier, "Win " + (m_LeftMutil = "x" + item[1]), "Kit/star");
        m_picks += item.Int(1);
        return (Kind.Picks, $"+{item[1]} Picks", "Subjects/Key");
    }

    void SetLable() => (NumberLabel.Text, DoubleLabel.Text, WinLabel.Text) = (PicksLeft.ToString(), m_LeftMutil, $"{m_PlayerScore:n0}");

    protected void ShowEnd()
    {
        SetLable();
        EndLable.Text = WinLabel.Text;
        EndMain.SetActive(true);
        PlayMusic("AlightBonusEndBG", loop: false);
    }

    /// <summary>From the coins that were found to the server's win, which has the multiplier in it.</summary>
    protected void CountUp(Action? end = null) => m_count = Counter.Roll(EndLable, m_GetScoreNum, 1, m_PlayerScore, end);

    /// <summary>Who collects before the count has ended still sees what he gets.</summary>
    public void CloseBonus()
    {
        if (!Once())
            return;
        CountPrize(m_GetScoreNum);
        UnseenPrize.Forget();
        bool isCounted = m_count is { Done: true };
        if (!isCounted)
        {
            CancelInvoke();
            m_count?.Stop();
            EndLable.Text = $"{m_GetScoreNum:n0}";
        }
        Invoke(nameof(OnClickClose), isCounted ? 0 : LastLook);
    }

    public override void OnClickClose()
    {
        MiniGameMamager.Instance.MiniGamePlayEnd();
        Close();
    }
}
