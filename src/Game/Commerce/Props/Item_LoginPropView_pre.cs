namespace Game.Commerce.Props;

/// <summary>A running booster, with a clock of its own.</summary>
public class Item_LoginPropView_pre : ViewBase
{
    public Sprite icon = null!;
    public Node cd = null!;
    public Label cdTime = null!, titleTxt = null!;

    readonly Countdown m_countdown = new();
    float _leftTime;

    public void Refresh(PropDetail data)
    {
        icon.ShowBooster(data.propType);
        titleTxt.Text = PropDetail.GetPropDesc(data, false);
        ShowTime(data.leftTime);
    }

    protected override void OnFrame()
    {
        if (cd.ActiveSelf)
            ShowTime(_leftTime - World.Delta);
    }

    void ShowTime(float seconds)
    {
        _leftTime = seconds;
        cd.SetActive(seconds > 0);
        cdTime.Text = m_countdown.Of(seconds);
    }
}
