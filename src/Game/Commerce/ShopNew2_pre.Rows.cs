/*
 * Builds the rows of goods and shows the notes that explain them. CreateCoinRows makes a fixed
 * number of coin rows, which RefreshRows only refills, while the rows for boosters and passes are
 * destroyed and built anew from the catalogue. CreateCoinRows must therefore run once, before the
 * first RefreshRows, or no coin rows are there to fill. The rows receive callbacks through Init;
 * those for notes end in ShowTips, which switches the notes on their shared layer.
 */
using Game.Commerce.Props;

namespace Game.Commerce;

/// <summary>The goods, and the notes that explain them.</summary>
public partial class ShopNew2_pre
{
    public int count_CoinsPlaneItem = 6;
    public Template coinsPlaneItemPrefab = null!, shopBoostItemPrefab = null!, shopPremiumItemPrefab = null!;
    public Node coinsPlaneItemsRoot = null!, parent_shopBoostItem = null!, parent_shopPremium = null!;
    public Grid grid_CoinsPlane = null!, grid_shopBoostItems = null!, grid_shopPremiumItems = null!;

    /// <summary>The layer of the notes; one shows at a time.</summary>
    public Node tipsRoot = null!;

    public Node tips_lucky = null!, tips_BuyCoinsItemInfo = null!, tips_Boost = null!, tips_premiumBuy = null!;
    public Shop_TipsPanel_pre TipsPanel_BuyCoinsItemInfo = null!;

    /// <summary>A tap anywhere ends a note.</summary>
    public TouchArea bigMaskBtn = null!;

    readonly List<Item_CoinsPlane_pre> buyCoinsItems = [];
    readonly List<Shop_Boost_Item_pre> boostItems = [];
    readonly List<Shop_Premium_Item_pre> premiumItems = [];

    void CreateCoinRows()
    {
        // Counts from 1, so a count of 6 gives the rows the indexes 1 to 6.
        for (int index = 1; index <= count_CoinsPlaneItem; index++)
        {
            var row = coinsPlaneItemsRoot.AddRow<Item_CoinsPlane_pre>(coinsPlaneItemPrefab);
            (row.index, row.ParObj) = (index, Node);
            row.Init(ShowBuyCoinsItemInfoTips);
            buyCoinsItems.Add(row);
        }
        grid_CoinsPlane.Reposition();
    }

    /// <summary>The catalogue may come more than once while the shop is open.</summary>
    void RefreshRows()
    {
        buyCoinsItems.ForEach(row => row.Refresh());
        // The new catalogue may hold other groups or fewer, so the old rows go first; kept, they
        // would stand beside the new ones.
        Remove(boostItems);
        foreach (PropMallGroup group in Boosters.propMall.propMallGroup)
        {
            var row = parent_shopBoostItem.AddRow<Shop_Boost_Item_pre>(shopBoostItemPrefab, z: -5);
            row.Init(ShowBoostItemInfoTips, BuyBoostItem, ShowBoostBigGroupInfoTips);
            row.Refresh(group);
            boostItems.Add(row);
        }
        Remove(premiumItems);
        foreach (ShopDB.PremiummallItem pass in Shop.premiummall.items)
        {
            var row = parent_shopPremium.AddRow<Shop_Premium_Item_pre>(shopPremiumItemPrefab, z: -5);
            row.Init(BuyPremiumItem, ShowPremiumItemBuyTips);
            // Read before the row is added, so the count is the pass's position from 0: the third
            // pass gets 2.
            row.Refresh(pass, premiumItems.Count);
            premiumItems.Add(row);
        }
        grid_shopBoostItems.Reposition();
        grid_shopPremiumItems.Reposition();
    }

    static void Remove<T>(List<T> rows) where T : Component
    {
        // Both steps belong together: a list that kept destroyed rows would have them destroyed
        // again at the next refresh.
        rows.ForEach(row => row.Node.Destroy());
        rows.Clear();
    }

    public void OnClicLuckyTips() => ShowTips(tips_lucky);

    public void ShowBuyCoinsItemInfoTips(ShopDB.ShopItem item)
    {
        TipsPanel_BuyCoinsItemInfo.Refresh(item);
        ShowTips(tips_BuyCoinsItemInfo);
    }

    public void ShowBoostItemInfoTips(PropPay option)
    {
        // Booster options share this panel with the coin items. It ignores new content until its
        // former rows have been cleaned away.
        TipsPanel_BuyCoinsItemInfo.Refresh(option);
        ShowTips(tips_BuyCoinsItemInfo);
    }

    public void ShowBoostBigGroupInfoTips(string text, PropType booster)
    {
        tips_Boost.Find<Sprite>("Picture")?.ShowBooster((int)booster);
        tips_Boost.Find<Label>("DragObj/Container/Wrap/Lab_value")?.Text = text;
        ShowTips(tips_Boost);
    }

    public void ShowPremiumItemBuyTips()
    {
        ShowTips(tips_premiumBuy);
        // Must come after ShowTips, which cancels any pending close and would cancel this one too.
        Invoke(nameof(OnClicCloseTips), 3);
    }

    /// <param name="note">Null shows the layer alone.</param>
    void ShowTips(Node? note)
    {
        // The 3 second timer of a premium note would otherwise close whichever note is opened
        // after it.
        CancelInvoke(nameof(OnClicCloseTips));
        foreach (Node panel in (Node[])[tips_lucky, tips_BuyCoinsItemInfo, tips_Boost, tips_premiumBuy])
            panel.SetActive(panel == note);
        tipsRoot.SetActive(true);
    }

    public void OnClicCloseTips()
    {
        CancelInvoke(nameof(OnClicCloseTips));
        tipsRoot.SetActive(false);
    }
}
