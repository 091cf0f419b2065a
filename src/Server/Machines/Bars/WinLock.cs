using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>
/// Three emblems are locked, and the other cells spin again as long as more come. Each time raises the level, and from the second level on
/// the end pays a jackpot. In free spins a reel is wild, and moves.
/// </summary>
sealed class WinLock(bool hasMini) : JackpotBar(hasMini ? 168 : 113, hasMini)
{
    const string Name = "lock";

    /// <summary>The level of the greatest jackpot.</summary>
    int Top => Greatest + 2;

    public override Trick[] Tricks => [new(Name, 74, spin => Respin(spin, isLucky: false)), new("lock-jackpot", 0, spin => Respin(spin, isLucky: true))];

    public override string Describe(Machine machine, MachineState state, XElement entry) =>
        $"{base.Describe(machine, state, entry)}_{Kept(state).Step}_{Locked(Kept(state))}";

    public override void Prepare(Draft spin)
    {
        spin.Tell(PlayType, "");
        if (!spin.IsFreeSpin)
            return;
        Progress free = Kept(spin.State);
        int reel = free.Count = spin.OneOf([.. Enumerable.Range(1, 4).Where(other => other != free.Count)]);
        spin.Put(Symbols.Wild, spin.Reel(reel));
        spin.Tell(116, $"{reel}");
    }

    static string Locked(Progress series) => List(series.Places.Select(cell => $"{cell}-{Emblem}"));

    void Respin(Draft spin, bool isLucky)
    {
        Progress series = Kept(spin.State);
        spin.Put(Emblem, series.Places);
        bool rises = series.Step == 0 || spin.OnceIn(series.Step + 1);
        if (rises)
        {
            // the first three lie on three reels: if they filled one, no line could win
            series.Places.AddRange(series.Step > 0 ? spin.Strew(Emblem, 1, 2)
                : spin.Put(Emblem, spin.Pick(3, Enumerable.Range(0, 5)).SelectMany(reel => spin.PickCells(1, spin.Reel(reel)))));
            series.Step += isLucky ? 2 : 1;
        }
        if (rises && series.Step < Top)
        {
            Tell(spin, series.Step, Locked(series), -1, 0, "false");
            spin.GoOn(Name, isFree: true);
            return;
        }
        int tier = series.Step - 2;
        if (tier < 0)
            spin.LetWin(spin.PickCells(spin.Cells.Length));     // any line will do
        Tell(spin, series.Step, Locked(series), tier < 0 || HasMini ? tier : tier + 1, tier < 0 ? 0 : Award(spin, tier), "true");
        series.Clear();
    }
}
