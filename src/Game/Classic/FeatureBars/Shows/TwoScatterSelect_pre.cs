using Game.Classic.PostSpin;
using Game.Features;

namespace Game.Classic.FeatureBars.Shows;

/// <summary>Two scatters have landed: one of three boxes may hold the third.</summary>
public class TwoScatterSelect_pre : BonusPopup
{
    const string Scatter = "13";

    /// <summary>Each opens by shrinking away, and shows its symbol.</summary>
    public List<TweenScale> SelectBox = [];
    public List<Sprite> IconSprite = [];

    public Node UILock = null!;

    int index;

    protected override void OnStart()
    {
        base.OnStart();
        PlayMusic("TwoScatterSelectBGAudio");
        Invoke(nameof(UnLock), 2.5f);
    }

    void UnLock() => UILock.SetActive(false);

    /// <param name="box">Counted from 0.</param>
    public void ClickIcon(string box)
    {
        if (!Once())
            return;
        bool isFound = Slots.ScatterSelectIcon is [Scatter, ..];
        Play(isFound ? "TwoScatterSelectWinAudio" : "TwoScatterSelectFailAudio");
        if (isFound)
            World.Find<SlotsWinLineMgr>("LinePanel")?.m_showBoxAnimTimeAll = 2;
        Reveal(int.Parse(box));
        Invoke(nameof(EndBonus), 2);
    }

    void Reveal(int box)
    {
        SelectBox[box].PlayForward();
        IconSprite[box].Atlas = MachineFrames.InitWildAnimRes("slots3", IconSprite[box].Atlas, optional: true) ?? IconSprite[box].Atlas;
        IconSprite[box].SpriteName = Slots.ScatterSelectIcon.ElementAtOrDefault(index++) ?? "0";
        IconSprite[box].Node.SetActive(true);
    }

    void EndBonus()
    {
        for (int box = 0; box < SelectBox.Count; box++)
            if (!IconSprite[box].Node.ActiveSelf)
            {
                Reveal(box);
                IconSprite[box].Node.Alpha = 0.5f;
            }
        Invoke(nameof(OnClickClose), 2);
    }

    public override void OnClickClose()
    {
        Slots.ScatterSelectIcon.Clear();
        Close();
    }
}
