using System.Numerics;

namespace Game.Features;

/// <summary>Flies from a cell to the bar that collects it, tells the bar, and is gone.</summary>
public abstract class FlyingPoint : ViewBase
{
    /// <summary>The flight, which ends with TweenFinished; both tweens rest until it starts.</summary>
    public TweenPosition DiaPointAnim = null!;
    public TweenScale? DiaPoingScale;

    /// <summary>Shown while it flies, and by the number of the machine's effect.</summary>
    public Node? PointEff;
    public List<Node> EffLists = [];

    protected void Fly(Vector3 from, Vector3 to, float delay, int effect)
    {
        (DiaPointAnim.From, DiaPointAnim.To) = (from, to);
        DiaPointAnim.ResetToStart();
        EffLists.ElementAtOrDefault(effect)?.SetActive(true);
        Invoke(nameof(SetOut), delay);
    }

    void SetOut()
    {
        DiaPointAnim.PlayForward();
        DiaPoingScale?.PlayForward();
        PointEff?.SetActive(true);
    }

    public void TweenFinished()
    {
        Node.Parent?.Send("EndWalletPoint");
        Node.Destroy();
    }
}
