namespace Server.Machines.Features.Told;

/// <summary>
/// The sea god strikes a chest, and now and then wilds fall out of it, some with a factor. A scatter may multiply the free
/// spins that it wins, or carry a jackpot.
/// </summary>
sealed class SeaGod : Teller
{
    const int God = 15;
    static readonly int[] s_jackpots = [8, 20, 80, 400];

    public override string[] Asks => [Draft.Free, "together", "strike"];

    public override string Describe(MachineState state, long stake) => Draft.Entry(174, Four, s_jackpots);

    protected override void Tell(Draft spin)
    {
        if (!spin.IsFreeSpin)
            LabelScatter(spin);

        bool together = spin.Comes("together", 260);
        if (together || spin.Comes("sea-god", spin.IsFreeSpin ? 10 : 57))
            Strike(spin, together ? spin.Random.Next(5, 8) : spin.Random.Next(2, 5), together);
        else if (spin.Comes("strike", 14))
            Strike(spin, 0, false);
    }

    static void Strike(Draft spin, int count, bool together)
    {
        int[] gods = spin.PickCells(1 + spin.Weigh(4, 1));
        spin.Put(God, gods);
        Dictionary<int, long> wilds = spin.PickCells(count).ToDictionary(cell => cell, _ => spin.OneOf(1L, 1, 1, 1, 2, 2, 3));
        foreach ((int cell, long factor) in wilds)
            spin.TurnWild([cell], (int)factor);
        if (count > 0)
            spin.LetWin([.. wilds.Keys]);
        spin.Tell(173, gods, wilds.Count, together ? 1 : 0, Pairs(wilds, '-'));
    }

    static void LabelScatter(Draft spin)
    {
        int cell = Array.IndexOf(spin.Cells, Symbols.Scatter);
        bool isAsked = spin.IsAsked(Draft.Free);
        if (cell < 0 || !isAsked && spin.Random.Next(3) > 0)
            return;
        int tier = isAsked || spin.Random.Next(3) == 0 ? spin.Weigh(60, 25, 6, 1) : -1,
            factor = tier < 0 || isAsked ? spin.OneOf(2, 2, 3) : spin.OneOf(1, 1, 2);
        long jackpot = tier >= 0 && spin.WinsFreeSpins ? s_jackpots[tier] * factor * spin.Stake : 0;
        spin.FreeSpins = (factor - 1) * spin.Machine.FreeSpins.SpinsOf(spin.Cells);
        spin.Show(jackpot, jackpot > 0);
        spin.Tell(174, Four, $"{cell}~{factor}" + (tier < 0 ? "" : $"~{-1 - tier}"), !spin.WinsFreeSpins ? "" : jackpot > 0 ? $"{factor}-{jackpot}" : factor);
    }
}
