using System.Numerics;

namespace Engine.Animation;

/// <summary>Moves its node, in the parent's space.</summary>
public sealed class TweenPosition : Tween<Vector3>
{
    /// <summary>
    /// The edges of the screen that it comes from: as far as <see cref="Tween{T}.From"/> lies beyond those of the layout, it begins beyond them.
    /// </summary>
    public Edges FromEdge { get; set; }

    protected override Vector3 Start => FromEdge == Edges.None ? From : Node.Beside(FromEdge, From);

    protected override Vector3 Between(float part) => Vector3.Lerp(Start, To, part);

    protected override void Show(Vector3 value) => Node.Position = value;
}
