namespace Server.Machines.Features;

/// <summary>Pick games in which something has to be found three times.</summary>
static class Covers
{
    /// <summary>
    /// What the player finds one after another, by the numbers 1 to <paramref name="kinds"/>: three of the one he has won come first. Each lies
    /// there three times at least, so that he could have found it.
    /// </summary>
    public static int[] Hide(int won, int kinds, int covers, Random random)
    {
        int[] others = Enumerable.Range(1, kinds).Where(kind => kind != won).Shuffled(random);
        int[] first = [won, won, .. others, others[0]], rest = [.. others, .. others[1..]];
        IEnumerable<int> more = Enumerable.Range(0, covers - 3 * kinds).Select(_ => random.Next(kinds) + 1);
        return [.. first.Shuffled(random), won, .. rest.Concat(more).Shuffled(random)];
    }
}
