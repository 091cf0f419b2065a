using System.Numerics;

namespace Game.Commerce.Props;

/// <summary>What comes with an offer: its first two boosters, and a button that lists them all.</summary>
public class PropMoreCompoment_pre : Component, EndsOnBack
{
    public Item_PropInfo_pre item0 = null!, item1 = null!;

    /// <summary>Holds the whole list.</summary>
    public Node tipsRoot = null!;

    public Shop_TipsPanel_pre tipsPanel = null!;

    /// <summary>Holds the two rows.</summary>
    public Node compomentRoot = null!;

    /// <summary>Says how many the two rows leave out.</summary>
    public Node more = null!;

    public Label moreCount = null!;

    List<PropDetail>? _props;

    /// <summary>Puts an offer's boosters into its window, placed as the window wants them. An offer without any gets no block.</summary>
    /// <param name="parent">Where else than directly in the window.</param>
    public static Node? Show(ViewBase window, Template? block, List<PropDetail>? props, Vector2 place, float scale = 0.9f, Node? parent = null)
    {
        if (props is not { Count: > 0 } || block?.Create(parent ?? window.Node) is not { } made)
            return null;
        made.Scale = new(scale, scale, 1);
        made.Position = new(place, window.propMc_zDepth);
        PropMoreCompoment_pre view = made.Get<PropMoreCompoment_pre>()!;
        if (FunctionUtil.IsVerticalVersion())
            view.Refresh(props, window.propMc_vRootLocalPosition, window.propMc_vRootScale, window.propMc_vTipsRootScale);
        else
            view.Refresh(props, window.propMc_hRootLocalPosition, window.propMc_hRootScale, window.propMc_hTipsRootScale);
        made.SetActive(true);
        return made;
    }

    public void Refresh(List<PropDetail>? props, Vector3 rootLocalPosition, Vector3 rootScale, Vector3 tipsRootScale)
    {
        compomentRoot.Position = rootLocalPosition;
        compomentRoot.Scale = rootScale;
        tipsRoot.Scale = tipsRootScale;
        _props = props;
        Fill(item0, props?.ElementAtOrDefault(0));
        Fill(item1, props?.ElementAtOrDefault(1));
        int left = (props?.Count ?? 0) - 2;
        more.SetActive(left > 0);
        moreCount.Text = $"+{left}";
    }

    static void Fill(Item_PropInfo_pre row, PropDetail? booster)
    {
        if (booster != null)
            row.Refresh(booster);
        row.Node.SetActive(booster != null);
    }

    public void OnClickMore()
    {
        tipsPanel.Refresh(_props);
        tipsRoot.GetAllInChildren<Button>().ForEach(button => button.Target = Node);
        tipsRoot.SetParent(World.Find("Camera"));
        tipsRoot.Position = new(0, 0, -650);
        tipsRoot.SetActive(true);
    }

    public void OnClicCloseTips()
    {
        tipsRoot.SetActive(false);
        tipsRoot.SetParent(Node);
    }

    public bool End()
    {
        bool isOpen = tipsRoot.Active;
        if (isOpen)
            OnClicCloseTips();
        return isOpen;
    }

    /// <summary>An open list stands outside the window, and would outlive it.</summary>
    protected override void OnDestroy()
    {
        if (tipsRoot.Exists() && tipsRoot.Parent != Node)
            tipsRoot.Destroy();
    }
}
