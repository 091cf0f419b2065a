using Game.Commerce.Props;

namespace Game.Commerce;

/// <summary>One way to buy a booster: for so many days, at this price.</summary>
public class Item_ShopBoost_Pay_pre : ViewBase
{
    /// <summary>Pictures of its second booster and of its first.</summary>
    public Sprite icon0 = null!, icon1 = null!;

    public Label day = null!, price = null!;

    PropPay propPay = new();
    Action<PropPay>? _actionClickMore, _actionClickBuy;

    public void Init(PropPay option, Action<PropPay>? more, Action<PropPay>? buy)
    {
        (propPay, _actionClickMore, _actionClickBuy) = (option, more, buy);
        Show(icon1, option.props.ElementAtOrDefault(0));
        Show(icon0, option.props.ElementAtOrDefault(1));
        day.Text = option.day <= 0 ? "" : Countdown.Days(option.day);
        price.Text = $"${option.price} USD";
    }

    static void Show(Sprite icon, PropDetail? booster)
    {
        icon.Enabled = booster != null;
        if (booster != null)
            icon.ShowBooster(booster.propType);
    }

    public void OnClickMore() => _actionClickMore?.Invoke(propPay);

    public void OnClickBuy() => _actionClickBuy?.Invoke(propPay);
}
