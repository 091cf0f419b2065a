using System.Numerics;

namespace Engine.Animation;

/// <summary>Scales its node.</summary>
public sealed class TweenScale : Tween
{
    public Vector3 From { get; set; } = Vector3.One;
    public Vector3 To { get; set; } = Vector3.One;

    protected override void Apply(float part) => Node.Scale = Vector3.Lerp(From, To, part);
}
