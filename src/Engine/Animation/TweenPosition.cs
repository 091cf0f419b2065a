using System.Numerics;

namespace Engine.Animation;

/// <summary>Moves its node, in the parent's space.</summary>
public sealed class TweenPosition : Tween
{
    public Vector3 From { get; set; }
    public Vector3 To { get; set; }

    protected override void Apply(float part) => Node.Position = Vector3.Lerp(From, To, part);
}
