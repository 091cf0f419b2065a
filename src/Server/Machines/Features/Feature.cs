using System.Xml.Linq;

namespace Server.Machines.Features;

/// <summary>
/// What a machine has of its own beside lines, free spins and picks: it collects, or waits for luck, and pays a jackpot now and then. All
/// jackpots grow with the stake, so every bet has the same return.
/// </summary>
public abstract class Feature
{
    /// <summary>A jackpot in stakes, and the share of all stakes that goes into it.</summary>
    protected readonly record struct Jackpot(int Stakes, double Share)
    {
        public double Chance => Share / Stakes;
    }

    /// <summary>What can be asked for beside the feature's own name.</summary>
    public virtual string[] Asks => [];

    /// <summary>What the lobby says of it, as play data.</summary>
    public virtual string? Describe(MachineState state, long stake) => null;

    /// <summary>Decides the symbols of a spin; null leaves them to the reels.</summary>
    /// <param name="asked">What the player wants to see of it, empty for nothing: the feature's own name, or one of <see cref="Asks"/>.</param>
    public virtual RoundSpin? Plan(Machine machine, bool isFreeSpin, string asked, Random random) => null;

    /// <summary>Like the other <c>Plan</c>, for a feature that depends on what the player has collected.</summary>
    public virtual RoundSpin? Plan(Machine machine, MachineState state, bool isFreeSpin, string asked, Random random) =>
        Plan(machine, isFreeSpin, asked, random);

    /// <summary>A spin has won free spins.</summary>
    /// <param name="isFirst">They begin a round.</param>
    public virtual void OnFreeSpins(XElement result, Machine machine, MachineState state, int spins, bool isFirst, Random random) { }

    /// <summary>Free spins are played, too, as if they had cost the stake that has won them.</summary>
    public virtual bool PlaysFreeSpins => false;

    /// <summary>Plays a spin that costs its stake, and tells of it.</summary>
    /// <returns>Coins won.</returns>
    public virtual long Play(XElement result, MachineState state, int[] cells, long stake, string asked, Random random) => 0;

    protected static void Tell(XElement result, string play) =>
        result.SetAttributeValue("play", result.Attribute("play") is { } other ? $"{other.Value};{play}" : play);

    /// <summary>In place of a jackpot that the bet is too low for the best one that it is enough for. They are told as -1, -2... from the lowest up.</summary>
    /// <param name="unlockBets">The bets on a line that open them.</param>
    protected static int Unlocked(int prize, MachineState state, int[] unlockBets)
    {
        while (prize < 0 && state.Bet < unlockBets[-prize - 1])
            prize++;
        return prize;
    }

    /// <summary>Which of the jackpots a spin wins, counted from 0; -1 for none.</summary>
    protected static int Draw(Jackpot[] jackpots, bool asked, Random random)
    {
        int won = Array.FindIndex(jackpots, jackpot => random.NextDouble() < jackpot.Chance);
        return won < 0 && asked ? random.Next(jackpots.Length) : won;
    }
}
