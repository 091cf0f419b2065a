using System.Numerics;

namespace Engine.Animation;

/// <summary>Motions in one line. Each stands exactly at its end before the end call, which comes once.</summary>
public static class Moves
{
    /// <summary>To a place in the parent's space.</summary>
    public static Move MoveTo(this Node node, Vector3 place, float seconds, Ease ease = Ease.OutQuad, Action? end = null) => new();

    /// <summary>Along a smooth curve from where it stands through all points.</summary>
    public static Move MoveAlong(this Node node, IReadOnlyList<Vector3> points, float seconds, Ease ease = Ease.OutQuad, Action? end = null) => new();

    public static Move ScaleTo(this Node node, Vector3 scale, float seconds, Ease ease = Ease.OutQuad, Action? end = null) => new();

    /// <summary>Turns about the screen's axis by the degrees between now and then, several turns too.</summary>
    public static Move TurnTo(this Node node, float degrees, float seconds, Ease ease = Ease.OutQuad, Action? end = null) => new();

    /// <summary>Fades the node with all below it.</summary>
    public static Move FadeTo(this Node node, float alpha, float seconds, Ease ease = Ease.OutQuad, Action? end = null) => new();

    /// <summary>Shakes the node around its place, less and less.</summary>
    /// <param name="strength">Furthest way on each axis.</param>
    /// <param name="vibrato">Shakes in a second.</param>
    /// <param name="randomness">How far, in degrees, the direction strays from straight back.</param>
    public static Move Shake(this Node node, float seconds, Vector3 strength, int vibrato = 10, float randomness = 90, Action? end = null) => new();

    /// <summary>A number on its way: a call for each step, the last with exactly the end value.</summary>
    public static Move Vary(this Node node, float from, float to, float seconds, Action<float> step, Ease ease = Ease.OutQuad, Action? end = null) => new();
}
