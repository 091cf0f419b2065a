namespace Game.PlayTypes.Royals;

/// <summary>A firework that draws a trail until it is told to burst.</summary>
public class effects_zjyanhua2_pre : Component
{
    public Node? go_path0, go_explode0;

    protected virtual (Node? Trail, Node? Burst) Pair => (go_path0, go_explode0);

    protected override void OnCreate() => Pair.Trail?.SetActive(true);

    public void PlayExplode() => Pair.Burst?.SetActive(true);
}
