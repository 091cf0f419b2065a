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

    /// <summary>Whether these symbols begin the game.</summary>
    protected abstract bool Begins(int[] cells);

    /// <summary>A game that the strips alone don't bring may change a paid spin first.</summary>
    protected virtual void Arrange(Machine machine, int[] cells, string asked, Random random) { }

    /// <summary>The spin that begins it, and those that follow for nothing.</summary>
    protected abstract IEnumerable<XElement> Draw(int[] cells, MachineState state, Random random);

    protected virtual XElement Plain(int[] cells, MachineState state, Random random) => Spin(cells);

    /// <summary>A free spin, which the state hasn't counted yet.</summary>
    protected virtual XElement Free(int[] cells, MachineState state, Random random) => Spin(cells);

    /// <summary>Whether the player waits for the wilds that come with such a spin, so that they have to win.</summary>
    protected virtual bool IsAwaited(bool isFreeSpin) => false;

    public override RoundSpin Plan(Machine machine, MachineState state, bool isFreeSpin, string asked, Random random)
    {
        if (state.Drawn.Count == 0)
        {
            int[] cells;
            do
            {
                cells = machine.ReelsFor(isFreeSpin).Draw(random);
                if (!isFreeSpin)
                    Arrange(machine, cells, asked, random);
            }
            while (asked != "" && !isFreeSpin && !Begins(cells));

            IEnumerable<XElement> spins = isFreeSpin ? [Free(cells, state, random)]
                : Begins(cells) ? Draw(cells, state, random)
                : [Plain(cells, state, random)];
            state.Drawn.AddRange(spins.Select(spin => spin.ToString()));
        }
        var next = new RoundSpin(XElement.Parse(state.Drawn[0]));
        state.Drawn.RemoveAt(0);
        if (next.Wilds.Length > 0 && IsAwaited(isFreeSpin))
        {
            var draft = new Draft(machine, state, "", default, random) { Cells = next.Icons! };       // it changes them there
            draft.LetWin(draft.TurnWild(next.Wilds), Draft.MostOfSmallWin);
        }
        state.Saved = next.Saves(state.Bet * machine.Lines.Count) ?? "";
        return next;
    }

    protected static XElement Spin(int[] cells, string? play = null, params (string Name, object? Value)[] more) =>
        Xml.Element("spin", [("icons", List(cells)), ("play", play), .. more]);

    protected static string List<T>(IEnumerable<T> items) => string.Join(',', items);

    /// <summary>The word that stands for the coins of so many stakes in a written spin.</summary>
    protected static string Coins(int stakes) => $"{{{stakes}}}";

    protected static int[] Find(int[] cells, int symbol) => [.. Enumerable.Range(0, cells.Length).Where(cell => cells[cell] == symbol)];

    /// <summary>All cells of the reels that some cells lie on.</summary>
    protected static int[] WholeReels(IEnumerable<int> cells, int rows) =>
        [.. cells.Select(cell => cell - cell % rows).Distinct().SelectMany(first => Enumerable.Range(first, rows))];

    protected static int[] SomeOf(int cells, int count, Random random) => [.. Enumerable.Range(0, cells).Shuffled(random).Take(count)];

    /// <summary>Takes the scatters out, so that the spin wins no free spins beside its feature.</summary>
    protected static int[] WithoutScatters(int[] cells) => [.. cells.Select(icon => icon == Symbols.Scatter ? 9 : icon)];
}
