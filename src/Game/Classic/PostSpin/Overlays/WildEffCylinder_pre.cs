namespace Game.Classic.PostSpin.Overlays;

/// <summary>Light behind a whole reel; one machine has its own.</summary>
public class WildEffCylinder_pre : ReelPiece
{
    public Sprite di = null!;
    public List<Node> EffObj = [];

    protected override void OnStart()
    {
        int look = Machine.name == "VuzevezeDudod" ? 1 : 0;
        Show(EffObj, look);
        di.SpriteName = "di" + look;
    }

    public void SetDiFalse() => di.Node.SetActive(false);
}
