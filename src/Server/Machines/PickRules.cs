using System.Xml.Linq;

namespace Server.Machines;

/// <summary>A pick game: the player opens some of the boxes. What he finds is settled before he begins.</summary>
public sealed class PickRules(XElement file)
{
    /// <summary>So many bonus symbols begin one.</summary>
    public const int Needed = 3;

    const int Matching = 2, Drawn = 3, Multiplied = 4, DataDriven = 5;

    /// <summary>So many misses end a game, so many equal values win one.</summary>
    const int LastMiss = 2, Match = 3;

    readonly int[] m_values = Machine.Numbers(file.Attribute("values"));

    /// <summary>
    /// 1 some picks, or until the second miss; 2 until three values are equal; 3 the player first draws his number of picks;
    /// 4 with a multiplier; 5 the same in the data-driven scene.
    /// </summary>
    public int Type { get; } = (int)file.Attribute("type")!;

    public int Boxes { get; } = (int)file.Attribute("boxes")!;

    /// <summary>Boxes that the player opens; where he draws their number, it may be one more or less.</summary>
    public int Opens { get; } = (int?)file.Attribute("opens") ?? 0;

    /// <summary>Empty boxes. The first pick is none of them.</summary>
    public int Misses { get; } = (int?)file.Attribute("misses") ?? 0;

    public int Multiplier { get; } = (int?)file.Attribute("times") ?? 1;

    /// <summary>Picks that one box adds; it is found in every other game.</summary>
    public int More { get; } = (int?)file.Attribute("more") ?? 0;

    public PickGame Play(Random random, long stake)
    {
        long[] boxes = [.. Enumerable.Range(0, Boxes).Select(_ => m_values[random.Next(m_values.Length)] * stake)];
        return Type switch
        {
            Matching => PlayMatching(random, stake),
            Drawn => PlayDrawn(random, boxes),
            Multiplied or DataDriven => PlayMultiplied(random, boxes),
            _ => Misses > 0 ? PlayUntilMissed(random, boxes) : Settle(boxes, Opens, boxes.Take(Opens).Sum()),
        };
    }

    /// <summary>The game is told the number of the last pick, counted from 0.</summary>
    static PickGame Settle<T>(T[] boxes, int picks, long win) => new(string.Join(',', boxes), $"{picks - 1}", picks, win);

    PickGame PlayUntilMissed(Random random, long[] boxes)
    {
        boxes.AsSpan(1, Misses).Clear();
        random.Shuffle(boxes.AsSpan(1));
        int picks = Enumerable.Range(1, Boxes).FirstOrDefault(count => boxes.Take(count).Count(coins => coins == 0) == LastMiss, Boxes);
        return Settle(boxes, picks, boxes.Take(picks).Sum());
    }

    PickGame PlayMatching(Random random, long stake)
    {
        long[] boxes = [.. m_values.SelectMany(value => Enumerable.Repeat(value * stake, Match))];
        random.Shuffle(boxes);
        int picks = Enumerable.Range(1, boxes.Length).First(count => boxes.Take(count).Count(coins => coins == boxes[count - 1]) == Match);
        return Settle(boxes, picks, boxes[picks - 1]);
    }

    PickGame PlayDrawn(Random random, long[] boxes)
    {
        int[] counts = [Opens - 1, Opens, Opens + 1];
        random.Shuffle(counts);
        PickGame game = Settle(boxes, counts[0], boxes.Take(counts[0]).Sum());
        return game with { Content = $"{string.Join(',', counts)}|{game.Content}", LastPick = "0|" + game.LastPick };
    }

    PickGame PlayMultiplied(Random random, long[] boxes)
    {
        string[] shown = [.. boxes.Select(coins => $"{coins}")];
        int[] first = [.. Enumerable.Range(0, Opens)];
        random.Shuffle(first);
        Put(first[0], $"M_{Multiplier}");
        int picks = Opens + More * random.Next(2);
        // the classic scene is told its new last pick; the data-driven one what is added, and its last pick from the start
        if (More > 0)
            Put(picks > Opens ? first[1] : random.Next(Opens, Boxes), $"P_{(Type == DataDriven ? More : Opens + More - 1)}");
        return Settle(shown, Type == DataDriven ? picks : Opens, boxes.Take(picks).Sum() * Multiplier) with { Picks = Opens };

        void Put(int box, string find) => (boxes[box], shown[box]) = (0, find);
    }
}
