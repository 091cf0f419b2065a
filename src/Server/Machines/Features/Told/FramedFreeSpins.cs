namespace Server.Machines.Features.Told;

/// <summary>Wilds sweep over the reels now and then. Free spins gather frames, and in the last one all that is framed turns wild.</summary>
abstract class FramedFreeSpins : Teller
{
    public override string[] Asks => [Telling.Free, "sweep"];

    protected static Dictionary<int, long> FramesOf(MachineState state) => state.Sheet("frames");

    protected static void Sweep(Telling spin)
    {
        FramesOf(spin.State).Clear();
        if (!spin.Comes("sweep", 30))
            return;
        int[] wilds = spin.Pick(spin.Random.Next(3, 6));
        spin.Count(wilds);
        spin.Say("isWildCh", wilds);
    }

    /// <summary>Frames some cells; one that has a frame gets the next kind, up to the best.</summary>
    protected static int[] AddFrames(Telling spin, int kinds)
    {
        Dictionary<int, long> frames = FramesOf(spin.State);
        int[] cells = spin.Pick(frames.Count == 0 ? 2 : spin.Weigh(4, 5, 1));
        foreach (int cell in cells)
            frames[cell] = Math.Min(kinds, frames.GetValueOrDefault(cell) + 1);
        return cells;
    }

    protected static string IsLast(Telling spin) => spin.IsLastFreeSpin ? "true" : "false";
}
