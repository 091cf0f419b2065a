using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>Boxes land on the reels and open one by one: to coins, a jackpot or nothing.</summary>
sealed class TreasureBoxes() : JackpotBar(188, hasMini: true)
{
    public override Trick[] Tricks => [new("boxes", 80, spin => Open(spin, spin.OnceIn(4))), new("box-jackpot", 0, spin => Open(spin, hasJackpot: true))];

    public override string Describe(Machine machine, MachineState state, XElement entry) => base.Describe(machine, state, entry) + "_";

    public override void Prepare(Draft spin) { }

    void Open(Draft spin, bool hasJackpot) => Tell(spin, FillCells(spin, spin.Strew(Emblem, 2, 3), hasJackpot, 0, 1, 2, 3, 5), 0, spin.Prize);
}
