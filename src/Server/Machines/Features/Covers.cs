namespace Server.Machines.Features;

/// <summary>Pick games in which something has to be found three times.</summary>
static class Covers
{
    /// <summary>What the player finds one after another, by the numbers 1 to <paramref name="kinds"/>: three of the one he has won come first.</summary>
    public static int[] Hide(int won, int kinds, int covers, Random random)
    {
        int[] others = [.. Enumerable.Range(1, kinds).Where(kind => kind != won)];
        int[] first = [won, won, .. others, others[random.Next(others.Length)]];
        random.Shuffle(first);
        return [.. first, won, .. Enumerable.Range(0, covers - first.Length - 1).Select(_ => random.Next(kinds) + 1)];
    }
}
