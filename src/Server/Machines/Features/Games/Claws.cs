using System.Xml.Linq;

namespace Server.Machines.Features.Games;

/// <summary>
/// Five claws or more win a rung of a ladder and three picks among boxes, in which further claws climb higher. In free spins a reel of
/// wilds walks to the left.
/// </summary>
sealed class Claws : DrawnGame
{
    const int Claw = 10, Needed = 5, Boxes = 15, Picks = 3, Rows = 3, Reels = 5;
    const int ClawBox = 0, CoinBox = 1, PicksBox = 2;

    /// <summary>What the rungs of the ladder pay, in stakes, from the lowest up.</summary>
    static readonly int[] s_rungs = [5, 10, 20, 40, 100, 500];

    /// <summary>What each rung keeps of a stake, until it is won.</summary>
    const double Share = 0.001;

    int m_lines;

    public override RoundSpin Plan(Machine machine, MachineState state, bool isFreeSpin, string asked, Random random)
    {
        m_lines = machine.Lines.Count;
        return base.Plan(machine, state, isFreeSpin, asked, random);
    }

    public override string Describe(MachineState state, long stake) => $"141:{Pots(state)}_{List(s_rungs)}";

    static new string Pots(MachineState state) => List(state.Counts.Take(s_rungs.Length));

    string Feed(MachineState state)
    {
        for (int rung = 0; rung < s_rungs.Length; rung++)
            state.Counts[rung] += Math.Max(1, (long)(state.Bet * m_lines * Share));
        return Pots(state);
    }

    protected override bool Begins(int[] cells) => Find(cells, Claw).Length >= Needed;

    /// <summary>Claws that nearly suffice are told, too.</summary>
    protected override XElement Plain(int[] cells, MachineState state, Random random) =>
        Spin(cells, $"141:{Feed(state)}" + (Find(cells, Claw) is { Length: Needed - 1 } claws ? $"_{List(claws)}" : ""));

    protected override IEnumerable<XElement> Draw(int[] cells, MachineState state, Random random)
    {
        int[] claws = [.. Find(cells, Claw).Take(Needed + s_rungs.Length - 1)];
        int rung = claws.Length - Needed, climbers = Math.Min(3, s_rungs.Length - 1 - rung);
        (int Kind, int Stakes)[] boxes = Enumerable.Range(0, Boxes)
            .Select(box => box < climbers ? (ClawBox, 0) : box < climbers + 2 ? (PicksBox, 0) : (CoinBox, random.Next(1, 4))).Shuffled(random);

        int picks = Picks;
        for (int pick = 0; pick < picks; pick++)
            picks += boxes[pick].Kind == PicksBox ? 2 : 0;
        string pots = Feed(state);
        rung += boxes[..picks].Count(box => box.Kind == ClawBox);
        double won = s_rungs[rung] + boxes[..picks].Sum(box => box.Stakes) + (state.Counts[rung] + 0.5) / (state.Bet * m_lines);      // whole coins
        state.Counts[rung] = 0;
        string told = List(boxes.Select((box, place) => $"{place}-{box.Kind}-{Coins(box.Stakes)}"));
        return [Spin(WithoutScatters(cells), $"141:{pots}_{List(claws)}_{claws.Length}_{told}_{List(Enumerable.Range(0, picks))}", ("pays", won))];
    }

    protected override XElement Free(int[] cells, MachineState state, Random random)
    {
        int reel = Reels - 1 - (state.FreeAll - state.FreeLeft) % Reels;
        Array.Fill(cells, Symbols.Wild, reel * Rows, Rows);
        return Spin(cells, $"141:{Pots(state)}");
    }
}
