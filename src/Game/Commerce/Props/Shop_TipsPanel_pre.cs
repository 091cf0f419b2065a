/*
 * Fills a grid with one row for each booster and destroys the rows when it is disabled. While the
 * showing flag is set, a further Refresh is ignored, so new content needs a Clean first.
 */
namespace Game.Commerce.Props;

/// <summary>Lists boosters for as long as it is shown.</summary>
public class Shop_TipsPanel_pre : Component
{
    public Template itemPrefab = null!;
    public Grid grid = null!;
    public Node itemRoot = null!;

    bool showing;

    public void Refresh(PropPay data) => Refresh(data.props);

    public void Refresh(ShopDB.ShopItem data) => Refresh(data.payProps);

    public void Refresh(List<PropDetail>? props)
    {
        if (props is not { Count: > 0 } || showing)
            return;
        foreach (PropDetail booster in props)
            itemRoot.AddRow<Item_PropInfo_pre>(itemPrefab, Item_PropInfo_pre.ListScale, z: 1).Refresh(booster);
        grid.Reposition();
        showing = true;
    }

    protected override void OnDisable() => Clean();

    public void Clean()
    {
        // Walks a copy, so that destroying rows can't disturb the loop.
        foreach (Node row in itemRoot.Children.ToArray())
            row.Destroy();
        showing = false;
    }
}
