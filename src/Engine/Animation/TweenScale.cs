using System.Numerics;

namespace Engine.Animation;

/// <summary>Scales its node.</summary>
public sealed class TweenScale : Tween<Vector3>
{
    public TweenScale() => From = To = Vector3.One;

    protected override Vector3 Between(float part) => Vector3.Lerp(From, To, part);

    protected override void Show(Vector3 value) => Node.Scale = value;
}
