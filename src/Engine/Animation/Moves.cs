using System.Numerics;

namespace Engine.Animation;

/// <summary>
/// Motions that code starts in one line, like node.MoveTo(...). Each stands exactly at its end before the end call, which comes once.
/// </summary>
public static class Moves
{
    /// <summary>Moves the node to a place in its parent's space.</summary>
    public static Move MoveTo(this Node node, Vector3 place, float seconds, Ease ease = Ease.OutQuad, Action? end = null)
    {
        Vector3 from = node.Position;
        return new(node, seconds, ease, part => node.Position = part == 1 ? place : Vector3.Lerp(from, place, part), end);
    }

    /// <summary>Moves the node along a smooth curve from where it stands through all points, at an even pace before easing.</summary>
    public static Move MoveAlong(this Node node, IReadOnlyList<Vector3> points, float seconds, Ease ease = Ease.OutQuad, Action? end = null)
    {
        var path = new CurvedPath([node.Position, .. points]);
        return new(node, seconds, ease, part => node.Position = path.At(part), end);
    }

    public static Move ScaleTo(this Node node, Vector3 scale, float seconds, Ease ease = Ease.OutQuad, Action? end = null)
    {
        Vector3 from = node.Scale;
        return new(node, seconds, ease, part => node.Scale = part == 1 ? scale : Vector3.Lerp(from, scale, part), end);
    }

    /// <summary>Turns about the screen's axis by the degrees between now and then, several turns too.</summary>
    public static Move TurnTo(this Node node, float degrees, float seconds, Ease ease = Ease.OutQuad, Action? end = null)
    {
        float from = node.Tilt;
        return new(node, seconds, ease, part => node.Rotation = node.Rotation with { Z = from + (degrees - from) * part }, end);
    }

    /// <summary>Fades the node with all below it.</summary>
    public static Move FadeTo(this Node node, float alpha, float seconds, Ease ease = Ease.OutQuad, Action? end = null) =>
        Vary(node, node.Alpha, alpha, seconds, value => node.Alpha = value, ease, end);

    /// <summary>A number on its way: a call for each step, the last with exactly the end value.</summary>
    public static Move Vary(this Node node, float from, float to, float seconds, Action<float> step, Ease ease = Ease.OutQuad, Action? end = null) =>
        new(node, seconds, ease, part => step(part == 1 ? to : from + (to - from) * part), end);

    /// <summary>Swells once a second, and ends as large as before.</summary>
    public static Move Beat(this Node node, float seconds, float growth = 0.08f)
    {
        Vector3 scale = node.Scale;
        return new(node, seconds, Ease.Linear,
            part => node.Scale = part == 1 ? scale : scale * (1 + growth * MathF.Abs(MathF.Sin(MathF.PI * seconds * part))), null);
    }

    /// <summary>Shakes the node around its place, less and less, and leaves it there.</summary>
    /// <param name="strength">Furthest way on each axis.</param>
    /// <param name="vibrato">Shakes in a second.</param>
    /// <param name="randomness">How far, in degrees, the direction strays from straight back.</param>
    public static Move Shake(this Node node, float seconds, Vector2 strength, int vibrato = 10, float randomness = 90, Action? end = null)
    {
        Vector3 middle = node.Position;
        var ways = new Vector2[Math.Max(2, (int)(vibrato * seconds)) + 1];
        float angle = World.Current.Random.NextSingle() * MathF.Tau;
        for (int i = 1; i < ways.Length - 1; i++)
        {
            float left = 1 - (float)i / ways.Length;
            ways[i] = new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * strength * left;
            angle += MathF.PI + (World.Current.Random.NextSingle() * 2 - 1) * randomness * MathF.PI / 180;
        }
        return new(node, seconds, Ease.Linear, part =>
        {
            float at = part * (ways.Length - 1);
            int i = Math.Min((int)at, ways.Length - 2);
            node.Position = middle + new Vector3(part == 1 ? Vector2.Zero : Vector2.Lerp(ways[i], ways[i + 1], at - i), 0);
        }, end);
    }
}
