/*
 * Lists the boosters of a purchase as rows and empties the shared list when the popup finishes.
 * Without a lucky sticker, closing leads straight to Finish. With one, OnClickClose hides the
 * popup's node, PlayGetLuckySticker starts the flight 0.5 seconds later, and Finish follows 2
 * seconds after that.
 */
namespace Game.Commerce.Props;

/// <summary>The boosters that came with a purchase. A lucky sticker among them flies to the shop when the popup goes.</summary>
public class PurchasePropReword_pre : AlertBase
{
    public Template luckystickerFlyAnim = null!, itemPrefab = null!;
    public Grid grid = null!;
    public Node itemRoot = null!;

    bool _getNewLuckySticker;
    Node? m_sticker;

    static List<PropDetail> Gained => Boosters.purchaseRewordProps;

    protected override void OnStart()
    {
        base.OnStart();
        CloseInAutoSpins();
    }

    protected override void ShowAlert(string Parameter)
    {
        // Rows that are already there would be doubled by a further call.
        if (itemRoot.Children.Count == 0)
            Refresh(Gained);
    }

    public void Refresh(List<PropDetail> props)
    {
        Boosters.NoteTold(props);
        foreach (PropDetail booster in props)
        {
            itemRoot.AddRow<Item_PurchaseInfo_pre>(itemPrefab, Item_PropInfo_pre.ListScale, z: -1).Refresh(booster);
            // Gathered with "or", so that a booster of another kind after the sticker doesn't
            // reset it.
            _getNewLuckySticker |= booster.propType == (int)PropType.LuckySticker;
        }
        grid.Reposition();
    }

    public override void OnClickClose()
    {
        if (!Once())
            return;
        if (!_getNewLuckySticker)
        {
            Finish();
            return;
        }
        Node.SetActive(false);
        Invoke(nameof(PlayGetLuckySticker), 0.5f);
    }

    void PlayGetLuckySticker()
    {
        m_sticker = luckystickerFlyAnim.Create(World.Find("Camera"));
        m_sticker.Position = Node.Parent!.Position;       // -400 deep, or less when the popup lies on another
        Invoke(nameof(Finish), 2);
    }

    void Finish()
    {
        m_sticker?.Destroy();
        // This is the list in Boosters itself, so it may be emptied only after the rows have been
        // built from it.
        Gained.Clear();
        Close(EM_AlertRetVal.Cancel);
    }
}
