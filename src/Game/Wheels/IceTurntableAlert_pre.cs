using Game.Features;

namespace Game.Wheels;

/// <summary>The wheel of ice: every segment is a jackpot.</summary>
public class IceTurntableAlert_pre : BonusPopup
{
    public FortuneWheel TurntableObj = null!;
    public Node SpinButton = null!;

    /// <summary>The jackpots on the segments, from -1 (Mini) to -4 (Grand).</summary>
    List<int> m_codes = [];

    static int Stop => int.TryParse(Machine.IceTurntableStopPos, out int stop) ? stop : 0;

    protected override void ShowAlert(string Parameter)
    {
        Dim(0.8f);
        HushMachine();
        m_codes = new Fields(Machine.IceTurntableData, ',', "ice wheel").Ints();
        foreach ((WheelSegment segment, int code) in TurntableObj.Segments.Zip(m_codes))
            if (TierOf(-code) is { } tier)
                segment.ShowJackpot(tier, "Subjects/Snowflake");
        Play("AudioIceTurntableBg");
        this.TapInAutoSpins(nameof(OnClickSpin));
    }

    public void OnClickSpin()
    {
        if (!Once())
            return;
        SpinButton.SetActive(false);
        TurntableObj.Turn(Stop, () => Invoke(nameof(OnClickClose), 2));
    }

    public override void OnClickClose()
    {
        if (TierOf(-m_codes.ElementAtOrDefault(Stop)) is { } tier && long.TryParse(Machine.IceTurntableBonus, out long coins))
            AwardJackpot(NameOf(tier), coins);
        Machine.IceTurntableData = "";
        Close();
    }
}
