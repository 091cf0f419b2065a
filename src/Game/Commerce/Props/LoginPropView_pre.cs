namespace Game.Commerce.Props;

/// <summary>Reminds the player of the boosters that he has running.</summary>
public class LoginPropView_pre : AlertBase
{
    /// <summary>So many fit in their full size, and so many when they are made smaller.</summary>
    const int LargeRows = 6, RowsInView = 12;

    public Template itemPrefab = null!;
    public Grid grid = null!;
    public Node itemRoot = null!;
    public ScrollPanel draggablePanel = null!;

    protected override void ShowAlert(string Parameter)
    {
        if (itemRoot.Children.Count == 0)
            Init();
    }

    void Init()
    {
        List<PropDetail> running = Boosters.playerLoginProps;
        draggablePanel.Dragging = running.Count > RowsInView;
        if (running.Count > LargeRows)
            (grid.PerLine, itemRoot.Scale) = (3, new(2 / 3f));
        foreach (PropDetail booster in running)
            itemRoot.AddRow<Item_LoginPropView_pre>(itemPrefab, z: 1).Refresh(booster);
        grid.Reposition();
    }

    public override void OnClickClose() => Close(EM_AlertRetVal.Cancel);
}
