namespace Game.Classic.FeatureBars.Shows;

/// <summary>In free spins, while the reels are held: a banner names the symbols that change, then the herd runs over them.</summary>
public class RangingBuffaloPlay_pre : FeatureBar
{
    const float StepTime = 2;

    /// <summary>Decoration outside free spins.</summary>
    public Node BuffaloKuang = null!;

    /// <summary>Opens the banner.</summary>
    public TweenScale BuffaloMain = null!;

    public List<Sprite> IconArr = [];

    /// <summary>Keeps those that are there in the middle.</summary>
    public Grid IconRow = null!;

    public Node BuffaloFather = null!;
    public Template Buffalo = null!;

    protected override void Init()
    {
        On(EM_GAMEEVENT.StartSpin, Decorate);
        OnFreeSpinsOver(Decorate);
        On(EM_GAMEEVENT.HasBuffaloFreespin, () => StartRoutine(StartBuffaloMain()));
    }

    void Decorate() => BuffaloKuang.SetActive(!InFreeSpins);

    protected override void Forget() => Machine.RagingBuffaloDataFreeSpin = null;

    IEnumerator<Wait> StartBuffaloMain()
    {
        string[] symbols = Machine.RagingBuffaloDataFreeSpin![0].Split(',');
        foreach ((int i, Sprite icon) in IconArr.Index())
        {
            icon.Node.SetActive(i < symbols.Length);
            icon.SpriteName = symbols.ElementAtOrDefault(i) ?? "";
        }
        IconRow.Reposition();
        BuffaloMain.Node.SetActive(true);
        BuffaloMain.PlayForward();
        Play("ChangeIconTipsAudio");
        yield return Wait.Seconds(StepTime);
        BuffaloMain.PlayReverse();
        Put(Buffalo, parent: BuffaloFather).Destroy(StepTime);
        Play("ChangeIconEffAudio");
        yield return Wait.Seconds(StepTime);
        BuffaloMain.Node.SetActive(false);
        Forget();
    }
}
