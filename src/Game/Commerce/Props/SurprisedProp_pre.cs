/*
 * Shows the single booster held in Boosters.surprisedProp and clears that field on closing. Opened
 * without a gift, it goes straight to closing.
 */
namespace Game.Commerce.Props;

/// <summary>A booster for free.</summary>
public class SurprisedProp_pre : AlertBase
{
    public Sprite propIcon = null!;
    public Label title = null!, desc = null!;

    protected override void ShowAlert(string Parameter)
    {
        if (Boosters.surprisedProp is { } gift)
            Refresh(gift);
        else
            OnClickClose();
        CloseInAutoSpins();
    }

    public void Refresh(PropDetail data)
    {
        Boosters.NoteTold(data);
        propIcon.ShowBooster(data.propType);
        title.Text = PropDetail.GetPropInfo(data, false);
        // The server's wording goes first; the description from GetPropDesc stands in when that is
        // null or empty.
        desc.Text = string.IsNullOrEmpty(data.serverDesc) ? PropDetail.GetPropDesc(data, false) : data.serverDesc;
    }

    public override void OnClickClose()
    {
        Boosters.surprisedProp = null;
        Close(EM_AlertRetVal.Cancel);
    }
}
