namespace Server.Machines.Features.Told;

/// <summary>Wilds sweep over the reels now and then. Free spins gather frames, and in the last one all that is framed turns wild.</summary>
abstract class FramedFreeSpins : Teller
{
    /// <summary>Frames in all; a better kind counts as several.</summary>
    const int Most = 7;

    public override string[] Asks => [Draft.Free, "sweep"];

    protected static Dictionary<int, long> FramesOf(MachineState state) => state.Sheet("frames");

    protected static void Sweep(Draft spin)
    {
        FramesOf(spin.State).Clear();
        if (spin.Comes("sweep", 42))
            spin.Say("isWildCh", spin.LetWin(spin.TurnWild(spin.PickCells(spin.Random.Next(3, 6)))));
    }

    /// <summary>Frames some cells; one that has a frame gets the next kind, up to the best.</summary>
    protected static int[] AddFrames(Draft spin, int kinds)
    {
        Dictionary<int, long> frames = FramesOf(spin.State);
        int[] cells = frames.Values.Sum() >= Most ? []
            : kinds > 1 && spin.Random.Next(3) == 0 && frames.Count > 0 ? spin.PickCells(1, frames.Keys)
            : spin.PickCells(frames.Count == 0 ? 2 : spin.Weigh(2, 3));
        foreach (int cell in cells)
            frames[cell] = Math.Min(kinds, frames.GetValueOrDefault(cell) + 1);
        return cells;
    }

    protected static string IsLast(Draft spin) => spin.IsLastFreeSpin ? "true" : "false";
}
