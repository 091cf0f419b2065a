namespace Server.Machines.Features.Told;

/// <summary>
/// A feature that has a word in every spin, free spins and its own respins too, and plays them from what the player has collected.
/// </summary>
public abstract class Teller : Feature
{
    /// <summary>Jackpots are multiples of the stake; nothing else is in them.</summary>
    protected const string Three = "0,0,0", Four = "0,0,0,0";

    const int Sample = 80_000;

    public static Teller? Find(string name) => name switch
    {
        "drums" => new Drums(),
        "totems" => new Totems(),
        "frames" => new Frames(),
        "roses" => new Roses(),
        "bingo" => new Bingo(),
        "boxes" => new Boxes(),
        "waves" => new Waves(),
        "lanterns" => new Lanterns(),
        "owls" => new Owls(),
        "mega-wheel" => new MegaWheel(),
        "money-wheel" => new MoneyWheel(),
        "reward-reel" => new RewardReel(),
        "pigs" => new Pigs(),
        "sea-god" => new SeaGod(),
        _ => null,
    };

    /// <summary>What can be asked for beside the feature's own name.</summary>
    public virtual string[] Asks => [Telling.Free];

    public Telling Tell(Machine machine, MachineState state, bool isFreeSpin, string asked, Random random)
    {
        var spin = new Telling(machine, state, isFreeSpin, asked, random);
        Tell(spin);
        return spin;
    }

    protected abstract void Tell(Telling spin);

    public override double Return(Machine machine) => Return(machine, Sample);

    /// <summary>Its states are too many to reckon: it is played, always with the same luck, and only what it adds to the reels is counted.</summary>
    public double Return(Machine machine, int stakes)
    {
        var (state, random) = (new MachineState { Bet = 100 }, new Random(1));
        long gain = 0;
        for (int paid = 0, gifts = 0; paid < stakes || state.IsNextFree;)
        {
            bool isFreeSpin = state.FreeLeft > 0, isGift = isFreeSpin && gifts > 0;
            paid += state.IsNextFree ? 0 : 1;
            var spin = new Telling(machine, state, isFreeSpin, "", random) { IsRehearsal = true };
            Tell(spin);
            gain += spin.Gain(isGift || spin.IsRespin);
            int won = spin.ScatterSpins + spin.FreeSpins;
            gifts += isGift ? won - 1 : spin.FreeSpins;
            (state.FreeLeft, state.FreeAll) = isFreeSpin ? (state.FreeLeft - 1 + won, state.FreeAll + won) : (won, won);
        }
        return (double)gain / (stakes * state.Bet * machine.Lines.Count);
    }

    /// <summary>Cells with their values, as the play types read them.</summary>
    protected static IEnumerable<string> Pairs(IEnumerable<KeyValuePair<int, long>> sheet, char between = '~') =>
        sheet.OrderBy(cell => cell.Key).Select(cell => $"{cell.Key}{between}{cell.Value}");

    /// <summary>What is collected belongs to one bet: true, once, when the spin has another.</summary>
    protected static bool HasNewBet(Telling spin)
    {
        bool isNew = spin.State.Counts[0] != spin.State.Bet;
        spin.State.Counts[0] = spin.State.Bet;
        return isNew;
    }
}
