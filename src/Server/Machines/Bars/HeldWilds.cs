/*
 * Hold runs once for the first spin and once for each respin, which it asks for by its own name.
 * The progress carries the held cells in Places and the respins left in Count; both are cleared
 * after the last one.
 */
using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>Wilds hold their cells while the others spin twice more, and new ones join them.</summary>
sealed class HeldWilds : Bar
{
    const int Respins = 2, All = 3;
    const string Name = "respins";

    public override Trick[] Tricks => [new(Name, 230, Hold)];

    public override string? Describe(Machine machine, MachineState state, XElement entry) =>
        Kept(state).Count > 0 ? $"21:{Kept(state).Count}_{All}_{Symbols.Wild}-{List(Kept(state).Places)}" : null;

    void Hold(Draft spin)
    {
        Progress wilds = Kept(spin.State);
        bool begins = wilds.Places.Count == 0;
        // Count runs 2, 1, 0 over the three spins. Empty Places mark the beginning, so they must
        // be cleared at the end.
        wilds.Count = begins ? Respins : wilds.Count - 1;
        // The board is drawn anew, so the held wilds are put back before new ones are added.
        spin.Put(Symbols.Wild, wilds.Places);
        int[] landed = !begins ? spin.Strew(Symbols.Wild, 0, 1)
            : spin.OnceIn(4) ? spin.Put(Symbols.Wild, spin.Reel(spin.Random.Next(1, 5)))        // a whole reel, which stands still
            : spin.Strew(Symbols.Wild, 2, 3);
        wilds.Places.AddRange(landed);
        spin.Tell(21, wilds.Count, All, wilds.Count > 0 && landed.Length > 0 ? $"{Symbols.Wild}-{List(landed)}" : "");
        if (wilds.Count > 0)
            spin.GoOn(Name, isFree: true);
        else
            wilds.Clear();
    }
}
