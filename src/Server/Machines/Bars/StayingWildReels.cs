/*
 * Land fills a reel with wilds, and Complete remembers it with the stake and asks for the Holding
 * trick, which lays the wilds again on the next spins.
 */
using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>A reel that lands full of wilds stays, and may multiply a win.</summary>
sealed class StayingWildReels : WildReelBar
{
    public override Trick[] Tricks => [new("full-reel", 70, Land), Holding];

    public override string Describe(Machine machine, MachineState state, XElement entry) =>
        $"63:{ForReels(reel => reel == WildReel(state) ? Runs : Off)}_{Stakes(state)}";

    protected override void Say(Draft spin, string states) => spin.Say("c63", states);

    void Land(Draft spin)
    {
        // Gives 1 to 4, so the first reel is left out.
        int reel = spin.Random.Next(1, 5);
        spin.Put(Symbols.Wild, spin.Reel(reel));
        Say(spin, Complete(spin, reel));
        if (spin.Win > 0)
            spin.Tell(63, $"{reel}_{spin.Times = spin.OneOf(2, 2, 3)}");
    }
}
