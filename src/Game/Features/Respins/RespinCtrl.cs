namespace Game.Features.Respins;

/// <summary>Counts the respins on machines of the configurable framework.</summary>
public class RespinCtrl : Component
{
    public static RespinCtrl? Instance { get; private set; }

    /// <summary>The light of a count that was set back, and that of one that goes on.</summary>
    public List<Node> particleEfts = [];

    public Node view = null!;

    /// <summary>The count as one picture.</summary>
    public Sprite timeLabel = null!;

    protected override void OnCreate() => Instance = this;

    protected override void OnDestroy()
    {
        if (Instance == this)
            Instance = null;
    }

    public void SetTimeLabel(int time) => timeLabel.SpriteName = "number" + time;

    public void Show() => view.SetActive(true);

    public void Hide() => view.SetActive(false);

    public void ShowResetEft() => Restart(0);

    public void HideResetEft() => particleEfts[0].SetActive(false);

    public void ShowTimeEft() => Restart(1);

    public void HideTimeEft() => particleEfts[1].SetActive(false);

    void Restart(int effect)
    {
        particleEfts[effect].SetActive(false);
        particleEfts[effect].SetActive(true);
    }
}
