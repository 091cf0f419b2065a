using Game.Features;

namespace Game.Classic.FeatureBars.Shows;

/// <summary>Tells which symbol pays wherever it lands, how much, and for how long yet. With another bet it isn't hot.</summary>
public class HotSymbol_pre : FeatureBar
{
    public Sprite SymbolSpr = null!;

    /// <summary>The time left, and the prize.</summary>
    public Label SymbolLab = null!, SymbolLabPer = null!;

    /// <summary>The banner's frame in each style.</summary>
    public Node AdminFire = null!, AdminIce = null!, AdminShui = null!, AdminVizuRuzozuve = null!, AdminRezezo = null!;

    int m_SymbolTime;
    long m_bet;

    /// <summary>No time runs: it pays in the spin that brings it, and in no other.</summary>
    static bool IsForThisSpin => Slots.V_HotSymbolTime <= 0;

    public void InitSymbol() => Init();

    protected override void Init()
    {
        if (MachineFrames.HasLargeSymbols)
            SymbolSpr.Atlas = MachineFrames.FindLargeSymbols(SymbolSpr.Atlas);
        SymbolSpr.SpriteName = $"{Slots.V_HotSymbolIcon}";
        (Slots.V_HotSymbol switch
        {
            "fire" => AdminFire,
            "ice" => AdminIce,
            "shui" => AdminShui,
            "vizuRuzozuve" => AdminVizuRuzozuve,
            "rezezo" => AdminRezezo,
            _ => null,
        })?.SetActive(true);
        m_bet = Slots.m_selMult;
        ShowPrize();
        On(EM_GAMEEVENT.slotsInfoChange, ShowPrize);
        if (!IsForThisSpin)
        {
            On(EM_GAMEEVENT.HotSymbol, Warm);
            StartRoutine(CountDown());
            return;
        }
        ShowSymbol();
        On(EM_GAMEEVENT.CanSpin, Leave);
        On(EM_GAMEEVENT.StartSpin, Leave);
    }

    public void ShowSymbol() => SymbolLab.Text = IsForThisSpin ? "THIS SPIN" : $"{m_SymbolTime / 60 % 60:00}:{m_SymbolTime % 60:00}";

    /// <summary>Each spin tells the time that is left. More than is counted here: it has become hot anew.</summary>
    void Warm()
    {
        if (m_bet != Slots.m_selMult || Slots.V_HotSymbolTime > m_SymbolTime)
            (m_bet, m_SymbolTime) = (Slots.m_selMult, Slots.V_HotSymbolTime);
        ShowPrize();
    }

    void ShowPrize()
    {
        Node.Alpha = m_bet == Slots.m_selMult ? 1 : 0;
        SymbolLabPer.Text = "$" + FunctionUtil.Exact((double)(decimal)Slots.V_HotSymbolBonusPer * Slots.V_PlayCost);
    }

    IEnumerator<Wait> CountDown()
    {
        for (m_SymbolTime = Slots.V_HotSymbolTime; m_SymbolTime >= 0; m_SymbolTime--)
        {
            ShowSymbol();
            yield return Wait.Seconds(1);
        }
        Leave();
    }

    void Leave()
    {
        Slots.TakeHotSymbolTime();
        Node.Destroy();         // the next hot symbol brings another
    }
}
