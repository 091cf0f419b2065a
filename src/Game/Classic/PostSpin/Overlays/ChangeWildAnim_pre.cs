namespace Game.Classic.PostSpin.Overlays;

/// <summary>What passes over the reels while they turn wild, on machines without an effect of their own.</summary>
public class ChangeWildAnim_pre : ReelPiece
{
    /// <summary>The wild on machines with the older art, and with the newer one.</summary>
    public Node Anim184 = null!, Anim256 = null!;

    public bool IfDestroy;

    protected override void OnStart() => (ArtSet == "" ? Anim184 : Anim256).SetActive(true);

    public void PlayMoveEnd()
    {
        if (IfDestroy)
            Node.Destroy();
    }
}
