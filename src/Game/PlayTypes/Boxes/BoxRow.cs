namespace Game.PlayTypes.Boxes;

/// <summary>The boxes above one reel, and the tall wild that they win.</summary>
public class BoxRow : Component
{
    /// <summary>The boxes, in the order in which they fill.</summary>
    public List<Node> boxes = [];
    public Node ActiveEff1 = null!, WildEff = null!;

    /// <summary>The first one that is empty, or null.</summary>
    public Node? Next => boxes.Find(box => !box.ActiveSelf);

    public void Show(int count)
    {
        foreach ((int i, Node box) in boxes.Index())
            box.SetActive(i < count);
    }
}
