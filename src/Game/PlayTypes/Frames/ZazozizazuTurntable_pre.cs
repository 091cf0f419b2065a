using Game.Framework.Reels.Results;
using Game.Wheels;

namespace Game.PlayTypes.Frames;

/// <summary>Two wheels: the large one stops on coins, free spins or the jackpot, and the small one then says how many or which.</summary>
public class ZazozizazuTurntable_pre : ToldWheelPopup
{
    const int Jackpot = -1, FreeSpins = 0;
    const float Rest = 3;

    public FortuneWheel TurntableObj = null!, miniTurntable = null!;
    public Node SpinButton1 = null!, PlayMain = null!, BonusMain = null!;
    public Label BonusLabel1 = null!, BonusLabel2 = null!;

    protected override PlayType Entry => PlayType.Type_146_RuvudoVizuzTurntable;

    long Value => m_told.Split(1).Long(m_told.Int(2));
    int SmallValue => m_told.Split(3).Int(m_told.Int(4));
    long Win => m_told.Long(5);

    static JackpotTier? TierOfCode(int code) => code is >= -3 and < 0 ? (JackpotTier)(-code) : null;

    protected override void Fill()
    {
        PlayMusic("ZazozizazuTurntableBgAudio");
        foreach ((WheelSegment segment, long value) in TurntableObj.Segments.Zip(m_told.Split(1).Longs()))
        {
            segment.Show(value switch { Jackpot => "JACKPOT", FreeSpins => "FREE SPINS", _ => FunctionUtil.ChangeKM(value * Slots.V_PlayCost) });
            if (value is Jackpot or FreeSpins)
                segment.Paint(value == Jackpot ? WheelTone.Gold : WheelTone.Green);
        }
        foreach ((WheelSegment segment, int value) in miniTurntable.Segments.Zip(m_told.Split(3).Ints()))
            if (TierOfCode(value) is { } tier)
                segment.ShowJackpot(tier);
            else
                segment.Show(Value == FreeSpins ? $"{value}" : $"X{value}");
        this.TapInAutoSpins(nameof(OnClickSpin1));
    }

    public void OnClickSpin1()
    {
        if (!Once())
            return;
        SpinButton1.SetActive(false);
        TurntableObj.Turn(m_told.Int(2), () =>
        {
            miniTurntable.Node.SetActive(true);
            Invoke(nameof(SpinEnd), Rest);
        });
    }

    void SpinEnd() => miniTurntable.Turn(m_told.Int(4), () => Invoke(nameof(SpinEnd2), Rest));

    void SpinEnd2() => OnClickClose();

    public override void OnClickClose()
    {
        if (!Once())
            return;
        StopMusic();
        if (Win == 0)
        {
            Play("TurntableBonusAudio2");
            Finish();
        }
        else if (TierOfCode(SmallValue) is { } tier)
        {
            AwardJackpot(tier.ToString(), Win);
            Audio.AsTune(Play("TurntableBonusAudio3"));
            Finish();
        }
        else
        {
            Machine.OnceRewardNum = Win;
            (BonusLabel1.Text, BonusLabel2.Text) = ($"{Win:n0}", $"{Value * Slots.V_PlayCost:n0} X {SmallValue}");
            PlayMain.SetActive(false);
            BonusMain.SetActive(true);
            PlayMusic("TurntableBonusAudio", loop: false);
            CloseInAutoSpins(nameof(OnClickClose2));
        }
    }

    public void OnClickClose2()
    {
        if (!Once())
            return;
        CountPrize(Win);
        Finish();
    }
}
