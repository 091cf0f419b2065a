namespace Game.Features.Jackpots;

/// <summary>Pays a pot of the bar above the reels; without a touch it does so by itself.</summary>
public class CollectIconJackPotBonus_pre : MachinePopup
{
    const float PartInSecond = 0.2f, Smallest = 0.2f, Patience = 10;

    public Label WinBonus = null!;

    AudioSourceItem? m_fanfare;
    double m_counted;
    bool m_isClosed;

    static string Won => Machine.CollectIconBonusNow ?? "0";

    static long Prize => double.TryParse(Won, out double coins) ? (long)coins : 0;

    protected override void OnStart()
    {
        base.OnStart();
        m_fanfare = MachineArt.Play("JackPotSelect");
        Invoke(nameof(OnClickGoto), Patience);
    }

    protected override void OnFrame()
    {
        bool counts = m_counted < Prize - 1;
        if (counts)
            m_counted += Math.Max(Smallest, Prize * World.Delta * PartInSecond);
        WinBonus.Text = $"${(counts ? Math.Floor(m_counted) : Prize):n0}";
    }

    public void OnClickStopAdd() => m_counted = Prize;

    public void OnClickGoto() => OnClickClose();

    public override void OnClickClose()
    {
        if (m_isClosed)
            return;
        m_isClosed = true;
        if (Machine.CollectIconBonus is { } pots && Machine.CollectIconBonusPos < pots.Length)
            pots[Machine.CollectIconBonusPos] = "0";
        m_fanfare?.Stop();
        Slots.StartRewardTopCollectNum = 0;
        CountWin(Prize);
        Close();
        Send(EM_GAMEEVENT.DiamondPointEnd);
    }
}
