namespace Game.PlayTypes.Royals;

/// <summary>A firework that is one of three, by chance.</summary>
public class effects_zjyanhua1_pre : effects_zjyanhua2_pre
{
    public Node? go_path1, go_path2, go_explode1, go_explode2;

    int _index;

    protected override (Node? Trail, Node? Burst) Pair => _index switch { 1 => (go_path1, go_explode1), 2 => (go_path2, go_explode2), _ => base.Pair };

    protected override void OnCreate()
    {
        _index = World.Random.Next(3);
        base.OnCreate();
    }
}
