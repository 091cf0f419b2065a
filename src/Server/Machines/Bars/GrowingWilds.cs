namespace Server.Machines.Bars;

/// <summary>In free spins a wild may grow over its reel, and stays there to the end.</summary>
sealed class GrowingWilds : Bar
{
    public override Trick[] Tricks => [new("growing-wilds", 30, Grow, InFreeSpins: true)];

    public override void Prepare(Draft spin)
    {
        if (!spin.IsFreeSpin)
            Kept(spin.State).Clear();
        foreach (int reel in Kept(spin.State).Places)
            spin.Put(Symbols.Wild, spin.Reel(reel));
    }

    void Grow(Draft spin)
    {
        List<int> grown = Kept(spin.State).Places;
        if (spin.Pick(1, new[] { 1, 2, 3 }.Except(grown)) is not [var reel])
            return;
        grown.Add(reel);
        spin.Say("isExpWild", spin.Put(Symbols.Wild, spin.Reel(reel))[0]);
    }
}
