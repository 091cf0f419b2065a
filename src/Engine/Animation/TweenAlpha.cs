namespace Engine.Animation;

/// <summary>Fades its node with all below it, by <see cref="Node.Alpha"/>.</summary>
public sealed class TweenAlpha : Tween<float>
{
    public TweenAlpha() => From = To = 1;

    protected override float Between(float part) => From + (To - From) * part;

    protected override void Show(float value) => Node.Alpha = value;
}
