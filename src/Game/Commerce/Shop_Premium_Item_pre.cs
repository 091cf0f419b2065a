namespace Game.Commerce;

/// <summary>A premium pass in the shop: coins every day. While one runs no other can be bought.</summary>
public class Shop_Premium_Item_pre : ViewBase
{
    public Sprite btnSp = null!;
    public Label leftDay = null!, dayCoins = null!, dailyInfo = null!, totalCoins = null!, cost = null!;

    /// <summary>The passes take turns with these, the first of the list with the first.</summary>
    public Node[] pictures = [];

    ShopDB.PremiummallItem _data = new();
    Action<ShopDB.PremiummallItem>? _actionClickBuy;
    Action? _actionFailBuyTips;

    static bool IsLocked => Shop.premiummall.available == 1;

    public void Init(Action<ShopDB.PremiummallItem> buy, Action failTips) => (_actionClickBuy, _actionFailBuyTips) = (buy, failTips);

    /// <param name="place">In the list, from 0.</param>
    public void Refresh(ShopDB.PremiummallItem pass, int place)
    {
        _data = pass;
        for (int i = 0; i < pictures.Length; i++)
            pictures[i].SetActive(i == place % pictures.Length);
        leftDay.Text = $"{pass.days}";
        dayCoins.Text = $"{pass.value:n0} coins";
        dailyInfo.Text = $"daily for {pass.days} days";
        totalCoins.Text = $"{pass.value * pass.days:n0}";
        cost.Text = $"${pass.price}";
        if (!IsLocked)
            return;
        dailyInfo.Text = Shop.premiummall.daysLeft > 1 ? $"your pass: {Shop.premiummall.daysLeft} days left" : "your pass: 1 day left";
        btnSp.SetGray();
        cost.Color = new(218 / 255f, 218 / 255f, 218 / 255f, 1);
    }

    public void OnClickBuy()
    {
        if (IsLocked)
            _actionFailBuyTips?.Invoke();
        else
            _actionClickBuy?.Invoke(_data);
    }
}
