namespace Game.Classic.PostSpin;

/// <summary>The amount of a win swells while it counts.</summary>
public partial class WinNumFather_pre : ViewBase
{
    public TweenScale Swell = null!;

    public void PlayAnim() => Swell.Enabled = true;

    public void StopWinNumAnim()
    {
        Swell.Enabled = false;
        Swell.Node.ScaleTo(System.Numerics.Vector3.One, 0.2f);
    }
}
