namespace Server.Machines.Features.Told;

/// <summary>
/// Chests fill the boxes above their reel; three make it wild for three spins. Three bonus symbols turn a wheel of jackpots and free
/// spins, in which tall wilds move about.
/// </summary>
sealed class Boxes : Teller
{
    const int Chest = 15, Full = 3, Reels = 5, Spins = 6;
    static readonly int[] s_jackpots = [8, 20, 80, 400];
    static readonly string[] s_segments = ["-4", "wild-1", "-1", "wild-2", "-2", "wild-1", "-3", "wild-3", "-1", "wild-1", "-2", "wild-2"];

    public override string[] Asks => ["wheel", "jackpot"];

    public override string Describe(MachineState state, long stake) =>
        Draft.Entry(163, ByReel(state, "boxes"), ByReel(state, "wilds"), state.Counts[0]) + ";"
        + Draft.Entry(164, Four, s_jackpots, state.FreeLeft > 0 ? state.Collected : 0);

    static long[] ByReel(MachineState state, string sheet) => [.. Enumerable.Range(0, Reels).Select(reel => state.Sheet(sheet).GetValueOrDefault(reel))];

    protected override void Tell(Draft spin)
    {
        if (spin.IsFreeSpin)
        {
            int[] reels = [.. Enumerable.Range(0, Reels).OrderBy(_ => spin.Random.Next()).Take(spin.State.Collected)];
            spin.Put(Symbols.Wild, reels.SelectMany(spin.Reel));
            spin.Tell(116, reels);
            return;
        }
        Dictionary<int, long> boxes = spin.State.Sheet("boxes"), wilds = spin.State.Sheet("wilds");
        if (HasNewBet(spin))
        {
            boxes.Clear();
            wilds.Clear();
        }
        int[] covered = [.. wilds.Keys];
        foreach (int reel in covered)
        {
            spin.TurnWild(spin.Reel(reel));     // another bet brings back what the reel has drawn
            if (--wilds[reel] == 0)
                wilds.Remove(reel);
        }

        if (!covered.Any(reel => reel % 2 == 0) && (spin.Comes("wheel", 150) || spin.IsAsked("jackpot")))
            Turn(spin);
        int[] chests = spin.Comes("boxes", 8) ? [.. spin.PickCells(spin.IsAsked("boxes") ? 8 : 1 + spin.Weigh(4, 1)).DistinctBy(spin.ReelOf)] : [];
        spin.Put(Chest, chests);
        foreach (int reel in chests.Select(spin.ReelOf))
            if ((boxes[reel] = boxes.GetValueOrDefault(reel) + 1) == Full)
                (boxes[reel], wilds[reel]) = (0, Full);
        spin.Tell(163, ByReel(spin.State, "boxes"), ByReel(spin.State, "wilds"), chests);
    }

    static void Turn(Draft spin)
    {
        spin.Celebrate(Symbols.Bonus, 0, 2, 4);
        int stop = spin.IsAsked("jackpot") ? 6 : spin.IsAsked("wheel") ? 3 : spin.Weigh(1, 40, 25, 20, 12, 40, 5, 5, 25, 40, 12, 20);
        int number = s_segments[stop][^1] - '0';
        long jackpot = s_segments[stop][0] == '-' ? s_jackpots[number - 1] * spin.Stake : 0;
        if (jackpot == 0)
            (spin.State.Collected, spin.FreeSpins) = (number, Spins);
        spin.Show(jackpot, jackpot > 0);
        spin.Tell(164, Four, s_segments, stop, jackpot);
    }
}
