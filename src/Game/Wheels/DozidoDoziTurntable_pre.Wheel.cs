using Game.Features;

namespace Game.Wheels;

/// <summary>Here: the miners' wheel. Multipliers add up turn by turn, until it stops on coins, free spins or the mine's jackpot.</summary>
public partial class DozidoDoziTurntable_pre
{
    const int Jackpot = 0, Multiplier = 1, Coins = 2, FreeSpins = 3;

    static readonly WheelTone[] s_stageTones = [WheelTone.Amber, WheelTone.Ice, WheelTone.Gold];

    public Node TurntableAll = null!, SpinObj = null!, BonusCollect = null!;
    public FortuneWheel TurntableObj = null!;

    /// <summary>Sparks at the pointer, for a prize and for a multiplier.</summary>
    public Node FingerEff1 = null!, FingerEff2 = null!;

    public Label BonusTitle = null!, BonusWin = null!, BonusMult = null!, BonusWinAll = null!;

    readonly SlowingTurn m_turn = new(speed: 380, window: 1);
    Fields[] m_segments = [];
    Fields m_stop;
    decimal m_times = 1;

    /// <summary>The jackpot before it is multiplied; the machine holds the next mine's by now.</summary>
    long Won => (long)(AllWin / m_times);

    static long AllWin => Number(Machine.MinersTurntableAllWin);
    static bool PaysCoins => AllWin != 0;
    static JackpotTier Tier => Stage switch { 0 => JackpotTier.Minor, 1 => JackpotTier.Major, _ => JackpotTier.Grand };

    void InfoTurntable()
    {
        if (Machine.MinersTurntableArr is not { } segments)
            return;     // the player is on his way to another machine
        m_segments = [.. segments.Select(segment => new Fields(segment, '-', "miners' wheel"))];
        TurntableObj.TurntableObj.Rotation = default;
        TurntableObj.Light();
        foreach ((WheelSegment segment, Fields prize) in TurntableObj.Segments.Zip(m_segments))
            Lay(segment, prize);
        (m_times, BonusMult.Text, BonusTitle.Text, BonusWin.Text, BonusWinAll.Text) = (1, "1", "COINS", "", "");
        TurntableAll.SetActive(true);
        OfferTurn();
        MachineArt.Play("AudioTurntable");
    }

    static void Lay(WheelSegment segment, Fields prize)
    {
        (string text, WheelTone tone) = prize.Int(0) switch
        {
            Multiplier => (prize[1] + "x", WheelTone.Night),
            Coins => (FunctionUtil.MomeyConvert2(prize.Long(1)), s_stageTones[Math.Clamp(Stage, 0, 2)]),
            FreeSpins => (prize[1] + " FREESPIN", WheelTone.Teal),
            _ => ("", WheelTone.Indigo),
        };
        segment.Show(text);
        segment.Paint(tone);
        if (prize.Int(0) == Jackpot)
            segment.ShowJackpot(Tier);
    }

    void OfferTurn()
    {
        SpinObj.SetActive(true);
        this.TapInAutoSpins(nameof(OnClickTurntableSpin));
    }

    public void OnClickTurntableSpin()
    {
        if (!SpinObj.ActiveSelf)
            return;
        int stop = int.Parse(Machine.MinersTurntablePos[0]);
        m_stop = m_segments[stop];
        SpinObj.SetActive(false);
        TurntableObj.Turn(stop, () => Invoke(nameof(StopSpinNow), 1), m_turn);
    }

    void StopSpinNow()
    {
        int kind = m_stop.Int(0);
        MachineArt.Play(kind switch { Multiplier => "AudioFingerMult", Coins => "AudioFingerGold", FreeSpins => "AudioFingerFree", _ => "" });
        FingerEff1.SetActive(kind is Coins or FreeSpins);
        FingerEff2.SetActive(kind == Multiplier);
        Invoke(nameof(SetText), 1.5f);
    }

    void SetText()
    {
        int kind = m_stop.Int(0);
        FingerEff2.SetActive(false);
        Machine.MinersTurntablePos.RemoveAt(0);
        if (kind == Multiplier)
            BonusMult.Text = $"{m_times = (m_times == 1 ? 0 : m_times) + (decimal)m_stop.Float(1)}";
        else if (kind == Jackpot)
            (BonusTitle.Text, BonusWin.Text) = ("JACKPOT", $"{Machine.OnceRewardNum = Won:n0}");
        else
            (BonusTitle.Text, BonusWin.Text) = (kind == Coins ? "COINS" : "FREE SPINS", $"{m_stop.Long(1):n0}");

        if (kind == Jackpot && Popups.F_ShowAlert(EM_AlertStyle.VoziDidiJackPotBonus, Tier.ToString(), Node, nameof(TurntableBouns)))
            return;
        if (Machine.MinersTurntablePos.Count > 0)
            OfferTurn();
        else
        {
            Audio.AsTune(MachineArt.Play("AudioBonus"));
            TurntableBouns();
        }
    }

    public void TurntableBouns()
    {
        BonusWinAll.Text = PaysCoins ? $"{AllWin:n0}" : $"{(long)(m_times * m_stop.Long(1))}";
        BonusCollect.GetInChildren<Label>(hiddenToo: true)!.Text = PaysCoins ? "COLLECT" : "START";
        BonusCollect.SetActive(true);
        this.TapInAutoSpins(nameof(OnClickTurntableCollect));
    }

    public void OnClickTurntableCollect()
    {
        if (!BonusCollect.ActiveSelf)
            return;
        BonusCollect.SetActive(false);
        if (PaysCoins)
            CountPrize(AllWin);
        Invoke(nameof(ResetLate), PaysCoins ? 3 : 0.6f);
    }

    void ResetLate()
    {
        Slots.EndRewardTopCollect();
        Machine.MinersTurntableArr = null;
        FingerEff1.SetActive(false);
        TurntableAll.SetActive(false);
        ResetAll();
        if (!PaysCoins)
            Send(EM_GAMEEVENT.EndFreeSpin, "0");
        Send(EM_GAMEEVENT.CanSpin);
    }
}
