namespace Server.Machines.Features.Told;

/// <summary>
/// A blue drum throws wilds, and in free spins it is collected for the Grand. A red one opens the reels to more rows for a respin: every
/// three of them have all the lines, and one reel is full of wilds that multiply.
/// </summary>
sealed class Drums : Teller
{
    const int Plain = 10, Blue = 18, Red = 19, FirstFactor = 30, Rows = 12, Block = 3, Grand = 250, GrandBet = 20;
    static readonly int[] s_factors = [2, 3, 5];

    /// <summary>Blue drums in all for each step to the Grand.</summary>
    static readonly int[] s_steps = [1, 3, 5, 7];

    public override string[] Asks => [Draft.Free, "wilds", "grand"];

    public override string Describe(MachineState state, long stake) =>
        Draft.Entry(210, 0, Grand, s_steps[^1], Steps(state.FreeLeft > 0 ? state.Collected : 0))
        + (state.Round == "" ? "" : ";" + Draft.Entry(211, state.Bet, 1, state.Counts[1], state.Sheet("locks").Keys));

    static int Slot(int cell, int block = 0) => cell / Block * Rows + block * Block + cell % Block;

    protected override void Tell(Draft spin)
    {
        int[] slots = [.. Enumerable.Range(0, 5 * Rows).Select(_ => spin.Random.Next(1, Symbols.Wild))];
        if (spin.IsRespin)
            Respin(spin, slots);
        else if (spin.IsPaid && spin.Comes("drums", 170))
            Open(spin);
        else
            ThrowWilds(spin);
        spin.Widen(slots, cell => Slot(cell));
    }

    static void Open(Draft spin)
    {
        MachineState state = spin.State;
        int blocks = 2 + spin.Weigh(6, 3, 1), reel = spin.Random.Next(1, 4);
        spin.Put(Red, spin.PickCells(1, spin.Reel(2)));
        (state.Counts[1], state.Counts[2]) = (blocks * Block, reel);
        Dictionary<int, long> locks = state.Sheet("locks");
        locks.Clear();
        foreach (int cell in spin.PickCells(blocks, Enumerable.Range(0, 15).Except(spin.Reel(reel))))
            locks[Slot(cell, locks.Count)] = 1;
        spin.GoOn();
        spin.Tell(211, 1, 1, blocks * Block, locks.Keys, reel);
    }

    static void Respin(Draft spin, int[] slots)
    {
        (int rows, int reel) = ((int)spin.State.Counts[1], (int)spin.State.Counts[2]);
        Dictionary<int, long> locks = spin.State.Sheet("locks");
        Fill(spin, 0);
        for (int block = 1; block < rows / Block; block++)
        {
            var upper = new Draft(spin.Machine, new(), "drums", spin.Now, spin.Random);
            upper.DrawAny();
            Fill(upper, block);
            int first = block * spin.Machine.Lines.Count;
            foreach (LineWin win in new Deal(spin.Machine, spin.State.Bet, 0, upper.ToSpin(), spin.Random).Lines)
            {
                spin.Coins += win.Coins;
                spin.Amend(result => result.SetAttributeValue("line",
                    $"{result.Attribute("line")?.Value}|{first + win.Line},{win.Symbol},{win.Count},{win.Coins}".TrimStart('|')));
            }
        }
        spin.Tell(211, 1, 0, rows, locks.Keys, reel);

        void Fill(Draft part, int block)
        {
            for (int cell = 0; cell < part.Cells.Length; cell++)
            {
                if (part.ReelOf(cell) == reel && part.Weigh(6, 3, 1) is var kind)
                {
                    part.Put(FirstFactor + kind, [cell]);
                    part.TurnWild([cell], s_factors[kind]);
                }
                else if (locks.ContainsKey(Slot(cell, block)))
                    part.Put(Symbols.Wild, [cell]);
                else if (part.Cells[cell] == Symbols.Scatter)
                    part.Put(Plain, [cell]);
                slots[Slot(cell, block)] = part.Cells[cell];
            }
        }
    }

    static void ThrowWilds(Draft spin)
    {
        MachineState state = spin.State;
        bool throws = spin.Comes("wilds", spin.IsFreeSpin ? 3.4 : 40) || spin.IsAsked("grand");
        if (throws)
        {
            spin.Put(Blue, spin.PickCells(1));
            int[] wilds = spin.LetWin(spin.TurnWild(spin.PickCells(spin.Random.Next(2, 4))));
            spin.Tell(211, 0, -1, Block, "", "", "", wilds.Select(cell => Slot(cell)));
        }
        if (!spin.IsFreeSpin)
        {
            state.Collected = 0;
            return;
        }
        state.Collected = spin.IsAsked("grand") ? s_steps[^1] : state.Collected + (throws ? 1 : 0);
        long grand = throws && state.Collected == s_steps[^1] && state.Bet >= GrandBet ? Grand * spin.Stake : 0;
        spin.Show(grand, grand > 0);
        spin.Tell(210, 0, grand > 0 ? -4 : 0, grand, "", Steps(state.Collected));
    }

    /// <summary>Steps taken, drums that the Grand still needs, and drums so far.</summary>
    static string Steps(int drums) => $"{s_steps.Count(step => drums >= step)}_{Math.Max(0, s_steps[^1] - drums)}_{drums}";
}
