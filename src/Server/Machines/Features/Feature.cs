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

    public static Feature? Create(string? name) => name switch
    {
        null => null,
        "chests" => new Chests(hasDiamonds: false),
        "diamonds" => new Chests(hasDiamonds: true),
        "spin-wheel" => new SpinWheel(),
        "twin-respins" => new Games.TwinRespins(),
        "lightning-respins" => new Games.LightningRespins(),
        "royal-respins" => new Games.RoyalRespins(),
        "block-respins" => new Games.BlockRespins(),
        "power-coins" => new Games.PowerCoins(),
        "doubled-coins" => new Games.DoubledCoins(),
        "spreading-wilds" => new Games.SpreadingWilds(),
        "chilies" => new Games.Chilies(),
        "money-bag" => new Games.MoneyBag(),
        "claws" => new Games.Claws(),
        "rose-wheel" => new Games.RoseGarden(),
        "tower-respins" => new Games.TowerRespins(),
        "counters" => new Counters(),
        "marks" => new Marks(),
        "pots" => new Pots(),
        "dots" => new Dots(),
        "wheel" => new SideWheel(),
        "surprise" => new Surprise(),
        "copies" => new Copies(),
        "sticky-wilds" => new Sticky(Symbols.Wild, "isLock"),
        "sticky-best" => new Sticky(1, "iconLock"),
        "circles" => new Circles(),
        "walkers" => new Walkers(),
        "fish" => new Fish(147),
        "multiplying-fish" => new MultiplyingFish(),
        _ => Told.Teller.Find(name) ?? throw new InvalidDataException($"There is no feature {name}"),
    };

    /// <summary>What it pays back of all stakes.</summary>
    public abstract double Return(Machine machine);

    /// <summary>What the lobby says of it, as play data.</summary>
    public virtual string? Describe(MachineState state, long stake) => null;

    /// <summary>What the lobby says of the bar with counters.</summary>
    public virtual string? DescribeBar(MachineState state, long stake) => null;

    /// <summary>Decides the symbols of a spin; null leaves them to the reels.</summary>
    /// <param name="asked">The player has asked for the feature.</param>
    public virtual RoundSpin? Plan(Machine machine, bool isFreeSpin, bool asked, Random random) => null;

    /// <summary>The same for one that depends on what was collected.</summary>
    public virtual RoundSpin? Plan(Machine machine, MachineState state, bool isFreeSpin, bool asked, Random random) =>
        Plan(machine, isFreeSpin, asked, random);

    /// <summary>A spin has won free spins.</summary>
    /// <param name="isFirst">They begin a round.</param>
    public virtual void OnFreeSpins(XElement result, MachineState state, int spins, bool isFirst, Random random) { }

    /// <summary>Plays a spin that costs its stake, and tells of it.</summary>
    /// <returns>Coins won.</returns>
    public virtual long Play(XElement result, MachineState state, int[] cells, long stake, bool asked, Random random) => 0;

    protected static void Tell(XElement result, string play) =>
        result.SetAttributeValue("play", result.Attribute("play") is { } other ? $"{other.Value};{play}" : play);

    /// <summary>Which of the jackpots a spin wins, counted from 0; -1 for none.</summary>
    protected static int Draw(Jackpot[] jackpots, bool asked, Random random)
    {
        int won = Array.FindIndex(jackpots, jackpot => random.NextDouble() < jackpot.Chance);
        return won < 0 && asked ? random.Next(jackpots.Length) : won;
    }

    /// <summary>Some cells of the grid, each once.</summary>
    protected static int[] PickCells(int count, int[] cells, Random random)
    {
        int[] places = [.. Enumerable.Range(0, cells.Length)];
        random.Shuffle(places);
        return [.. places.Take(count).Order()];
    }
}
