using Game.Features;
using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;
using Game.Wheels;

namespace Game.PlayTypes.Garden;

/// <summary>The wheel that scatters win among the roses: free spins with some wilds, or a jackpot.</summary>
public class ZezorIvidirerTurntable_pre : BonusPopup
{
    static readonly WheelTone[] s_plates = [WheelTone.Teal, WheelTone.Indigo, WheelTone.Amber];

    /// <summary>From Mini to Grand: on the wheel, and as their popup names them.</summary>
    static readonly (JackpotTier Tier, string Name)[] s_jackpots =
        [(JackpotTier.Mini, "Min"), (JackpotTier.Minor, "Minor"), (JackpotTier.Major, "Major"), (JackpotTier.Grand, "Grand")];

    public FortuneWheel TurntableObj = null!;

    /// <summary>Takes the tap; and the light while the wheel waits for it.</summary>
    public Node TurntableBtn = null!, activeEft = null!;

    PlayType151Parse? m_record;

    /// <summary>The jackpot that it stops on.</summary>
    string? getJackpotType;

    protected override void ShowAlert(string Parameter)
    {
        NewSlotCtrl.CleanSounds();
        Dim(0);
        m_record = NewSlotModel.Instance.spinResult?.Play<PlayType151Parse>();
        int plates = 0;
        foreach ((int place, Fields prize) in new Fields(m_record?.whreelData ?? "", ',', "wheel").Each('~').Take(TurntableObj.pecieCount).Index())
        {
            bool isStop = place == m_record!.whreelResult;
            if (prize.Has(1))
                ShowFreeSpins(TurntableObj[place], prize.Int(0), prize.Int(1), s_plates[plates++ % s_plates.Length], isStop);
            else if (s_jackpots.ElementAtOrDefault(-prize.Int(0) - 1) is (var tier, { } name))
            {
                TurntableObj[place].ShowJackpot(tier);
                getJackpotType = isStop ? name : getJackpotType;
            }
        }
        Invoke(nameof(Beckon), 1.2f);
        Play("WheelApearClip");
        this.TapInAutoSpins(nameof(OnClickTurntable));
    }

    static void ShowFreeSpins(WheelSegment segment, int spins, int wilds, WheelTone plate, bool isStop)
    {
        segment.Paint(plate);
        segment.Show("");
        segment.Node.Find("Free")!.SetActive(true);
        segment.Node.Find<Label>("Free/Spins")!.Text = spins.ToString();
        segment.Node.Find<Label>("Free/Wilds")!.Text = $"{wilds} WILDS";
        if (isStop)
            NewSlotCtrl.Instance.OrNull()?.GetPlayType<PlayType_zezorividirer_collectwildpos_pre>()?.freespinWildCount = wilds;
    }

    void Beckon() => activeEft.SetActive(true);

    public void OnClickTurntable()
    {
        if (!Once())
            return;
        TurntableBtn.SetActive(false);
        Play("WheelClickClip");
        TurntableObj.Turn(m_record?.whreelResult ?? 0, () => Invoke(nameof(SpinEnd), 2.5f));
    }

    public void SpinEnd() => OnClickClose();

    public override void OnClickClose()
    {
        if (getJackpotType != null && Once())
            AwardJackpot(getJackpotType, m_record!.totalJackpot);
        Close();
    }
}
