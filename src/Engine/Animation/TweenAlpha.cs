namespace Engine.Animation;

/// <summary>Fades its node with all below it, by <see cref="Node.Alpha"/>.</summary>
public sealed class TweenAlpha : Tween
{
    public float From { get; set; } = 1;
    public float To { get; set; } = 1;

    protected override void Apply(float part) => Node.Alpha = From + (To - From) * part;
}
