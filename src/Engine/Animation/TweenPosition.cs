using System.Numerics;

namespace Engine.Animation;

/// <summary>Moves its node, in the parent's space.</summary>
public sealed class TweenPosition : Tween<Vector3>
{
    protected override Vector3 Between(float part) => Vector3.Lerp(From, To, part);

    protected override void Show(Vector3 value) => Node.Position = value;
}
