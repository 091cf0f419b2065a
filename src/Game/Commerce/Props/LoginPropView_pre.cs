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

    /// <summary>Those that run are listed when there is one that the player hasn't read of. What a purchase brought is told after its receipt.</summary>
    public static bool HasNews()
    {
        string[] told = Told, running = Types(Boosters.playerLoginProps);
        Told = running;
        return running.Except(told).Except(Types(Boosters.purchaseRewordProps)).Any();
    }

    /// <summary>Another window has told of them.</summary>
    public static void NoteTold(params List<PropDetail> boosters) => Told = [.. Told.Union(Types(boosters))];

    static string[] Told
    {
        get => Engine.World.Current.Settings.Text("BoostersTold").Split(',');
        set => Engine.World.Current.Settings.Set("BoostersTold", string.Join(',', value));
    }

    static string[] Types(List<PropDetail> boosters) => [.. boosters.Select(booster => $"{booster.propType}")];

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
