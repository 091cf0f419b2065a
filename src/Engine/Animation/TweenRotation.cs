using System.Numerics;

namespace Engine.Animation;

/// <summary>Turns its node, in degrees; more than a full turn is fine.</summary>
public sealed class TweenRotation : Tween
{
    public Vector3 From { get; set; }
    public Vector3 To { get; set; }

    protected override void Apply(float part) => Node.Rotation = Vector3.Lerp(From, To, part);
}
