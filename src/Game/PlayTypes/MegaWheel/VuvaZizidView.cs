/*
 * Keeps a wheel above the reels showing values for the selected bet and wakes it when a result
 * carries a PlayType212Parse. InitExtendStart finds the wheel and reads its rates, and OnFrame
 * redraws the values whenever the bet changes. After a spin the flow asks HasTurn and TakeTurn,
 * and CheckWheel runs the waking once. HadPlayWheel and the count of bonus columns last for one
 * spin and are cleared when the next begins.
 */
using System.Numerics;
using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;
using Game.Framework.Engine.Views;
using Game.Framework.Reels;

namespace Game.PlayTypes.MegaWheel;

/// <summary>Reels under a wheel whose values follow the bet; bonus symbols wake it, and its popup then turns it.</summary>
public class VuvaZizidView : NewSlotFlowView
{
    const int LandingEffect = 2;
    const float _anim_duration_wheelTrigger = 4, Waking = 0.6f;

    /// <summary>The wheel has been woken in this spin.</summary>
    public bool HadPlayWheel;

    readonly LandingEffects go_IconApearEftLs = new();
    MegaWheelTop? m_top;
    List<float> _valueRateMap = [];
    float _curBet;

    /// <summary>Columns that have brought a bonus symbol in this spin.</summary>
    int m_bonusColumns;

    public override void FirstShowCallBack() => (Node.Position, Node.Scale) = (new(0, 49.1f, -10), Vector3.One);

    public override float InitExtendStart()
    {
        m_top = Node.GetInChildren<MegaWheelTop>()!;
        m_top.Wake(false);
        m_top.stage.Fit(m_top.height, 0);
        PanelScaleTo(0.93f, 0.93f, 0.93f, 0.1f);
        _valueRateMap = new Fields(Model.curMission?.new_Filed1 ?? "", ',', "new_Filed1").Floats();
        m_top.Show(_valueRateMap, _curBet = Model.curSelMult);
        return 0;
    }

    protected override void OnFrame()
    {
        // The bet is compared on each frame, and the wheel is redrawn only when it differs from
        // the one last drawn; before InitExtendStart there is no wheel to draw.
        if (m_top is null || _curBet == Model.curSelMult)
            return;
        m_top.Show(_valueRateMap, _curBet = Model.curSelMult);
        m_top.eft_betChange.Replay();
        After(2, HideBetChange);
    }

    void HideBetChange() => m_top!.eft_betChange.SetActive(false);

    public override float StartResetExtendCallBackStart()
    {
        IsNeedHandlerInBridgeFlow_EventType_One = true;
        (HadPlayWheel, m_bonusColumns) = (false, 0);
        go_IconApearEftLs.Clear();
        return 0;
    }

    public override void OneStopCallBack(int colIndex)
    {
        base.OneStopCallBack(colIndex);
        List<SlotIcon> bonuses = GetColSpinReslut(colIndex).FindAll(icon => icon.GetIconIndex() == NewSlotConst.IconType_12_Bonus);
        bonuses.ForEach(icon => go_IconApearEftLs.Add(EffectView.Instance!.customEftPrefab[LandingEffect], icon, -30));
        // Counts columns, not symbols: two bonuses in the first such column play scatter-0 once,
        // and the next column with one plays scatter-1.
        if (bonuses.Count > 0)
            PlaySound($"scatter-{m_bonusColumns++}", needStopPreClip: false);
    }

    public override void HandlerInBridgeFlow_EventType_One() => HandlerInBridgeFlowEnd_EventType_One(0);
    public override void HandlerInBridgeFlow_EventType_Three() => HandlerInBridgeFlowEnd_EventType_Three(0);

    public override bool HasTurn(AfterSpin moment) => moment == AfterSpin.Wheel && !HadPlayWheel && Result?.Play<PlayType212Parse>() != null;

    /// <summary>
    /// Null means that there is no turn to take; otherwise the seconds of the waking are returned.
    /// </summary>
    public override float? TakeTurn(AfterSpin moment) => HasTurn(moment) ? CheckWheel(m_top!) : null;

    float CheckWheel(MegaWheelTop top)
    {
        // Set before anything is scheduled, so that HasTurn is false from now on and the wheel is
        // not woken twice in a spin.
        HadPlayWheel = true;
        top.Wake(true);
        After(0.3f, () =>
        {
            top.eft_penghuo.SetActive(true);
            PlaySound("WheelApear1");
        });
        After(Waking, () => top.anim_jihuo.Play("effects_zppan_jihuo"));
        // Puts the wheel back to waiting after 0.6 + 4 = 4.6 seconds, the same time that is
        // returned to the flow.
        After(Waking + _anim_duration_wheelTrigger, () => top.Wake(false));
        return Waking + _anim_duration_wheelTrigger;
    }
}
