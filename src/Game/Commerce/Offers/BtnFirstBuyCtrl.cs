namespace Game.Commerce.Offers;

/// <summary>Shows the button of the first-purchase offer while there is one.</summary>
public class BtnFirstBuyCtrl : ViewBase
{
    public Node FirstBuyObj = null!;
    public Label FirstBuyLable = null!;

    long m_shown;

    protected override void OnFrame()
    {
        FirstBuyObj.SetActive(Settings.FiristBuy_pid != "" && Settings.FirstBuy_remainder != 0);
        if (m_shown != Settings.FirstBuy_remainder)
            FirstBuyLable.Text = FunctionUtil.FormatTime_Day_Or_HHMMSS(m_shown = Settings.FirstBuy_remainder);
    }

    public void OnClick() => Popups.F_ShowAlert(EM_AlertStyle.FirstBuy);
}
