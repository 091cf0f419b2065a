using System.Xml.Linq;

namespace Server.Machines;

/// <summary>A pick game: the player opens some of the boxes. What he finds is settled before he begins.</summary>
public sealed class PickRules(XElement file)
{
    readonly int[] values = Machine.Numbers(file.Attribute("values"));

    /// <summary>1 some picks, 2 equal values, 3 the player first draws his number of picks, 4 with a multiplier.</summary>
    public int Type { get; } = (int)file.Attribute("type")!;

    public int Boxes { get; } = (int)file.Attribute("boxes")!;

    /// <summary>Boxes that the player opens.</summary>
    public int Opens { get; } = (int)file.Attribute("opens")!;

    public int Multiplier { get; } = (int?)file.Attribute("times") ?? 1;

    /// <summary>What the game pays on average, in stakes.</summary>
    public double Return => (Type == 4 ? Opens - 1 : Opens) * values.Average() * Multiplier;

    public PickGame Play(Random random, long stake)
    {
        long[] boxes = [.. Enumerable.Range(0, Boxes).Select(_ => values[random.Next(values.Length)] * stake)];
        string[] shown = [.. boxes.Select(coins => coins.ToString())];
        long win = boxes.Take(Opens).Sum();
        if (Type == 4)
        {
            int place = random.Next(Opens);
            win = (win - boxes[place]) * Multiplier;
            shown[place] = "M_" + Multiplier;
        }
        // the game lets the player open one box more than the number it is told
        string content = string.Join(',', shown), last = (Opens - 1).ToString();
        return Type == 3
            ? new(string.Join(',', Enumerable.Repeat(Opens, 3)) + "|" + content, "0|" + last, Opens, win)
            : new(content, last, Opens, win);
    }
}
