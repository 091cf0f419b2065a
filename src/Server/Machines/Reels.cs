namespace Server.Machines;

/// <summary>The strips of a machine. They stop anywhere with the same chance.</summary>
public sealed class Reels(int[][] strips, int[] heights)
{
    public IReadOnlyList<int[]> Strips => strips;

    /// <summary>All that is on some strip.</summary>
    public int[] Symbols { get; } = [.. strips.SelectMany(strip => strip).Distinct().Order()];

    /// <summary>Cells of each reel on a layout.</summary>
    public static int[] Heights(int panel) => panel switch
    {
        1 => [4, 4, 4, 4, 4],
        2 => [5, 5, 5, 5, 5],
        3 => [3, 4, 5, 4, 3],
        5 => [3, 3, 3],
        6 => [6, 7, 7, 7, 6],
        _ => [3, 3, 3, 3, 3],
    };

    /// <summary>The symbols of every cell, reel by reel, each from the bottom up.</summary>
    public int[] Draw(Random random)
    {
        var cells = new int[heights.Sum()];
        int cell = 0;
        for (int reel = 0; reel < strips.Length; reel++)
        {
            int stop = random.Next(strips[reel].Length);
            for (int row = 0; row < heights[reel]; row++)
                cells[cell++] = strips[reel][(stop + row) % strips[reel].Length];
        }
        return cells;
    }

    public Reels Replace(int symbol, int by) =>
        new([.. strips.Select(strip => strip.Select(icon => icon == symbol ? by : icon).ToArray())], heights);

    /// <summary>The first cell of each reel, then the number of all cells.</summary>
    public int[] Starts { get; } = [.. Enumerable.Range(0, heights.Length + 1).Select(reel => heights.Take(reel).Sum())];
}
