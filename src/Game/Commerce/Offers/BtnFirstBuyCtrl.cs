namespace Game.Commerce.Offers;

/// <summary>Shows the button of the first-purchase offer while there is one.</summary>
public class BtnFirstBuyCtrl : ViewBase
{
    public Node FirstBuyObj = null!;
    public Label FirstBuyLable = null!;

    readonly Countdown m_countdown = new();

    protected override void OnFrame()
    {
        FirstBuyObj.SetActive(Settings.FiristBuy_pid != "" && Settings.FirstBuy_remainder != 0);
        FirstBuyLable.Text = m_countdown.Of(Settings.FirstBuy_remainder);
    }

    public void OnClick() => Popups.F_ShowAlert(EM_AlertStyle.FirstBuy);
}
