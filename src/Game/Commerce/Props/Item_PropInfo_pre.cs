namespace Game.Commerce.Props;

/// <summary>A booster on offer: its picture, its name, and how much of it.</summary>
public class Item_PropInfo_pre : ViewBase
{
    /// <summary>The scale of a booster that is a row in a list.</summary>
    public const float ListScale = 0.801f;

    public Sprite icon = null!;
    public Label desc = null!, info = null!;

    protected virtual bool IsBought => false;

    public void Refresh(PropDetail data)
    {
        icon.ShowBooster(data.propType);
        desc.Text = PropDetail.GetPropDesc(data, IsBought);
        info.Text = PropDetail.GetPropInfo(data, IsBought);
    }
}
