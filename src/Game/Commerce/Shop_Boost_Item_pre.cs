using Game.Commerce.Props;

namespace Game.Commerce;

/// <summary>A booster in the shop, with the ways to buy it.</summary>
public class Shop_Boost_Item_pre : ViewBase
{
    static readonly Dictionary<PropType, string> s_tips = new()
    {
        [PropType.LevelBoost] = "Get X30 Level up bonus when reaching levels ending with \"0\" and get x2 rewards on all other levels "
            + "for your purchased duration.",
        [PropType.CashBack2x] = "Each time when you spin, you will get cash back rewards. Get X2 Cash Back rewards for your purchased duration. "
            + "Collect X2 Cash Back rewards the following day on the daily wheel!",
    };

    public Sprite icon = null!;
    public Label title = null!;
    public Item_ShopBoost_Pay_pre[] pays = [];

    PropType groupType;
    Action<PropPay>? _actionClickMore, _actionClickBuy;
    Action<string, PropType>? _actionClickTips;

    public void Init(Action<PropPay> more, Action<PropPay> buy, Action<string, PropType> tips) =>
        (_actionClickMore, _actionClickBuy, _actionClickTips) = (more, buy, tips);

    public void Refresh(PropMallGroup group)
    {
        groupType = (PropType)group.propType;
        icon.ShowBooster(group.propType);
        title.Text = PropDetail.GetPropDesc(new() { propType = group.propType }, false);
        for (int i = 0; i < pays.Length; i++)
        {
            pays[i].Node.SetActive(i < group.propPays.Count);
            if (i < group.propPays.Count)
                pays[i].Init(group.propPays[i], _actionClickMore, _actionClickBuy);
        }
        Node.Find("btnTips")?.SetActive(s_tips.ContainsKey(groupType));
    }

    public void OnClickTips()
    {
        if (s_tips.TryGetValue(groupType, out string? text))
            _actionClickTips?.Invoke(text, groupType);
    }
}
