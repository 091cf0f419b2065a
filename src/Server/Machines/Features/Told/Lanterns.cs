namespace Server.Machines.Features.Told;

/// <summary>
/// Lanterns mark their cell and add their prize to the bonus of its reel. The first reel that is all marked pays its bonus and its
/// jackpot, if it has one, and the board begins anew. Free spins multiply that, and bring more of themselves.
/// </summary>
sealed class Lanterns : Teller
{
    const int Lantern = 20, FirstJackpotLantern = 30, Rows = 5, GrandReel = 2, GrandCode = -3, GrandBet = 20;
    static readonly int[] s_jackpots = [10, 30, 250], s_rates = [2, 4, 10, 4, 2];

    /// <summary>The reels hang from the top of five rows.</summary>
    static readonly int[] s_slots = [2, 3, 4, 6, 7, 8, 9, 10, 11, 12, 13, 14, 16, 17, 18, 19, 22, 23, 24];

    public override string[] Asks => [Draft.Free, "reel", "grand", "jackpot", "more"];

    public override string Describe(MachineState state, long stake) => Draft.Entry(213, Three, s_jackpots, GrandBet, s_rates,
        state.Counts[0], state.Sheet("bonus").Count > 0 ? Bonuses(state) : "", Marks(state), "");

    static int[] Marks(MachineState state) => [.. state.Sheet("marks").Keys.Select(cell => s_slots[cell])];

    static string[] Bonuses(MachineState state) => [.. state.Sheet("bonus").OrderBy(reel => reel.Key)
        .Select(reel => reel.Value + (state.Sheet("jackpots").TryGetValue(reel.Key, out long code) ? $"|{code}" : ""))];

    protected override void Tell(Draft spin)
    {
        MachineState state = spin.State;
        Dictionary<int, long> marks = state.Sheet("marks"), bonus = state.Sheet("bonus"), jackpots = state.Sheet("jackpots");
        if (HasNewBet(spin))
            Begin(spin);

        string grand = "";
        if (state.Bet >= GrandBet && spin.Comes("grand", 700) && spin.PickCells(1, spin.Reel(GrandReel).Except(marks.Keys)) is [var lit])
        {
            (marks[lit], jackpots[GrandReel]) = (1, GrandCode);
            bonus[GrandReel] += 5 * spin.Stake;
            grand = $"{s_slots[lit]}~{5 * spin.Stake}";
        }
        string[] prizes = [.. Land(spin).Select(cell => $"{s_slots[cell]}~{Light(spin, cell)}")];
        if (spin.IsFreeSpin && spin.Comes("more", 8) && spin.PickCells(1) is [var more])
            spin.Tell(214, $"{s_slots[more]}-{spin.FreeSpins = 1 + spin.Weigh(3, 1)}");

        object[] board = [Three, Bonuses(state), grand, prizes, Marks(state), ""];
        int full = Enumerable.Range(0, s_rates.Length).FirstOrDefault(reel => spin.Reel(reel).All(marks.ContainsKey), -1);
        spin.Tell(213, full < 0 ? board : [.. board, .. Pay(spin, full)]);
        spin.Widen([.. Enumerable.Repeat(10, Rows * Rows)], cell => s_slots[cell]);
        spin.Say("speedUpReel", null);      // its light fits no reel of this shape
    }

    /// <summary>At most one reel gets full.</summary>
    static int[] Land(Draft spin)
    {
        if (spin.IsAsked("reel") || spin.IsAsked("jackpot"))
            return spin.Reel(0);
        return spin.Comes("lanterns", spin.IsFreeSpin ? 2 : 6) ? spin.PickCells(spin.IsAsked("lanterns") ? 2 : 1) : [];
    }

    /// <summary>Returns the lantern's prize.</summary>
    static long Light(Draft spin, int cell)
    {
        int reel = spin.ReelOf(cell);
        spin.State.Sheet("marks")[cell] = 1;
        if (!spin.State.Sheet("jackpots").ContainsKey(reel) && spin.Comes("jackpot", 25) && spin.Weigh(4, 1) is var tier)
        {
            spin.Put(FirstJackpotLantern + tier, [cell]);
            return spin.State.Sheet("jackpots")[reel] = -1 - tier;
        }
        long coins = spin.Stake * spin.OneOf(1, 1, 2, 2, 4, 6) / 2;
        spin.Put(Lantern, [cell]);
        spin.State.Sheet("bonus")[reel] += coins;
        return coins;
    }

    static object[] Pay(Draft spin, int reel)
    {
        long code = spin.State.Sheet("jackpots").GetValueOrDefault(reel), bonus = spin.State.Sheet("bonus")[reel];
        long jackpot = code < 0 ? s_jackpots[-code - 1] * spin.Stake : 0;
        int rate = spin.IsFreeSpin ? spin.OneOf(2, 2, 2, 3, 3, 5) : 1;
        long total = (bonus + jackpot) * rate;
        spin.Show(total, jackpot > 0);
        Begin(spin);
        return [reel, code, jackpot, bonus, rate, total];
    }

    static void Begin(Draft spin)
    {
        spin.State.Sheet("marks").Clear();
        spin.State.Sheet("jackpots").Clear();
        foreach ((int reel, int rate) in s_rates.Index())
            spin.State.Sheet("bonus")[reel] = rate * spin.Stake;
    }
}
