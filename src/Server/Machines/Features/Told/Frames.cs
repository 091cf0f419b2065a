namespace Server.Machines.Features.Told;

/// <summary>Frames of three kinds, whose wilds multiply by 1, 2 and 3. Three bonus symbols turn two wheels, one after the other.</summary>
sealed class Frames : FramedFreeSpins
{
    const int JackpotStop = -1, FreeSpinStop = 0;
    static readonly int[] s_jackpots = [25, 80, 400], s_segments = [JackpotStop, 3, 8, FreeSpinStop, 2, 5, JackpotStop, 4, 10, FreeSpinStop, 2, 6];

    public override string[] Asks => [.. base.Asks, "jackpot", "spins"];

    public override string Describe(MachineState state, long stake) =>
        Draft.Entry(146, Three, s_jackpots) + (state.FreeLeft > 0 ? ";" + Draft.Entry(200, Pairs(FramesOf(state), '-')) : "");

    protected override void Tell(Draft spin)
    {
        Dictionary<int, long> frames = FramesOf(spin.State);
        if (spin.IsFreeSpin)
        {
            int[] added = AddFrames(spin, 3);
            if (spin.IsLastFreeSpin)
            {
                foreach ((int cell, long kind) in frames)
                    spin.TurnWild([cell], (int)kind);
                spin.LetWin([.. frames.Keys], Draft.MostOfSmallWin);
            }
            spin.Tell(200, Pairs(frames.Where(frame => added.Contains(frame.Key)), '-'), Pairs(frames, '-'), IsLast(spin));
        }
        else if (spin.Comes("frames", 130) || spin.IsAsked("jackpot") || spin.IsAsked("spins"))
            Turn(spin);
        else
            Sweep(spin);
    }

    static void Turn(Draft spin)
    {
        FramesOf(spin.State).Clear();
        spin.Celebrate(Symbols.Bonus, 0, 2, 4);
        int stop = spin.IsAsked("jackpot") ? 0 : spin.IsAsked("spins") ? 3 : spin.IsAsked("frames") ? 2
            : spin.Weigh([.. s_segments.Select(value => value == JackpotStop ? 1 : 3)]);
        (int[] small, int second) = s_segments[stop] switch
        {
            JackpotStop => ([-1, -2, -1, -3], spin.Weigh(8, 3, 8, 1)),
            FreeSpinStop => ([6, 8, 10, 12], spin.Weigh(4, 3, 2, 1)),
            _ => ((int[])[2, 3, 2, 5], spin.Weigh(3, 2, 3, 1)),
        };
        int prize = small[second];
        long coins = spin.Stake * (prize < 0 ? s_jackpots[-prize - 1] : s_segments[stop] * prize);
        spin.FreeSpins = s_segments[stop] == FreeSpinStop ? prize : 0;
        spin.Show(coins, prize < 0);
        spin.Tell(146, Three, s_segments, stop, small, second, coins);
    }
}
