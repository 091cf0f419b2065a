namespace Game.Commerce.Offers;

/// <summary>Shows the button of the first-purchase offer while there is one.</summary>
public class BtnFirstBuyCtrl : ViewBase
{
    public Node FirstBuyObj = null!;
    public Label FirstBuyLable = null!;

    readonly Countdown m_countdown = new();

    protected override void OnFrame()
    {
        SettingDB offer = m_ControlMgr.m_DBMgr.m_SettingDB;
        FirstBuyObj.SetActive(offer.FiristBuy_pid != "" && offer.FirstBuy_remainder != 0);
        FirstBuyLable.Text = m_countdown.Of(offer.FirstBuy_remainder);
    }

    public void OnClick() => m_ControlMgr.m_AlertMgr.F_ShowAlert(EM_AlertStyle.FirstBuy);
}
