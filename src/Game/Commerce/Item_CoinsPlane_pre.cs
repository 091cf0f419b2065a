using Game.Commerce.Props;

namespace Game.Commerce;

/// <summary>A coin pack in the shop.</summary>
public class Item_CoinsPlane_pre : ViewBase
{
    /// <summary>The pack's number in the catalogue, from 1.</summary>
    public int index = 1;

    public Sprite goldIcon = null!;

    /// <summary>What the pack holds without the sale, struck through; and the sale's badge.</summary>
    public Node oldPrice = null!, extraObj = null!;

    /// <summary>Flags of the packs that others buy, and that give most for their price.</summary>
    public Node? Popular, Best;

    /// <summary>Pictures of the boosters that come with it.</summary>
    public Sprite[] props = [];

    public Label coinCount = null!, finalCoinCount = null!, extra = null!, cost = null!;

    /// <summary>The object that is told "OnSelItem", with that number.</summary>
    public Node? ParObj;

    Action<ShopDB.ShopItem>? _action;
    ShopDB.ShopItem? _shopItem;

    public void Init(Action<ShopDB.ShopItem> more) => _action = more;

    public void Refresh()
    {
        _shopItem = Shop.m_ShopInfo.GetValueOrDefault(index);
        Node.SetActive(_shopItem != null);
        Popular?.SetActive(index == 4);
        Best?.SetActive(index == 6);
        if (_shopItem != null)
            ShowItem(_shopItem, Shop.V_ShopInfoExtra);
        oldPrice.SetActive(coinCount.Text != "");
    }

    void ShowItem(ShopDB.ShopItem pack, float sale)
    {
        goldIcon.SpriteName = "jinbi_" + index;
        cost.Text = Text(10328, pack.NeedMoney);
        extraObj.SetActive(sale != 0);
        extra.Text = Percent.Of(sale);
        coinCount.Text = sale != 0 ? $"{pack.GiveNum:n0}" : "";
        finalCoinCount.Text = $"{(1 + (decimal)sale) * pack.GiveNum:n0}";
        for (int i = 0; i < props.Length; i++)
        {
            props[i].Node.SetActive(i < pack.payProps.Count);
            if (i < pack.payProps.Count)
                props[i].ShowBooster(pack.payProps[i].propType);
        }
    }

    public void OnClickBuy() => ParObj?.Send("OnSelItem", index);

    public void OnClickMore()
    {
        if (_shopItem is { payProps.Count: > 0 })
            _action?.Invoke(_shopItem);
    }
}
