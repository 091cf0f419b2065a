using System.Numerics;
using Game.Classic.PostSpin.Overlays;
using Game.Features;

namespace Game.Classic.FeatureBars.Collectors;

/// <summary>Collects one symbol towards a target. Its kinds show different figures, and take different steps on the way.</summary>
public class DiamondBar_pre : FeatureBar
{
    const string Diamonds = "DiamondBar", Tellers = "TellersBar", Arctic = "ArcticBar", Wallet = "WalletBar";
    const float m_DiamondPointTime = 0.4f, m_DiamondFinishTime = 0.5f, m_DelayCollectTime = 1;

    /// <summary>Less than this wouldn't be seen.</summary>
    const float LeastFill = 0.08f;

    /// <summary>In front of the wheel that a symbol comes out of.</summary>
    static readonly Vector3 s_onWheel = new(0, 33, -900);

    public Sprite? DiamondBar;
    public Slider DiamondSlide = null!;

    /// <summary>Collected and needed; what a symbol is worth and what all are; percent; what this spin adds. A kind has those that it needs.</summary>
    public Label? NowDiamond, FullDiamond, Diamond, Bonus, TellerPre, CollectValue;

    public Node? WalletEff;

    /// <summary>What flies to the bar, the show of a symbol on its cell, and the flash with which the tellers count.</summary>
    public Template DiamondPre = null!, Icon_16Pre = null!;
    public Template? WalletPointPre, TellersAnimPre;

    /// <summary>One of the pieces that the collect waits for has ended; they all end together.</summary>
    bool m_hasReport;

    static string Kind => Slots.V_DiamondBarName;

    static int? SymbolValue => Machine.IconBet?.TryGetValue(Slots.V_SelMult, out int value) == true ? value : null;

    public void InitDiamond() => Init();

    public void InitTellers() => Init();

    public void InitWallet() => Init();

    public void InitGenies() => Init();

    protected override void Init()
    {
        if (MachineArt.Show(DiamondBar, Kind) && Kind is Diamonds or Wallet)
            DiamondBar!.Size = new(335, 20);
        else if (Kind == Arctic)
            DiamondBar?.Node.Position = new(0, 28, 0);
        Slots.RestoreIconBar();
        ShowFigures();
        ShowSymbolValue();
        On(EM_GAMEEVENT.slotsInfoChange, ShowSymbolValue);
        On(EM_GAMEEVENT.DiamondPoint, (source, _) =>
        {
            if (source is "-1" or "0")
                StartRoutine(Collect(isFromWheel: source == "0"));
        });
    }

    void ShowSymbolValue()
    {
        if (SymbolValue is { } value)
            Diamond?.Text = $"{value:n0}";
    }

    void ShowFigures()
    {
        NowDiamond?.Text = $"{Machine.IconNowNum}";
        FullDiamond?.Text = $"{Machine.IconFullNum}";
        Bonus?.Text = Kind == Wallet ? FunctionUtil.Exact(Machine.IconBonus) : $"{Machine.IconBonus:n0}";
        if (Machine.IconFullNum == 0)
            return;
        float fill = (float)Machine.IconNowNum / Machine.IconFullNum;
        TellerPre?.Text = $"{Math.Min(100, 100 * Machine.IconNowNum / Machine.IconFullNum)}%";
        DiamondSlide.Value = fill > 0 ? Math.Max(fill, LeastFill) : 0;
    }

    IEnumerator<Wait> Collect(bool isFromWheel)
    {
        List<Vector3> places = isFromWheel ? [Node.ToLocal(s_onWheel)] : [.. Slots.V_DiamondList.Select(PlaceOf).Select(place => place with { Z = -4 })];
        if (Kind == Wallet)
            Play("WaitCollect");
        if (isFromWheel || Kind is not (Diamonds or Arctic))
        {
            if (places.Count == 0)
            {
                End();
                yield break;
            }
            places.ForEach(place => Put(Icon_16Pre, place).Get<Icon_16Anim_pre>()!.F_Init2(Node));
            yield return Report();
        }

        if (Kind == Wallet)
        {
            Vector3 wallet = PlaceOf(Diamond!.Node);
            places.ForEach(place => Put(WalletPointPre!, place).Get<WalletPoint_pre>()!.F_Init(place.X, place.Y, wallet.X, wallet.Y));
            yield return Report();
        }
        else
        {
            Play("CollectStart");
            yield return Wait.Seconds(m_DiamondPointTime);
            Vector3 count = PlaceOf(NowDiamond!.Node);
            places.ForEach(place => Put(DiamondPre, place).Get<DiamondPoint_pre>()!.F_Init(place.X, place.Y, count.X, count.Y, place.Z));
        }

        yield return Wait.Seconds(m_DiamondFinishTime);
        yield return Count(places.Count);
        CollectValue?.Node.SetActive(false);
        (Machine.IconNowNum, Machine.IconFullNum, Machine.IconBonus) = (Slots.V_IconNowNum, Slots.V_IconFullNum, Slots.V_IconBonus);
        ShowFigures();
        if (isFromWheel)
            Send(EM_GAMEEVENT.DiamondPoint, "1");
        else
            End();
    }

    /// <summary>The symbols have arrived.</summary>
    Wait Count(int symbols)
    {
        Play("CollectFinish");
        WalletEff?.SetActive(false);
        WalletEff?.SetActive(true);
        if (Kind is Arctic or Tellers && SymbolValue is { } value)
        {
            CollectValue!.Text = $"+{(long)value * symbols:n0}";
            CollectValue.Node.SetActive(true);
        }
        if (Kind != Tellers)
            return Wait.Seconds(m_DelayCollectTime);
        Put(TellersAnimPre!, PlaceOf(Bonus!.Node) with { Z = -5 }).Scale = new(2, 2, 1);
        return Report();
    }

    Wait Report()
    {
        m_hasReport = false;
        return Wait.Until(() => m_hasReport);
    }

    public void EndIcon16_Anim() => m_hasReport = true;

    public void EndWalletPoint() => m_hasReport |= Kind == Wallet;

    public void EndDelayAnim() => m_hasReport = true;
}
