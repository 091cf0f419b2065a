namespace Game.Commerce.Props;

/// <summary>A spin has dropped spin boosters. The popup goes by itself; the guided drop explains them first.</summary>
public class AddProp_pre : AlertBase
{
    public Node WildEff = null!, DoubleEff = null!;

    /// <summary>The amount; its fade ends in <see cref="AlphaEnd"/>.</summary>
    public Label AddLab = null!;

    /// <summary>The ground of the explanations, and these.</summary>
    public Node AddBG = null!, WildLab = null!, DoubleLab = null!;

    public Clip? CloseSound;
    public float m_DelayAddTime = 3, m_DelayAddTime2 = 6;

    static EM_PropType Kind => (EM_PropType)Slots.V_AddPropType;

    protected override void OnStart()
    {
        Popups.F_SetAlertBackAlpha(0.2f);
        WildEff.SetActive(Kind == EM_PropType.PropWild);
        DoubleEff.SetActive(Kind == EM_PropType.PropDoubleCoin);
        Invoke(Enum.IsDefined(Kind) ? nameof(ShowAmount) : nameof(Finish), m_DelayAddTime);
    }

    void ShowAmount()
    {
        AddLab.Text = $"+{Slots.V_AddPropValue}";
        AddLab.Node.SetActive(true);
    }

    public void AlphaEnd()
    {
        AddLab.Node.SetActive(false);
        Player.F_SetmPropNum((int)Kind, Slots.V_AddPropValue);
        if (Slots.V_IfGuidProp)
            Explain(Kind == EM_PropType.PropWild);
        Send(EM_GAMEEVENT.GetBuyPropResult, "0");
        if (!AddBG.ActiveSelf)
            Finish();
    }

    void Explain(bool isWild)
    {
        AddBG.SetActive(true);
        (isWild ? WildLab : DoubleLab).SetActive(true);
        (isWild ? ref Settings.m_IfNoviceTipsFifthth : ref Settings.m_IfNoviceTipsSixth) = 0;
        Invoke(nameof(EndExplanation), m_DelayAddTime2);
    }

    void EndExplanation()
    {
        Send(EM_GAMEEVENT.StopAutoSpinOutSide);
        Finish();
    }

    void Finish()
    {
        Audio.F_PlayNewAudioClip(CloseSound);
        Close(EM_AlertRetVal.Cancel);
    }

    public override void OnClickClose() { }
}
