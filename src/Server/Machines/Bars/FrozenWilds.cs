namespace Server.Machines.Bars;

/// <summary>Wilds of free spins multiply the wins on their lines, in the later half of the spins by more.</summary>
sealed class FrozenWilds : Bar
{
    const int Type = 80;

    public override Trick[] Tricks => [];

    public override void Review(Draft spin)
    {
        if (!spin.IsFreeSpin)
        {
            spin.Tell(Type, "");
            return;
        }
        int times = 2 * spin.FreeSpinsPlayed < spin.State.FreeAll ? 2 : 3;
        spin.TurnWild(spin.Find(Symbols.Wild), times);
        spin.Tell(Type, times, times);
    }
}
