using System.Numerics;

namespace Engine.Animation;

/// <summary>Turns its node, in degrees; more than a full turn is fine.</summary>
public sealed class TweenRotation : Tween<Vector3>
{
    protected override Vector3 Between(float part) => Vector3.Lerp(From, To, part);

    protected override void Show(Vector3 value) => Node.Rotation = value;
}
