namespace Game.Commerce.Offers;

/// <summary>Shows the button of the first-purchase offer while there is one.</summary>
public class BtnFirstBuyCtrl : ViewBase
{
    public Node FirstBuyObj = null!;
    public Label FirstBuyLable = null!;

    long m_shown;

    protected override void OnFrame()
    {
        SettingDB offer = m_ControlMgr.m_DBMgr.m_SettingDB;
        FirstBuyObj.SetActive(offer.FiristBuy_pid != "" && offer.FirstBuy_remainder != 0);
        if (m_shown != offer.FirstBuy_remainder)
            FirstBuyLable.Text = FunctionUtil.FormatTime_Day_Or_HHMMSS(m_shown = offer.FirstBuy_remainder);
    }

    public void OnClick() => m_ControlMgr.m_AlertMgr.F_ShowAlert(EM_AlertStyle.FirstBuy);
}
