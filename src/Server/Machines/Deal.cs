using System.Collections.ObjectModel;

namespace Server.Machines;

/// <summary>The outcome of one spin: its symbols, and what they win on the pay lines and beside them.</summary>
public sealed class Deal
{
    readonly Machine m_machine;
    readonly IReadOnlyDictionary<int, (int Symbol, int Factor)> m_counted;

    /// <param name="bet">Coins on each line.</param>
    /// <param name="times">What the wins of a free spin are multiplied by; 0 in paid spins.</param>
    /// <param name="told">What the book says of this spin.</param>
    /// <param name="boost">What promotions and boosters multiply the lines by.</param>
    public Deal(Machine machine, long bet, int times, RoundSpin? told, Random random, int boost = 1)
    {
        m_machine = machine;
        long stake = bet * machine.Lines.Count;
        bool isFreeSpin = times > 0;
        times = Math.Max(1, times) * (told?.Times ?? 1);
        Cells = told?.Icons ?? Draw(machine.ReelsFor(isFreeSpin), isPlain: told != null, random);
        int[] judged = [.. Cells];
        foreach (int cell in told?.Wilds ?? [])
            judged[cell] = told!.Becomes;
        m_counted = told?.Counted ?? ReadOnlyDictionary<int, (int, int)>.Empty;
        foreach ((int cell, (int symbol, _)) in m_counted)
            judged[cell] = symbol;
        Lines = told is { HasLines: false } ? [] : [.. machine.Lines.Select(line => Pay(line, judged, bet * times * boost, told)).OfType<LineWin>()];

        int counting = machine.FreeSpins.ScatterAmong(Cells);
        int[] scatters = Find(counting);
        long pay = machine.FreeSpins.Pays(scatters.Length) * stake * times;
        FreeSpins = told?.FreeSpins ?? machine.FreeSpins.DrawSpins(scatters.Length, random);
        Scatter = pay > 0 || FreeSpins > 0 && scatters.Length > 0 ? new(counting, scatters, pay) : null;
        FreeSpins += told?.Added.FreeSpins ?? 0;
        HasPickGame = !isFreeSpin && machine.HasPicks(Cells);
        Win = Lines.Sum(line => line.Coins) + pay + (long)((told?.Pays ?? 0) * stake) + (told?.Added.Coins ?? 0);
        Prize = (long)((told?.Prize ?? 0) * stake);
    }

    /// <summary>The symbols, reel by reel, each from the bottom up.</summary>
    public int[] Cells { get; }

    public IReadOnlyList<LineWin> Lines { get; }
    public ScatterWin? Scatter { get; }

    /// <summary>Free spins won with it.</summary>
    public int FreeSpins { get; }

    public bool HasPickGame { get; }

    /// <summary>All coins that it pays.</summary>
    public long Win { get; }

    /// <summary>Coins that are paid beside the win.</summary>
    public long Prize { get; }

    public int[] Find(int symbol) => [.. Enumerable.Range(0, Cells.Length).Where(cell => Cells[cell] == symbol)];

    /// <summary>Whether a winning line goes through one of these cells.</summary>
    public bool WinsThrough(int[] cells) =>
        Lines.Any(win => m_machine.Lines.Single(line => line.Id == win.Line).Cells.Take(win.Count).Intersect(cells).Any());

    /// <summary>A spin with a feature of the book starts no other feature.</summary>
    int[] Draw(Reels reels, bool isPlain, Random random)
    {
        int[] cells;
        do
            cells = reels.Draw(random);
        while (isPlain && (m_machine.FreeSpins.SpinsOf(cells) > 0 || m_machine.HasPicks(cells)));
        return cells;
    }

    LineWin? Pay(PayLine line, int[] cells, long bet, RoundSpin? told)
    {
        Span<int> icons = stackalloc int[line.Cells.Length];
        for (int reel = 0; reel < icons.Length; reel++)
            icons[reel] = cells[line.Cells[reel]];
        (int symbol, int count, int pays) = Judge(icons);
        if (pays == 0)
            return null;
        return new(line.Id, symbol, count, pays * bet * line.Cells.Take(count).Max(cell => Factor(cell, told)));
    }

    /// <summary>Of those on a line the highest counts.</summary>
    int Factor(int cell, RoundSpin? told) => m_counted.TryGetValue(cell, out var own) ? own.Factor : told?.TimesAt(cell) ?? 1;

    /// <summary>Equal symbols from the left; wilds join any of them, or pay by themselves if that is more.</summary>
    (int Symbol, int Count, int Pays) Judge(ReadOnlySpan<int> line)
    {
        int symbol = Symbols.Wild, count = 0, wilds = 0;
        foreach (int icon in line)
        {
            if (symbol == Symbols.Wild && icon != Symbols.Wild && Symbols.IsOnLines(icon))
                (symbol, wilds) = (icon, count);
            else if (icon != symbol && icon != Symbols.Wild)
                break;
            count++;
        }
        if (symbol == Symbols.Wild)
            wilds = count;
        int together = m_machine.Pay(symbol, count), alone = m_machine.Pay(Symbols.Wild, wilds);
        return alone > together ? (Symbols.Wild, wilds, alone) : (symbol, count, together);
    }
}
