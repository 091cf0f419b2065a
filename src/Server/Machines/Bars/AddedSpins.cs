namespace Server.Machines.Bars;

/// <summary>In free spins every token that lands adds another free spin.</summary>
sealed class AddedSpins : Bar
{
    public override Trick[] Tricks => [new("added-spins", 10, Add, InFreeSpins: true)];

    static void Add(Draft spin)
    {
        int[] cells = spin.Strew(Emblem, 1, 3);
        spin.FreeSpins = cells.Length;
        spin.Tell(40, cells, cells.Length);
    }
}
