using System.Xml;
using Game.Classic.Console;

namespace Game.Features.Jackpots;

/// <summary>
/// The jackpots that a machine plays for together with others: what they hold, which of them the bet is too low for, and how high it has
/// to be. They count on all the time, as if many played for them.
/// </summary>
public class AllJackPot_pre : MachineBar
{
    /// <summary>Seconds in which a new value is reached, that of a higher bet sooner, and a tip stays; between two looks at what others have won.</summary>
    const float Rise = 40, BetRise = 3, TipTime = 4, EffectTime = 1.5f, NewsTime = 60;

    /// <summary>Three jackpots, five, or only the greatest one.</summary>
    public JackpotPanelSlots JaPot1 = null!, JaPot2 = null!, JaPot3 = null!;

    /// <summary>Played when a jackpot gets locked or free again.</summary>
    public TweenScale? Lock, unLock;

    public Sprite? OnlyGrandBg, OnlyGrandLockBg;

    /// <summary>Sparks over all of them.</summary>
    public Node? JackpotEff;

    JackpotPanelSlots m_panel = null!;
    Counter[] m_values = [];
    int m_openTip = -1;
    long m_stake, m_tipStake;

    bool IsOnlyGrand => m_panel == JaPot3;

    /// <summary>As its tile in the lobby has shown it.</summary>
    static double Worth(int slot) => Counter.Grown(Machine.AllJackPot.ElementAtOrDefault(slot), Machine.ToldAt);

    /// <summary>The machine's scene calls this when it has made the panel.</summary>
    public void LabelInit()
    {
        m_panel = Machine.AllJackPotPanelType switch { 1 => JaPot2, 2 => JaPot3, _ => JaPot1 };
        m_panel.Node.SetActive(true);
        if (m_panel == JaPot2 && Slots.V_ALLTopCollectName.Contains("JackpotRom"))
            m_panel.Node.X = -40;       // the dots push the reels aside
        if (IsOnlyGrand)
        {
            MachineArt.Show(OnlyGrandBg, "JackPotBgPic");
            MachineArt.Show(OnlyGrandLockBg, "JackPotBgLock");
        }
        m_values = [.. m_panel.Values.Select(label => new Counter(label) { Whole = m_panel != JaPot2, Least = m_panel != JaPot2 ? 1 : 0 })];
        for (int slot = 0; slot < m_values.Length; slot++)
            m_values[slot].Show(Worth(slot));
        m_stake = Slots.V_PlayCost;
        for (int slot = 0; slot < m_panel.BetLab.Count; slot++)
            m_panel.BetLab[slot].Text = StakeFor(slot) > Machine.OpenRule ? Text(10318, $"{StakeFor(slot):n0}") : "Every bet plays for this jackpot.";
    }

    protected override void OnStart()
    {
        Hear(EM_GAMEEVENT.CanSpin, EM_GAMEEVENT.slotsInfoChange);
        ShowLocks();
        if (Slots.V_AllJackPotBonusType == "0")
            SpreadOut();
        Invoke(nameof(AskForNews), NewsTime);
    }

    /// <summary>All that the last spin has won is paid, and the next one hasn't begun.</summary>
    bool IsAtRest => World.Find("Camera")?.Get<GameView>() is { V_CanSyncSpinR: true };

    /// <summary>While the player rests, others may win: a spin's reply tells it otherwise.</summary>
    void AskForNews()
    {
        Invoke(nameof(AskForNews), NewsTime);
        if (IsAtRest)
            this.AskServer("getJackpot", TakeNews, ("sid", Machine.Id));
    }

    void TakeNews(string xml, XmlDocument? document)
    {
        if (!IsAtRest || !Reply.Open(xml, document, out Reply root))
            return;
        Machine.TakeJackpots(root["machine"], Slots.V_PlayCost);
        EndResultReward();
    }

    /// <summary>Places the greatest of three in the middle, where the sparks gather.</summary>
    void SpreadOut()
    {
        Node[] plates = [.. JaPot1.Values.Select(static value => value.Node.Parent!)];
        if (plates is [var small, var middle, var great])
            (small.X, middle.X, great.X) = (great.X, small.X, middle.X);
        JackpotEff?.Scale = new(0.4f, 1, 1);
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.CanSpin)
        {
            EndResultReward();
            return;
        }
        ShowLocks();
        if (m_stake == Slots.V_PlayCost)
            return;
        m_stake = Slots.V_PlayCost;
        for (int slot = 0; slot < m_values.Length; slot++)
            m_values[slot].Run(Worth(slot), BetRise);
    }

    /// <summary>After a spin and its prizes the jackpots run to what they hold now. One that was won begins anew at half of it.</summary>
    public void EndResultReward()
    {
        for (int slot = 0; slot < m_values.Length; slot++)
        {
            double value = Worth(slot);
            if (value < 0.99 * m_values[slot].Shown)        // else it was only rounded
                m_values[slot].RunFromHalf(value, Rise);
            else
                m_values[slot].RunOn(value, Rise);
        }
    }

    protected override void OnFrame()
    {
        foreach (Counter value in m_values)
            value.Step();
    }

    /// <summary>The label of a jackpot, by its number in the popup of jackpots won.</summary>
    public Label? FindValue(int jackpot)
    {
        int place = jackpot switch { 4 => 0, 5 => 4, _ => jackpot };
        return jackpot < 1 ? null : m_panel.Values.ElementAtOrDefault(IsOnlyGrand ? 0 : place);
    }

    static float StakeFor(int slot) => Machine.AllJackPotBet.ElementAtOrDefault(slot) * Machine.OpenRule;

    static bool IsLocked(int slot) => StakeFor(slot) > Slots.V_PlayCost;

    void ShowLocks()
    {
        for (int slot = 0; slot < m_panel.BgSprite.Count; slot++)
        {
            bool locked = IsLocked(slot);
            if (m_panel.BetBox.ElementAtOrDefault(slot) is { } touch)
            {
                if (touch.ActiveSelf != locked)
                    PlayOnce(locked ? Lock : unLock);
                touch.SetActive(locked);
            }
            m_panel.BgSprite[slot].SetActive(locked);
        }
        if (!IsOnlyGrand)
            return;
        OnlyGrandLockBg?.Node.SetActive(IsLocked(0));
        if (!InFreeSpins && m_tipStake != Slots.V_PlayCost)      // a new level is no news here
            ShowTip(0);
    }

    void PlayOnce(TweenScale? effect)
    {
        HideEffects();
        if (effect is null)
            return;
        effect.Node.SetActive(true);
        effect.ResetToStart();
        effect.PlayForward();
        CancelInvoke(nameof(HideEffects));
        Invoke(nameof(HideEffects), EffectTime);
    }

    void HideEffects()
    {
        Lock?.Node.SetActive(false);
        unLock?.Node.SetActive(false);
    }

    /// <summary>Shows how high the bet has to be for a jackpot, or takes that away.</summary>
    public void OnClickJackpot(int slot)
    {
        if (m_openTip == slot)
            HideTip();
        else
            ShowTip(slot);
    }

    void ShowTip(int slot)
    {
        HideTip();
        (m_openTip, m_tipStake) = (slot, Slots.V_PlayCost);
        m_panel.BetObj[slot].SetActive(true);
        m_panel.BetNotEnough?.SetActive(IsLocked(slot));
        m_panel.BetEnough?.SetActive(!IsLocked(slot));
        Invoke(nameof(HideTip), TipTime);
    }

    void HideTip()
    {
        CancelInvoke(nameof(HideTip));
        m_openTip = -1;
        m_panel.BetObj.ForEach(static tip => tip.SetActive(false));
        m_panel.BetNotEnough?.SetActive(false);
        m_panel.BetEnough?.SetActive(false);
    }
}
