namespace Server.Machines.Features.Told;

/// <summary>
/// Coins that land in a frame pay, and one with the owl on its back turns the wheel of jackpots. Three moons start free spins with
/// nothing but moons, coins and stars, in which frames stay; a star in a frame is one spin more.
/// </summary>
sealed class Owls : Teller
{
    const int Moon = 17, Star = 18, Coin = 20, OwlsWay = 2, Spins = 6, MostFrames = 8;
    static readonly int[] s_jackpots = [6, 15, 60, 300], s_unlockBets = [1, 1, 20, 50];

    /// <summary>The jackpots on the wheel, and how often it stops there.</summary>
    static readonly int[] s_segments = [-1, -2, -1, -3, -1, -2, -4], s_weights = [30, 15, 30, 7, 30, 15, 1];

    public override string[] Asks => [Draft.Free, "wheel", "moons", "more"];

    public override string Describe(MachineState state, long stake) =>
        Draft.Entry(215, Four, s_jackpots, s_unlockBets, state.FreeLeft > 0 ? state.Collected : 0);

    protected override void Tell(Draft spin)
    {
        MachineState state = spin.State;
        Dictionary<int, long> frames = state.Sheet("frames");
        bool isOwls = spin.IsFreeSpin && state.Collected == OwlsWay;
        if (!isOwls)
        {
            frames.Clear();
            state.Collected = 0;
        }
        if (spin.IsPaid && spin.Comes("moons", 170))
        {
            spin.Celebrate(Moon, 0, 2, 4);
            (state.Collected, spin.FreeSpins) = (OwlsWay, Spins);
            spin.Tell(215, Four, 0, OwlsWay);
            return;
        }

        bool isAsked = spin.IsAsked("owls") || spin.IsAsked("wheel");
        if (isOwls ? frames.Count < MostFrames : isAsked || spin.Random.Next(5) < 2)
            foreach (int cell in spin.PickCells(spin.Random.Next(isOwls ? 1 : 2, isOwls ? 3 : 5)))
                frames[cell] = 1;
        int[] coins = isAsked ? spin.PickCells(2, frames.Keys) : spin.PickCells(isOwls ? spin.Random.Next(1, 4) : spin.Weigh(5, 3, 1));
        if (isOwls)
            Darken(spin, frames, coins);
        spin.Put(Coin, coins);
        Turn(spin, frames.Keys, [.. coins.Where(frames.ContainsKey)]);
    }

    static void Darken(Draft spin, Dictionary<int, long> frames, int[] coins)
    {
        int[] stars = spin.PickCells(spin.Weigh(2, 1), Enumerable.Range(0, spin.Cells.Length).Except(coins));
        if (spin.IsAsked("more"))
            stars = [.. frames.Keys.Except(coins).Take(1)];
        Array.Fill(spin.Cells, Moon);
        spin.Put(Star, stars);
        spin.FreeSpins = stars.Count(frames.ContainsKey);
    }

    static void Turn(Draft spin, IEnumerable<int> frames, int[] framed)
    {
        Dictionary<int, long> prizes = framed.ToDictionary(cell => cell, _ => spin.Comes("wheel", 16) ? 0 : spin.Stake * spin.OneOf(1, 1, 2, 2, 3, 5));
        int[] segments = [.. s_segments.Select(code => Unlocked(code, spin.State, s_unlockBets))];
        int[] stops = [.. prizes.Values.Where(prize => prize == 0).Select(_ => spin.Weigh(s_weights))];
        long jackpots = stops.Sum(stop => s_jackpots[-segments[stop] - 1] * spin.Stake), coins = prizes.Values.Sum();
        spin.Show(jackpots + coins, jackpots > 0);
        spin.Tell(215, Four, spin.IsFreeSpin ? 1 : 0, spin.State.Collected, frames, Pairs(prizes),
            string.Join('|', stops.Select(_ => Draft.Text(segments))), string.Join('|', stops), jackpots, coins, jackpots + coins);
    }
}
