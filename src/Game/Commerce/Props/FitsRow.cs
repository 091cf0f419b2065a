namespace Game.Commerce.Props;

/// <summary>Shrinks the row of a grid when it has more members than there is room for.</summary>
public class FitsRow : Component
{
    public float width;

    protected override void OnLateFrame()
    {
        float needed = Node.Children.Count * Node.Get<Grid>()!.CellSize.X;
        Node.Scale = new(needed > width ? width / needed : 1);
    }
}
