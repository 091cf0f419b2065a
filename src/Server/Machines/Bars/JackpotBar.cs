using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>A bar with jackpots of its own, which are worth so many stakes at every bet.</summary>
/// <param name="type">The number of its play data.</param>
/// <param name="hasMini">There are four jackpots, not three.</param>
abstract class JackpotBar(int type, bool hasMini) : Bar
{
    readonly int[] m_stakes = hasMini ? [5, 15, 50, 250] : [10, 30, 150];

    /// <summary>The part of each jackpot that doesn't grow with the stake: none.</summary>
    string Amounts => List(m_stakes.Select(_ => 0));

    protected int PlayType => type;

    protected bool HasMini => hasMini;

    protected int Greatest => m_stakes.Length - 1;

    public override string? Describe(Machine machine, MachineState state, XElement entry) => $"{type}:{Amounts}_{List(m_stakes)}";

    public override void Prepare(Draft spin) => Tell(spin);

    /// <summary>Its play data: the jackpots, then these parts.</summary>
    protected void Tell(Draft spin, params object[] parts) => spin.Tell(type, string.Join('_', [Amounts, .. parts]));

    /// <summary>A jackpot by chance, counted from the smallest; each is five times as rare as the one before.</summary>
    protected int DrawTier(Draft spin)
    {
        int tier = 0;
        while (tier < Greatest && spin.OnceIn(5))
            tier++;
        return tier;
    }

    /// <summary>The cells win coins without a line: the game cheers them all the same.</summary>
    const int CoinWin = 82;

    protected int Stakes(int tier) => m_stakes[tier];

    /// <summary>Adds a jackpot to the spin's prize, and answers that.</summary>
    protected long Award(Draft spin, int tier)
    {
        spin.HasJackpot = true;
        return spin.Prize += m_stakes[tier] * spin.Stake;
    }

    /// <summary>Prizes on cells, as cell~0~value: coins, which count for the win, and perhaps a jackpot in the last.</summary>
    /// <param name="stakes">What one may hold.</param>
    protected string FillCells(Draft spin, int[] cells, bool hasJackpot, params int[] stakes)
    {
        spin.Tell(CoinWin, cells);
        return List(cells.Select(cell =>
        {
            if (hasJackpot && cell == cells[^1])
            {
                int tier = DrawTier(spin);
                Award(spin, tier);
                return $"{cell}~0~{-tier - 1}";
            }
            int held = spin.OneOf(stakes);
            spin.Coins += held * spin.Stake;
            return $"{cell}~0~{held * spin.Stake}";
        }));
    }
}
