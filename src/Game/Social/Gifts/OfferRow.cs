namespace Game.Social.Gifts;

/// <summary>An offer between the gifts of the inbox.</summary>
public abstract class OfferRow : ViewBase
{
    public Label? bonus;

    protected GiftSystem_pre father = null!;

    public void BagInfo(string text, GiftSystem_pre window)
    {
        father = window;
        bonus?.Text = text;
    }

    public abstract void OnClickButton();
}
