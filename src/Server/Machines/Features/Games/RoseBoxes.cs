using Server.Machines.Bars;

namespace Server.Machines.Features.Games;

/// <summary>Roses fill boxes, and boxes fill one of four pages. A full page is played as a pick game, and kept to be looked at.</summary>
static class RoseBoxes
{
    const int Full = 10, Picks = 7, MorePicks = 2;
    const long LeastBet = 20;
    const int CoinBox = 0, TimesBox = 1, PicksBox = 2, JackpotBox = 3;

    // places in the state's counts
    const int Boxes = 2, Page = 3;

    static readonly int[] s_pages = [10, 12, 15, 20];

    /// <summary>The jackpot in a game; a page offers as many of them as its number says.</summary>
    static readonly int[] s_jackpots = [1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 2, 2, 2, 2, 3, 4];

    public static string Describe(MachineState state) =>
        $"152:{Full}_{state.Collected}_{state.Counts[Boxes]}_{state.Counts[Page] + 1}_"
        + $"{string.Join('_', Enumerable.Range(0, s_pages.Length - 1).Select(page => state.Notes.GetValueOrDefault(NameOf(page))))}_{LeastBet}";

    static string NameOf(int page) => $"page {page + 1}";

    /// <returns>What the spin says of it, and the coins of its game, which is played with the average stake of its roses.</returns>
    public static (string Play, long Coins) Collect(MachineState state, int roses, long stake, Random random)
    {
        Progress all = state.Bars.Of(nameof(RoseBoxes));
        int page = (int)state.Counts[Page], added = state.Bet >= LeastBet ? Math.Min(Full - state.Collected, roses) : 0;
        all.Add(added, stake);
        int collected = state.Collected + added;
        state.Collected = collected % Full;
        state.Counts[Boxes] += collected / Full;
        string play = $"152:{collected}_{state.Counts[Boxes]}_{page + 1}";
        if (state.Counts[Boxes] < s_pages[page])
            return (play, 0);

        (string[] game, long coins) = Draw(page, all.Average(stake), random);
        all.Clear();
        state.Notes[NameOf(page)] = string.Join('|', game);
        (state.Counts[Boxes], state.Counts[Page]) = (0, (page + 1) % s_pages.Length);
        for (int later = (int)state.Counts[Page]; later < s_pages.Length; later++)
            state.Notes.Remove(NameOf(later));
        return ($"{play}_{string.Join('_', game)}", coins);
    }

    /// <returns>Boxes, picks, win and multiplier, as they are told; and that win.</returns>
    static (string[] Game, long Coins) Draw(int page, long stake, Random random)
    {
        int jackpot = -Math.Min(page + 1, s_jackpots[random.Next(s_jackpots.Length)]);
        (int Kind, long Value)[] boxes = Enumerable.Range(0, s_pages[page])
            .Select(box => box switch
            {
                0 => (JackpotBox, jackpot),
                1 => (PicksBox, MorePicks),
                2 => (TimesBox, 1),
                _ => (CoinBox, random.Next(1, 3 + page) * stake),
            }).Shuffled(random);
        int picks = Picks + (boxes[..Picks].Any(box => box.Kind == PicksBox) ? MorePicks : 0);
        long coins = boxes[..picks].Sum(box => box.Kind switch { CoinBox => box.Value, JackpotBox => PrizeGame.Stakes(jackpot) * stake, _ => 0 });
        int times = 1 + boxes[..picks].Count(box => box.Kind == TimesBox);
        return ([string.Join(',', boxes.Select((box, place) => $"{place}~{box.Kind}~{box.Value}")), string.Join(',', Enumerable.Range(0, picks)),
            $"{coins * times}", $"{times}"], coins * times);
    }
}
