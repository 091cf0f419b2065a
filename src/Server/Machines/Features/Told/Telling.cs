using System.Collections;
using System.Globalization;
using System.Xml.Linq;

namespace Server.Machines.Features.Told;

/// <summary>One spin in the hands of a <see cref="Teller"/>: the reels have been drawn, and it changes and adds what its feature brings.</summary>
public sealed class Telling
{
    /// <summary>Asks for scatters.</summary>
    public const string Free = "free";

    const string Respin = "respin";

    readonly string asked;
    readonly int[] drawn;
    readonly Dictionary<int, (int Symbol, int Factor)> counted = [];
    readonly List<string> plays = [];
    readonly List<Action<XElement>> words = [];
    long shown;

    /// <param name="asked">What the player wants to see; empty leaves all to chance.</param>
    public Telling(Machine machine, MachineState state, bool isFreeSpin, string asked, Random random)
    {
        (Machine, State, IsFreeSpin, Random, this.asked) = (machine, state, isFreeSpin, random, asked);
        (IsRespin, state.Round) = (state.Round != "", "");
        Starts = machine.Reels.Starts;
        do
            Cells = (isFreeSpin ? machine.FreeReels : machine.Reels).Draw(random);
        while ((IsRespin || asked != "") && WinsFreeSpins);
        if (asked == Free && !IsRespin)
            foreach (int reel in Enumerable.Range(0, 3).Where(reel => Reel(reel).All(cell => Cells[cell] != Symbols.Scatter)))
                Cells[Starts[reel] + 1] = Symbols.Scatter;
        drawn = [.. Cells];
    }

    public Machine Machine { get; }
    public MachineState State { get; }
    public Random Random { get; }
    public bool IsFreeSpin { get; }
    public bool IsRespin { get; }

    /// <summary>It is only played to be counted, and nobody reads what it says.</summary>
    public bool IsRehearsal { get; init; }

    public bool IsPaid => !IsFreeSpin && !IsRespin;
    public long Stake => State.Bet * Machine.Lines.Count;

    /// <summary>What the reels show.</summary>
    public int[] Cells { get; }

    /// <summary>The first cell of each reel, then the number of all cells.</summary>
    public int[] Starts { get; }

    /// <summary>Coins that are part of the spin's win.</summary>
    public long Coins { get; set; }

    /// <summary>What its wins are multiplied by.</summary>
    public int Times { get; set; } = 1;

    /// <summary>Free spins that the feature gives.</summary>
    public int FreeSpins { get; set; }

    public bool HasJackpot { get; private set; }
    public bool WinsFreeSpins => ScatterSpins > 0;
    public bool IsLastFreeSpin => IsFreeSpin && State.FreeLeft == 1 && !WinsFreeSpins && FreeSpins == 0;

    /// <summary>0 in the first free spin.</summary>
    public int FreeSpinsPlayed => State.FreeAll - State.FreeLeft;

    internal int ScatterSpins => Machine.FreeSpins.Spins(Cells.AsSpan().Count(Symbols.Scatter));

    public bool IsAsked(string name) => asked == name;

    /// <summary>Something comes when it is asked for, and else once in so many spins; never together with scatters that win.</summary>
    public bool Comes(string name, int every) => IsAsked(name) || asked == "" && Random.Next(every) == 0 && !WinsFreeSpins;

    /// <summary>One of some values; the more often one is named, the likelier it is.</summary>
    public T OneOf<T>(params ReadOnlySpan<T> values) => values[Random.Next(values.Length)];

    /// <summary>The place of one of some weights.</summary>
    public int Weigh(params int[] weights)
    {
        int left = Random.Next(weights.Sum());
        return Array.FindIndex(weights, weight => (left -= weight) < 0);
    }

    /// <summary>Some cells that nothing special lies on, in their order.</summary>
    public int[] Pick(int count, IEnumerable<int>? among = null)
    {
        int[] cells = [.. (among ?? Enumerable.Range(0, Cells.Length)).Where(cell => Cells[cell] < Symbols.Wild && !counted.ContainsKey(cell))];
        Random.Shuffle(cells);
        return [.. cells.Take(count).Order()];
    }

    public int[] Reel(int reel) => [.. Enumerable.Range(Starts[reel], Starts[reel + 1] - Starts[reel])];
    public int ReelOf(int cell) => Array.FindLastIndex(Starts, start => start <= cell);

    public void Put(IEnumerable<int> cells, int symbol)
    {
        foreach (int cell in cells)
            Cells[cell] = symbol;
    }

    /// <summary>Whatever these cells show, on the lines they are wild, or another symbol.</summary>
    public void Count(IEnumerable<int> cells, int factor = 1, int symbol = Symbols.Wild)
    {
        foreach (int cell in cells)
            counted[cell] = (symbol, factor);
    }

    /// <summary>A symbol on each of some reels, which light up as a win.</summary>
    public void Scatter(int symbol, params int[] reels)
    {
        int[] cells = [.. reels.Select(reel => Pick(1, Reel(reel)).DefaultIfEmpty(Starts[reel]).First())];
        Put(cells, symbol);
        Say("special", $"0,{symbol},{string.Join('_', cells)}");
    }

    /// <summary>The next spin is a respin, and costs nothing.</summary>
    public void GoOn() => State.Round = Respin;

    /// <summary>Coins beside the win, which a show of their own pays; in free spins they join their total.</summary>
    public void Show(long coins, bool isJackpot = false)
    {
        (shown, HasJackpot) = (shown + coins, HasJackpot || isJackpot);
        if (IsFreeSpin)
            State.FreeWin += coins;
    }

    /// <summary>Speaks to a play type.</summary>
    public void Play(int type, params object?[] sections)
    {
        if (!IsRehearsal)
            plays.Add(Entry(type, sections));
    }

    public void Say(string name, object? value) => Amend(result => result.SetAttributeValue(name, value is null ? null : Text(value)));
    public void Amend(Action<XElement> change) => words.Add(change);

    /// <summary>Play data: sections are joined by "_", lists by ",".</summary>
    public static string Entry(int type, params object?[] sections) => $"{type}:{string.Join('_', sections.Select(Text))}";

    public static string Text(object? value) =>
        value is IEnumerable list and not string
            ? string.Join(',', list.Cast<object>().Select(Text))
            : Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";

    /// <summary>For a machine that shows more cells than it has lines on: all of them, and where those of <see cref="Cells"/> lie.</summary>
    public void Widen(int[] slots, Func<int, int> slotOf) => Amend(result =>
    {
        for (int cell = 0; cell < Cells.Length; cell++)
            slots[slotOf(cell)] = Cells[cell];
        int reels = Starts.Length - 1;
        result.SetAttributeValue("icons", Text(slots));
        result.SetAttributeValue("special", !WinsFreeSpins ? ""
            : $"0,{Symbols.Scatter},{string.Join('_', Enumerable.Range(0, slots.Length).Where(slot => slots[slot] == Symbols.Scatter))}");
        Anticipation.Tell(result, slots, [.. Enumerable.Range(0, reels + 1).Select(reel => reel * slots.Length / reels)]);
    });

    public RoundSpin ToSpin() => new(new("spin")) { Icons = Cells, Counted = counted, Times = Times, Added = (Coins, FreeSpins) };

    /// <summary>Writes into the result; returns the coins beside its win.</summary>
    public long Finish(XElement result)
    {
        if (plays.Count > 0)
            result.SetAttributeValue("play", string.Join(';', plays));
        words.ForEach(word => word(result));
        if (!IsFreeSpin && State.FreeLeft > 0)
            State.FreeWin += shown;         // the spin that wins them is paid with them
        return shown;
    }

    /// <summary>The coins that the feature has added to what the reels had drawn, or all of them.</summary>
    internal long Gain(bool isAllItsOwn) =>
        shown + (isAllItsOwn ? Win(ToSpin())
            : counted.Count == 0 && Times == 1 && Cells.AsSpan().SequenceEqual(drawn) ? Coins
            : Win(ToSpin()) - Win(new(new("spin")) { Icons = drawn }));

    long Win(RoundSpin spin) => new Deal(Machine, State.Bet, IsFreeSpin ? Machine.FreeSpins.Times : 0, spin, Random).Win;
}
