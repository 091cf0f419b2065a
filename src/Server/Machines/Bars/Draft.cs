using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>A spin in the making: the bars change its symbols, add to its win and say what they have done.</summary>
sealed class Draft(Machine machine, MachineState state, DateTime now, Random random)
{
    readonly Dictionary<int, string> m_plays = [];
    readonly XElement m_said = new("spin");

    public Machine Machine => machine;
    public MachineState State => state;
    public DateTime Now => now;
    public Random Random => random;

    public bool IsFreeSpin { get; } = state.FreeLeft > 0;
    public long Stake => state.Bet * machine.Lines.Count;
    public int Rows => machine.Reels.Starts[1];

    public int[] Cells { get; set; } = [];

    /// <summary>Cells that the game turns wild when they have stopped.</summary>
    public List<int> Wilds { get; } = [];

    /// <summary>What the wins on lines are multiplied by.</summary>
    public int Times { get; set; } = 1;

    /// <summary>Stakes that are added to the spin's win.</summary>
    public double Extra { get; set; }

    /// <summary>Coins that a show of their own pays, beside the win.</summary>
    public long Prize { get; set; }

    public int FreeSpins { get; set; }

    public bool HasPickGame { get; set; }

    /// <summary>The bet on the line of those free spins or that game, when it isn't the one of this spin.</summary>
    public long? NextBet { get; set; }

    Reels Reels => IsFreeSpin ? machine.FreeReels : machine.Reels;

    /// <summary>The symbols themselves start neither free spins nor a pick game.</summary>
    public bool IsPlain => !WinsFreeSpins && Count(Symbols.Bonus) < 3;

    public bool WinsFreeSpins => machine.FreeSpins.Spins(Count(Symbols.Scatter)) > 0;

    /// <summary>What it wins as it stands, in stakes.</summary>
    public double Win => Odds.Worth(machine, ToSpin());

    public void Draw() => Cells = Reels.Draw(random);

    /// <summary>Draws until the spin is plain, and as wanted.</summary>
    public void DrawPlain(Func<bool>? isWanted = null)
    {
        while (!IsPlain || isWanted?.Invoke() == false)
            Draw();
    }

    /// <summary>A win that is small enough to be multiplied.</summary>
    public void DrawSmallWin() => DrawPlain(() => Win is > 0.3 and < 1.5);

    public int Count(int symbol) => Cells.Count(icon => icon == symbol);

    public int[] Find(params int[] symbols) => [.. Enumerable.Range(0, Cells.Length).Where(cell => symbols.Contains(Cells[cell]))];

    public int[] Reel(int reel) => [.. Enumerable.Range(reel * Rows, Rows)];

    /// <summary>Some cells that show nothing special, in their order.</summary>
    public int[] PickCells(int count, int firstReel = 0) =>
        Pick(count, Enumerable.Range(0, Cells.Length).Skip(firstReel * Rows).Where(cell => Cells[cell] is < Symbols.Wild or Symbols.LastLetter));

    /// <returns>The cells.</returns>
    public int[] Put(int symbol, IEnumerable<int> cells)
    {
        int[] places = [.. cells];
        foreach (int cell in places)
            Cells[cell] = symbol;
        return places;
    }

    /// <summary>Puts so many of a symbol anywhere.</summary>
    public int[] Strew(int symbol, int least, int most) => Put(symbol, PickCells(random.Next(least, most + 1)));

    /// <summary>Some of these, each once, the smallest first.</summary>
    public int[] Pick(int count, IEnumerable<int> choices)
    {
        int[] all = [.. choices];
        random.Shuffle(all);
        return [.. all.Take(count).Order()];
    }

    public T OneOf<T>(params T[] choices) => choices[random.Next(choices.Length)];

    public bool OnceIn(double times) => times > 0 && random.NextDouble() * times < 1;

    /// <summary>Play data of a type, in place of what was said of it before.</summary>
    public void Tell(int type, string content) => m_plays[type] = content;

    public void Say(string attribute, object value) => m_said.SetAttributeValue(attribute, value);

    /// <summary>Three of a symbol land and are shown as a special win, which leads on to a game.</summary>
    public void Celebrate(int symbol) => Say("special", $"0,{symbol},{string.Join('_', Strew(symbol, 3, 3))}");

    /// <summary>The next spin belongs to this trick.</summary>
    public void GoOn(string trick, bool isFree) => (state.Bars.Running, state.Bars.IsRespin) = (trick, isFree);

    public RoundSpin ToSpin()
    {
        var spin = new XElement(m_said);
        spin.SetAttributeValue("icons", string.Join(',', Cells));
        spin.SetAttributeValue("wilds", string.Join(',', Wilds));
        spin.SetAttributeValue("pays", Extra);
        spin.SetAttributeValue("spins", FreeSpins > 0 ? FreeSpins : null);
        spin.SetAttributeValue("freebet", Times > 1 ? Times : null);
        spin.SetAttributeValue("play", m_plays.Count > 0 ? string.Join(';', m_plays.Select(play => $"{play.Key}:{play.Value}")) : null);
        return new(spin);
    }

    /// <summary>Leaves to the player's state what comes after the spin.</summary>
    /// <returns>The prize.</returns>
    public long Settle()
    {
        state.HasPickGame |= HasPickGame;
        state.Bet = NextBet ?? state.Bet;
        return Prize;
    }
}
