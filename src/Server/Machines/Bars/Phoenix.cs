/*
 * Each trick chooses cells for wilds or for ingots and hands them to Throw, which sets the free
 * spins and reports the spin. With ingots the report goes through the jackpot bar's Tell; without
 * them it is message 72, and Describe gives null.
 */
using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>The phoenix throws wilds onto the reels, and in free spins more of those. A second one throws ingots, too, with coins or a jackpot.</summary>
sealed class Phoenix(bool hasIngots) : JackpotBar(201, hasMini: true)
{
    public override Trick[] Tricks =>
    [
        new("phoenix", 97, spin => Throw(spin, spin.Strew(Symbols.Wild, 2, 4), [], 0)),
        new("feathers", 12, spin => Throw(spin, spin.Strew(Symbols.Wild, 1, 2), [], spin.Random.Next(1, 3)), InFreeSpins: true),
        .. hasIngots ? (Trick[])[new("ingots", 120, spin => Throw(spin, [], spin.PickCells(3), 0, spin.OnceIn(4))),
            new("ingot-jackpot", 0, spin => Throw(spin, [], spin.PickCells(3), 0, hasJackpot: true))] : [],
    ];

    public override string? Describe(Machine machine, MachineState state, XElement entry) => hasIngots ? base.Describe(machine, state, entry) + "_" : null;

    public override void Prepare(Draft spin) { }

    void Throw(Draft spin, int[] wilds, int[] ingots, int freeSpins, bool hasJackpot = false)
    {
        // Only wilds that come without free spins go to LetWin. Feathers bring one or two free
        // spins instead, as the upper bound of Next is exclusive.
        if (wilds.Length > 0 && freeSpins == 0)
            spin.LetWin(wilds);
        spin.FreeSpins = freeSpins;
        if (hasIngots)
            Tell(spin, List(wilds), freeSpins, FillCells(spin, ingots, hasJackpot, 1, 1, 2, 3), 0, spin.Prize);
        else
            spin.Tell(72, $"{List(wilds)}_{freeSpins}");
    }
}
