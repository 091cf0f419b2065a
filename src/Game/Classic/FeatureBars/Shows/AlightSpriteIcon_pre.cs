using System.Numerics;
using Game.Classic.Console;
using Game.Features;

namespace Game.Classic.FeatureBars.Shows;

/// <summary>What the phoenix throws: a wild, a free spin or an ingot.</summary>
public class AlightSpriteIcon_pre : MachineBar
{
    const int FreeSpin = 1;

    /// <summary>One light for each of the three things that it can be.</summary>
    public List<Node> EffLists = [];

    /// <summary>Shows until it sets out.</summary>
    public Node EffObj = null!;

    public Label jackpotLabel = null!;

    /// <summary>The colours of the four jackpots, then that of coins.</summary>
    public List<Color> Colors = [];

    public float m_DelayTime = 0.5f;

    bool IsFreeSpin => EffLists[FreeSpin].ActiveSelf;

    protected override void OnCreate() => Hear(EM_GAMEEVENT.SpinEnd);

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2) =>
        Node.GetAllInChildren<FrameAnimation>().ForEach(static frames => frames.Play());

    public void F_InitIcon(int index) => EffLists[index].SetActive(true);

    public void setJackpotLabel(string value) => CellPrize.Show(jackpotLabel, value, Colors);

    public void F_InitPos(float fromX, float fromY, float toX, float toY, float duration)
    {
        Node.Position = new(fromX, fromY, -50);
        StartRoutine(Fly(new(toX, toY, Node.Z), duration));
    }

    IEnumerator<Wait> Fly(Vector3 target, float seconds)
    {
        yield return Wait.Seconds(m_DelayTime);
        EffObj.SetActive(false);
        MachineArt.Play("AlightFly");
        Node.ScaleTo(IsFreeSpin ? new(0, 0, 1) : Vector3.One, seconds, Ease.InQuad);
        Node.MoveTo(target, seconds, Ease.InOutQuad, TweenFinished);
    }

    void TweenFinished()
    {
        Node.Z = -20;
        jackpotLabel.Node.SetActive(true);
        MachineArt.Play("AlightFlyEnd");
        if (IsFreeSpin)
            World.Find<ShowFreeSpin_pre>("FreeSpinNum")?.AddFreeSpin();
    }
}
