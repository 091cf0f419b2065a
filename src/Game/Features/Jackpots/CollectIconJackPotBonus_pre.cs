namespace Game.Features.Jackpots;

/// <summary>Pays a pot of the bar above the reels; without a touch it does so by itself.</summary>
public class CollectIconJackPotBonus_pre : MachinePopup
{
    const float CountTime = 5, Patience = 10;

    public Label WinBonus = null!;

    AudioSourceItem? m_fanfare;
    Counter m_count = null!;

    static string Won => Machine.CollectIconBonusNow ?? "0";

    static long Prize => double.TryParse(Won, out double coins) ? (long)coins : 0;

    protected override void OnStart()
    {
        base.OnStart();
        m_fanfare = Audio.AsTune(MachineArt.Play("JackPotSelect"));
        m_count = new(WinBonus, "$") { Near = 1, Least = 0.2 };
        m_count.Run(Prize, CountTime);
        Invoke(nameof(OnClickGoto), Patience);
    }

    protected override void OnFrame() => m_count.Step();

    public void OnClickStopAdd() => m_count.Finish();

    public void OnClickGoto() => OnClickClose();

    public override void OnClickClose()
    {
        if (!Once())
            return;
        if (Machine.CollectIconBonus is { } pots && (uint)Machine.CollectIconBonusPos < pots.Length)
            pots[Machine.CollectIconBonusPos] = "0";
        m_fanfare?.Stop();
        Slots.EndRewardTopCollect();
        CountPrize(Prize);
        Close();
        Send(EM_GAMEEVENT.DiamondPointEnd);
    }
}
