using System.Xml.Linq;

namespace Server.Machines.Features.Games;

/// <summary>
/// A feature that the symbols on the reels begin. All its spins are drawn at once, written like those of the book, and told one by one,
/// so that a player who leaves finds the same game when he is back.
/// </summary>
abstract class DrawnGame : Feature
{
    /// <summary>What the four jackpots hold apart from their multiples of the stake.</summary>
    protected const string Pots = "0,0,0,0";

    protected const int Samples = 1000;

    /// <summary>These symbols begin it.</summary>
    protected abstract bool Begins(int[] cells);

    /// <summary>The spin that begins it, and those that follow for nothing.</summary>
    protected abstract IEnumerable<XElement> Draw(int[] cells, MachineState state, Random random);

    protected virtual XElement Plain(int[] cells, MachineState state, Random random) => Spin(cells);

    /// <summary>A free spin, which the state hasn't counted yet.</summary>
    protected virtual XElement Free(int[] cells, MachineState state, Random random) => Spin(cells);

    public override RoundSpin Plan(Machine machine, MachineState state, bool isFreeSpin, bool asked, Random random)
    {
        if (state.Drawn.Count == 0)
        {
            int[] cells;
            do
                cells = (isFreeSpin ? machine.FreeReels : machine.Reels).Draw(random);
            while (asked && !isFreeSpin && !Begins(cells));

            IEnumerable<XElement> spins = isFreeSpin ? [Free(cells, state, random)]
                : Begins(cells) ? Draw(cells, state, random)
                : [Plain(cells, state, random)];
            state.Drawn.AddRange(spins.Select(spin => spin.ToString()));
        }
        var next = new RoundSpin(XElement.Parse(state.Drawn[0]));
        state.Drawn.RemoveAt(0);
        state.Saved = next.Saves(state.Bet * machine.Lines.Count) ?? "";
        return next;
    }

    /// <summary>Measured on games drawn for that purpose: what they pay more than their symbols would alone.</summary>
    public override double Return(Machine machine)
    {
        (Random random, MachineState state) = (new(1), new() { Bet = 1 });
        (double more, int spins) = (0, 0);
        for (int games = 0; games < Samples; spins++)
            if (machine.Reels.Draw(random) is var cells && Begins(cells))
            {
                more += Draw([.. cells], state, random).Sum(spin => Worth(machine, spin) + new RoundSpin(spin).Prize) - Worth(machine, Spin(cells));
                games++;
            }
        return more / spins;
    }

    /// <summary>What a run of free spins pays, in stakes, and how much of that its symbols would pay alone.</summary>
    protected (double Whole, double Plain) MeasureRun(Machine machine, int spins, MachineState state, int runs = Samples)
    {
        var random = new Random(1);
        (double whole, double plain) = (0, 0);
        (state.Bet, state.FreeAll) = (1, spins);
        for (int run = 0; run < runs; run++)
            for (state.FreeLeft = spins; state.FreeLeft > 0; state.FreeLeft--)
            {
                int[] cells = machine.FreeReels.Draw(random);
                plain += Worth(machine, Spin(cells));
                whole += Worth(machine, Free(cells, state, random));
            }
        return (whole * machine.FreeSpins.Times / runs, plain * machine.FreeSpins.Times / runs);
    }

    /// <summary>What the feature adds to the return of the free spins that scatters win.</summary>
    protected double MoreByFreeSpins(Machine machine)
    {
        int spins = machine.FreeSpins.Spins(3);
        (double whole, double plain) = MeasureRun(machine, spins, new());
        return (whole - plain) / spins * Odds.FreeSpinsForEach(machine);
    }

    protected static double Worth(Machine machine, XElement spin) => Odds.Worth(machine, new(spin));

    protected static XElement Spin(int[] cells, string? play = null, params (string Name, object? Value)[] more) =>
        Xml.Element("spin", [("icons", List(cells)), ("play", play), .. more]);

    protected static string List<T>(IEnumerable<T> items) => string.Join(',', items);

    /// <summary>Stands for the coins of so many stakes.</summary>
    protected static string Coins(int stakes) => $"{{{stakes}}}";

    protected static int[] Find(int[] cells, int symbol) => [.. Enumerable.Range(0, cells.Length).Where(cell => cells[cell] == symbol)];

    /// <summary>All cells of the reels that some cells lie on.</summary>
    protected static int[] WholeReels(IEnumerable<int> cells, int rows) =>
        [.. cells.Select(cell => cell - cell % rows).Distinct().SelectMany(first => Enumerable.Range(first, rows))];

    protected static int[] SomeOf(int cells, int count, Random random) => [.. Enumerable.Range(0, cells).Shuffled(random).Take(count)];

    /// <summary>So that the spin wins no free spins beside its feature.</summary>
    protected static int[] WithoutScatters(int[] cells) => [.. cells.Select(icon => icon == Symbols.Scatter ? 9 : icon)];

    protected static T Weighted<T>((T Value, int Weight)[] choices, Random random)
    {
        int luck = random.Next(choices.Sum(choice => choice.Weight));
        return choices.First(choice => (luck -= choice.Weight) < 0).Value;
    }
}
