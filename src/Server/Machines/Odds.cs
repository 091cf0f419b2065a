namespace Server.Machines;

/// <summary>What a machine gives back on average, reckoned from its strips and tables.</summary>
public sealed class Odds
{
    public Odds(Machine machine)
    {
        Lines = LineReturn(machine, machine.Reels);
        Scatters = Expect(machine.Reels, machine.FreeSpins.Pays);
        double inFreeSpin = LineReturn(machine, machine.FreeReels) + Expect(machine.FreeReels, machine.FreeSpins.Pays);
        Bars.BarOdds? bars = machine.Bars is null ? null : new(machine, machine.Bars);
        inFreeSpin = machine.Bars is { ChangesFreeSpins: true } ? bars!.OfFreeSpin() : inFreeSpin;
        double times = machine.FreeSpins.Choices is [var (spins, multiplier), ..]
            ? spins * multiplier / (double)machine.FreeSpins.Spins(3) : machine.FreeSpins.Times;
        FreeSpins = machine.Feature is Features.OwnFreeSpins ? 0 : FreeSpinsForEach(machine) * inFreeSpin * times;
        Picks = machine.Picks is null ? 0 : machine.Reels.Chances(Symbols.Bonus).Skip(3).Sum() * machine.Picks.Return;
        Jackpots = Machines.Jackpots.Has(machine) ? Machines.Jackpots.Return : 0;
        Feature = (machine.Feature?.Return(machine) ?? 0)
            + (bars?.OfTricks(Lines, inFreeSpin * times / (1 - Expect(machine.FreeReels, machine.FreeSpins.Spins))) ?? 0);
        Rounds = machine.Rounds.Where(round => round.Every > 0)
            .Sum(round => round.Spins.Sum(spin => spin.IsTwist ? Gain(machine, spin) : Worth(machine, spin)) / round.Every);
    }

    // Shares of what is staked
    public double Lines { get; }
    public double Scatters { get; }
    public double FreeSpins { get; }
    public double Picks { get; }
    public double Rounds { get; }
    public double Jackpots { get; }
    public double Feature { get; }
    public double Return => Lines + Scatters + FreeSpins + Picks + Rounds + Jackpots + Feature;

    /// <summary>In stakes: what it pays, and the lines of the symbols that it shows.</summary>
    public static double Worth(Machine machine, RoundSpin spin) =>
        spin.Icons is null ? spin.Pays : new Deal(machine, 1, 0, spin, Random.Shared).Win / (double)machine.Lines.Count;

    /// <summary>What a twist pays more than the plain spin whose place it takes, by trial.</summary>
    double Gain(Machine machine, RoundSpin twist)
    {
        var random = new Random(1);
        return Enumerable.Range(0, 1500).Average(_ => new Deal(machine, 1, 0, twist.Draw(machine, random), random).Stakes)
            - (Lines + Scatters + FreeSpins + Picks);
    }

    /// <summary>Free spins for each paid one, with those that they win themselves.</summary>
    public static double FreeSpinsForEach(Machine machine) =>
        Expect(machine.Reels, machine.FreeSpins.Spins) / (1 - Expect(machine.FreeReels, machine.FreeSpins.Spins));

    static double Expect(Reels reels, Func<int, int> value) =>
        reels.Chances(Symbols.Scatter).Select((chance, count) => chance * value(count)).Sum();

    /// <summary>Every line sees the same strips, so one stands for all.</summary>
    static double LineReturn(Machine machine, Reels reels)
    {
        var line = new int[reels.Strips.Count];
        var shares = reels.Strips.Select(strip => strip.GroupBy(icon => icon).Select(icon => (icon.Key, Share: icon.Count() / (double)strip.Length)).ToArray())
            .ToArray();
        return Sum(0, 1);

        double Sum(int reel, double chance)
        {
            if (reel == line.Length)
                return chance * Deal.Judge(machine.Pays, line).Pays;
            double sum = 0;
            foreach ((int icon, double share) in shares[reel])
            {
                line[reel] = icon;
                sum += Sum(reel + 1, chance * share);
            }
            return sum;
        }
    }
}
