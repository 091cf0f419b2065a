using Engine;
using Engine.Widgets;

namespace Desktop.Scripts;

/// <summary>What a program can see of a bad layout: words and buttons beyond the screen, and words on top of each other.</summary>
public static class LayoutFaults
{
    /// <summary>How far something may reach over the edge or into its neighbour, in layout pixels.</summary>
    const float Tolerance = 4;

    /// <summary>Fainter things may cross.</summary>
    const float Faint = 0.3f;

    /// <summary>What is wrong with a part of the screen, as it is now.</summary>
    public static IReadOnlyList<string> Find(World world, Node within)
    {
        var screen = new DrawList { IsWhole = true };
        world.Draw(screen);
        Seen[] seen = [.. Look(screen)];
        var faults = new List<string>();
        for (int i = 0; i < seen.Length; i++)
        {
            Seen one = seen[i];
            if (!IsBelow(one.Widget.Node, within))
                continue;
            if (IsCut(one, screen.Screen))
                faults.Add($"{one} reaches beyond the screen");
            for (int other = i + 1; other < seen.Length && one.Widget is Label; other++)
                if (Crosses(one, seen[other], seen.AsSpan(i + 1, other - i - 1)))
                    faults.Add($"{seen[other]} lies on {one}");
        }
        return faults;
    }

    static bool IsBelow(Node? node, Node within)
    {
        while (node != null && node != within)
            node = node.Parent;
        return node != null;
    }

    /// <summary>The places of all widgets, from back to front.</summary>
    static IEnumerable<Seen> Look(DrawList screen)
    {
        for (int i = 0; i < screen.Count;)
        {
            Quad first = screen.Quads[i];
            Area clip = first.Clip < 0 ? screen.Window : screen.Clips[first.Clip];
            Area box = first.Box;
            for (; i < screen.Count && screen.Quads[i].Owner == first.Owner; i++)
                box = box.Join(screen.Quads[i].Box);
            if (first.Owner is not { } widget)
                continue;
            Area whole = widget is Label ? box : widget.Box.Transform(widget.Node.WorldMatrix);
            Area area = whole.Cut(clip);
            if (area.Right > area.Left && area.Top > area.Bottom && first.Color.A > Faint)
                yield return new(widget, area, MathF.Abs(first.TopLeft.Y - first.TopRight.Y) < 0.5f,
                    widget is not Label && first is { Blend: Blend.Normal, Color.A: > 0.9f });
        }
    }

    /// <summary>A cover of the whole screen may reach beyond it; so may pictures that nobody presses.</summary>
    static bool IsCut(Seen one, Area screen) =>
        (one.Widget is Label || one.Widget is Sprite && one.Widget.Node.GetInParent<Button>() != null && !one.Area.Contains(default))
        && (one.Area.Left < screen.Left - Tolerance || one.Area.Right > screen.Right + Tolerance
            || one.Area.Top > screen.Top + Tolerance || one.Area.Bottom < screen.Bottom - Tolerance);

    static bool Crosses(Seen one, Seen other, ReadOnlySpan<Seen> between)
    {
        if (other.Widget is not Label || !one.IsUpright || !other.IsUpright)
            return false;
        Area common = one.Area.Cut(other.Area);
        if (common.Right - common.Left < Tolerance || common.Top - common.Bottom < Tolerance + Math.Min(one.Height, other.Height) / 5)
            return false;
        foreach (Seen cover in between)
            if (cover.IsCover && cover.Area.Contains(new(common.Left, common.Top)) && cover.Area.Contains(new(common.Right, common.Bottom)))
                return false;
        return true;
    }

    sealed record Seen(Widget Widget, Area Area, bool IsUpright, bool IsCover)
    {
        public float Height => Area.Top - Area.Bottom;

        public override string ToString() => Widget is Label label ? $"\"{label.Text}\" ({Widget.Node.Path})" : Widget.Node.Path;
    }
}
