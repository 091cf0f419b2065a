/*
 * Progress in the player's state holds the current mine in Step, its broken blocks in Places and
 * what the stakes have added to it. Review breaks one block after a plain winning spin, while the
 * tricks break all that are left. Both go through Break, which reports the block or, once none is
 * left, turns the wheel, pays and moves on to the next mine. The jackpots are worked out from that
 * progress whenever they are shown or won.
 */
using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>Each win breaks a block; the twentieth turns a wheel until it stops on a prize. Each of three mines has a greater jackpot.</summary>
sealed class Mine() : JackpotBar(Type, hasMini: false)
{
    const int Type = 99, Blocks = 20, Mines = 3;
    /// <summary>
    /// These numbers are also written into the wheel's play data, so they can't be renumbered here
    /// alone.
    /// </summary>
    const int Jackpot = 0, Multiplier = 1, Coins = 2, FreeSpins = 3;

    /// <summary>Coins are in stakes.</summary>
    static readonly (int Kind, int Value)[] s_wheel =
    [
        (Jackpot, 0), (Coins, 3), (Multiplier, 2), (Coins, 2), (Coins, 8), (FreeSpins, 3),
        (Coins, 2), (Multiplier, 2), (Coins, 1), (Coins, 5), (FreeSpins, 5), (Coins, 2),
    ];

    /// <summary>The jackpot's segment is narrower than it looks, the more so the greater it is.</summary>
    static readonly int[] s_jackpotOnceIn = [1, 3, 15];

    public override Trick[] Tricks =>
    [
        new("mine", 0, spin => Finish(spin)),
        new("mine-jackpot", 0, spin => Finish(spin, Jackpot)),
        new("mine-spins", 0, spin => Finish(spin, FreeSpins)),
    ];

    public override string Describe(Machine machine, MachineState state, XElement entry) =>
        Draft.Entry(Type, Jackpots(Kept(state)).Select(jackpot => jackpot.Held), Jackpots(Kept(state)).Select(jackpot => jackpot.Growth),
            Kept(state).Places, Kept(state).Places.Count, Kept(state).Step);

    public override void Prepare(Draft spin) { }

    /// <summary>For the jackpots of the other mines nothing has been broken.</summary>
    IEnumerable<JackpotWorth> Jackpots(Progress mine) =>
        Enumerable.Range(0, Mines).Select(each => each == mine.Step ? mine.Promise(Stakes(each), Blocks) : new(0, Stakes(each)));

    void Finish(Draft spin, int? kind = null)
    {
        spin.DrawSmallWin();
        // Broken blocks are excluded from the pick, so asking for all twenty breaks just the
        // remaining ones.
        Break(spin, Blocks, kind);
    }

    public override void Review(Draft spin)
    {
        // Only a paid, plain spin that won on its own counts; one with a prize or free spins
        // breaks nothing.
        if (spin is { IsFreeSpin: false, IsPlain: true, Prize: 0, FreeSpins: 0, Win: > 0 })
            Break(spin, 1);
    }

    /// <param name="kind">What the wheel is to stop on, if that is asked for.</param>
    void Break(Draft spin, int count, int? kind = null)
    {
        Progress mine = Kept(spin.State);
        int[] broken = spin.Pick(count, Enumerable.Range(0, Blocks).Except(mine.Places));
        mine.Places.AddRange(broken);
        mine.Add(broken.Length, spin.Stake);
        IEnumerable<long> held = Jackpots(mine).Select(jackpot => jackpot.Held).ToArray();
        if (mine.Places.Count < Blocks)
        {
            spin.Tell(Type, held, broken, mine.Places.Count, 0, "", "", 0, mine.Step);
            return;
        }
        List<int> stops = Turn(spin, mine.Step, kind);
        // All stops but the last are multipliers, and they are added up: two of them give 2 + 2 =
        // 4, not a product. Without any, the sum of 0 is raised to 1.
        int times = Math.Max(1, stops.SkipLast(1).Sum(stop => s_wheel[stop].Value));
        (int won, int value) = s_wheel[stops[^1]];
        // The wheel pays by the mine's average stake, so it has to be read before Clear. With an
        // average of 100, stops 2, 7 and 4 pay 4 * 8 * 100 = 3200.
        long stake = mine.Average(spin.Stake);
        // Multipliers raise the number of spins: 5 with one multiplier become 10. The stake covers
        // all lines, hence the division to get a bet.
        if (won == FreeSpins)
            (spin.FreeSpins, spin.NextBet) = (value * times, stake / spin.Machine.Lines.Count);
        spin.HasJackpot = won == Jackpot;
        spin.Prize = times * (won == Jackpot ? mine.Promise(Stakes(mine.Step), Blocks).Held : won == Coins ? value * stake : 0);
        string wheel = List(s_wheel.Select(segment => $"{segment.Kind}-{segment.Value * (segment.Kind == Coins ? stake : 1)}"));
        spin.Tell(Type, held, broken, Blocks, spin.Prize, wheel, stops, times, mine.Step);
        // The next mine is worked out before Clear and stored after it, so that it outlasts the
        // reset. After the third mine comes the first again.
        int next = (mine.Step + 1) % Mines;
        mine.Clear();
        mine.Step = next;
    }

    static List<int> Turn(Draft spin, int mine, int? kind)
    {
        // A wanted result comes after one multiplier, so it is doubled: the first free spins
        // segment gives 3 * 2 = 6.
        if (kind != null)
            return [Array.FindIndex(s_wheel, segment => segment.Kind == Multiplier), Array.FindIndex(s_wheel, segment => segment.Kind == kind)];
        List<int> stops = [];
        // A multiplier turns the wheel again. A jackpot that fails its extra draw is not recorded,
        // and the loop draws another segment; in the third mine it passes once in 15.
        while (stops.Count == 0 || s_wheel[stops[^1]].Kind == Multiplier)
            if (spin.Random.Next(s_wheel.Length) is int stop && (s_wheel[stop].Kind != Jackpot || spin.OnceIn(s_jackpotOnceIn[mine])))
                stops.Add(stop);
        return stops;
    }
}
