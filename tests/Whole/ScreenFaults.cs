using System.Numerics;
using Engine;
using Engine.Scripting;
using Engine.Widgets;

namespace Tests.Whole;

/// <summary>What a player would find wrong at a glance: writing that is cut off, too small, or lies on other writing.</summary>
sealed class ScreenFaults(Pilot player)
{
    /// <summary>Seconds that something may be wrong: what flies past covers things.</summary>
    const double Glance = 2.4;

    /// <summary>Layout pixels: the smallest letters, what two texts may share (their outlines do), and what may lie outside of the screen.</summary>
    const float Smallest = 13.5f, Touching = 4, Outside = 2;

    /// <summary>A wheel that is folded away is a picture, and so is what stands on it.</summary>
    const float Ornament = 4;

    /// <summary>Of the lower text's height: letters that stand on each other touch.</summary>
    const float Shared = 0.4f;

    /// <summary>A text as it is seen.</summary>
    /// <param name="Order">Its place among all that is drawn, from back to front.</param>
    sealed record Writing(Label Label, Area Box, int Order)
    {
        public override string ToString() => $"\"{Label.Text}\" ({Label.Node.Path})";
    }

    readonly Dictionary<string, double> m_since = [];
    readonly SortedDictionary<string, string> m_faults = [];

    public override string ToString() => string.Join('\n', m_faults.Values);

    /// <summary>To be called again and again.</summary>
    public void Look()
    {
        (string Who, string Fault)[] seen = [.. Read()];
        foreach (string gone in m_since.Keys.Except(seen.Select(one => one.Who)).ToArray())
            m_since.Remove(gone);
        foreach ((string who, string fault) in seen)
            if (!m_since.TryAdd(who, player.World.Now) && player.World.Now - m_since[who] > Glance)
                m_faults.TryAdd(who, fault);
    }

    /// <returns>What is wrong, by who is to blame.</returns>
    IEnumerable<(string Who, string Fault)> Read()
    {
        var screen = new DrawList();
        player.World.Draw(screen);
        Writing[] texts = [.. Read(screen)];
        foreach (Writing text in texts)
        {
            if (!IsInList(text.Label) && IsCut(text.Box, screen.Screen) && !IsHidden(text.Box.Cut(screen.Screen), text.Order, screen.Count, screen))
                yield return ($"outside {text.Label.Node.Path}", $"{text} is cut off");
            if (SizeOf(text.Label) is > Ornament and < Smallest and var size)
                yield return ($"small {text.Label.Node.Path}", $"{text} is {size:0.0} high");
            foreach (Writing other in texts)
                if (other.Order > text.Order && Common(text.Box, other.Box) is { } both && !IsHidden(both, text.Order, other.Order, screen))
                    yield return ($"{text.Label.Node.Path} {other.Label.Node.Path}", $"{text} lies below {other}");
        }
        foreach (TouchArea button in player.Areas)
            if (button.Node.Get<Button>() != null && !IsInList(button) && IsCut(BoxOf(button), screen.Screen))
                yield return ($"outside {button.Node.Path}", $"the button {button.Node.Path} is cut off");
    }

    static IEnumerable<Writing> Read(DrawList screen)
    {
        for (int first = 0, next; first < screen.Count; first = next)
        {
            Widget? owner = screen.Quads[first].Owner;
            for (next = first + 1; next < screen.Count && screen.Quads[next].Owner == owner; next++) ;
            if (owner is not Label label || screen.Quads[first].Color.A < 0.2f)
                continue;
            Area box = screen.Quads[first].Box;
            for (int letter = first + 1; letter < next; letter++)
                box = box.Join(screen.Quads[letter].Box);
            if (screen.Quads[first].Clip > 0)
                box = box.Cut(screen.Clips[screen.Quads[first].Clip]);
            if (box.Right - box.Left > Touching && box.Top - box.Bottom > Touching)
                yield return new(label, box, first);
        }
    }

    /// <summary>Lists go on beyond the screen's edge.</summary>
    static bool IsInList(Component part) => part.Node.GetInParent<ScrollPanel>() != null;

    static Area BoxOf(TouchArea button) => button.Box.Transform(button.Node.WorldMatrix);

    /// <summary>Some of it can be seen, but not all. What is larger than the screen only takes touches.</summary>
    static bool IsCut(Area box, Area screen) => box.Cut(screen) is var seen && seen != box && seen.Right > seen.Left && seen.Top > seen.Bottom
        && (box.Left < screen.Left - Outside || box.Right > screen.Right + Outside || box.Top > screen.Top + Outside || box.Bottom < screen.Bottom - Outside)
        && box.Right - box.Left < screen.Right - screen.Left;

    /// <summary>Height of the letters as they are seen, also of a text that was made smaller to fit.</summary>
    static float SizeOf(Label label)
    {
        Font font = label.Font!;
        float lines = label.LineCount - 1, factor = (label.PrintedSize.Y - lines * label.LineSpacing) / (lines * font.Line + font.Ascent + font.Descent);
        return factor * font.Size * Vector2.TransformNormal(Vector2.UnitY, label.Node.WorldMatrix).Length();
    }

    static Area? Common(Area one, Area other)
    {
        Area both = one.Cut(other);
        return both.Right - both.Left > Touching && both.Top - both.Bottom > Shared * Math.Min(one.Top - one.Bottom, other.Top - other.Bottom) ? both : null;
    }

    /// <summary>Something solid lies between the two.</summary>
    static bool IsHidden(Area place, int behind, int before, DrawList screen)
    {
        for (int i = behind + 1; i < before; i++)
        {
            ref readonly Quad quad = ref screen.Quads[i];
            if (quad.Owner is not Sprite || quad.Color.A < 0.9f || quad.Blend != Blend.Normal)
                continue;
            Area box = quad.Owner.Box.Transform(quad.Owner.Node.WorldMatrix);
            if (box.Cut(place) == place)
                return true;
        }
        return false;
    }
}
