/*
 * Places holds the reels that have one wild so far. Collect puts a wild on a reel and either marks
 * it or, if it was marked, removes the mark and calls Complete, after which the Holding trick
 * makes the reel wild on the next spins.
 */
using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>Each reel collects its wilds; the second one makes all of it wild.</summary>
sealed class TwoWilds : WildReelBar
{
    public override Trick[] Tricks => [new("mark", 7.9, spin => Collect(spin, spin.Random.Next(5))), new("two-wilds", 0, Finish), Holding];

    /// <summary>No other wilds land in paid spins: each of them counts.</summary>
    public override void Prepare(Draft spin)
    {
        base.Prepare(spin);
        if (!spin.IsFreeSpin)
            spin.Put(9, spin.Find(Symbols.Wild));
    }

    public override string Describe(Machine machine, MachineState state, XElement entry) => $"62:{Marks(state)}_{Stakes(state)}";

    string Marks(MachineState state) => ForReels(reel => reel == WildReel(state) ? 2 : Kept(state).Places.Contains(reel) ? 1 : 0);

    protected override void Say(Draft spin, string states) => spin.Say("c62", $"{Marks(spin.State)}__{states}");

    void Finish(Draft spin)
    {
        const int Reel = 2;
        // Marks the reel beforehand, so that Collect takes its wild for the second; Union avoids a
        // double mark.
        Kept(spin.State).Places = [.. Kept(spin.State).Places.Union([Reel])];
        Collect(spin, Reel);
    }

    void Collect(Draft spin, int reel)
    {
        int[] cell = spin.Put(Symbols.Wild, spin.Pick(1, spin.Reel(reel)));
        bool isSecond = Kept(spin.State).Places.Remove(reel);
        if (!isSecond)
            Kept(spin.State).Places.Add(reel);
        // Complete has to run before Marks, which then gives 2 for the finished reel.
        string states = isSecond ? Complete(spin, reel) : ForReels(_ => Off);
        spin.Say("c62", $"{Marks(spin.State)}_{cell[0]}_{states}");
    }
}
