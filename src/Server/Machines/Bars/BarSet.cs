using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>The feature bars of a classic machine, as its file names them.</summary>
sealed class BarSet(Machine machine, string names)
{
    readonly Bar[] m_bars = [.. names.Split(' ').Select(Create)];

    public IEnumerable<Trick> Tricks => m_bars.SelectMany(bar => bar.Tricks);

    /// <summary>What they pay back of all stakes beside their tricks.</summary>
    public double SteadyReturn => m_bars.Sum(bar => bar.Return(machine));

    public bool ChangesFreeSpins => m_bars.Any(bar => bar.ChangesFreeSpins);

    static Bar Create(string name) => name switch
    {
        "pot" => new PotCollector(),
        "wallet" => new WalletCollector(),
        "game" => new GameCollector(),
        "ladder" => new MoveBar(isBoard: false),
        "board" => new MoveBar(isBoard: true),
        "sprites" => new SpriteRow(),
        "thunder" => new Thunder(),
        "roses" => new RoseReels(),
        "lines" => new JackpotLines(),
        "pack" => new WildChains(hasMini: true),
        "prowl" => new WildChains(hasMini: false),
        "win-lock" => new WinLock(),
        "glory" => new MultipliedWilds(),
        "cuddly" => new CuddlyWheel(),
        "blocks" => new FlyingBlocks(),
        "diamonds" => new DiamondMultipliers(),
        "jumper" => new Jumper(),
        "birds" => new TwoBirds(),
        "two-wilds" => new TwoWilds(),
        "wild-reels" => new StayingWildReels(),
        "tides" => new HeldReels(),
        "phoenix" => new Phoenix(hasIngots: false),
        "ingots" => new Phoenix(hasIngots: true),
        "wheel" => new ScatterWheel(),
        "jackpot-wheel" => new JackpotWheel(),
        "choice" => new ScatterChoice(),
        "hot" => new HotSymbol(),
        "stampede" => new Stampede(),
        "eagle" => new Eagle(),
        "boxes" => new TreasureBoxes(),
        "tasks" => new TimedTasks(hasWheel: false),
        "task-wheel" => new TimedTasks(hasWheel: true),
        "surf" => new SurfWheel(),
        "ice" => new IceWheel(),
        "mine" => new Mine(),
        "unicorn" => new UnicornWheel(),
        "guardians" => new Guardians(),
        "coins" => new LuckyCoins(),
        "treasure" => new SunkenTreasure(),
        "golden" => new GoldenJackpot(),
        "picks" => new AskedPicks(),
        _ => throw new InvalidDataException($"There is no bar {name}"),
    };

    /// <param name="asked">The name of a trick, the symbols to show, or anything else.</param>
    /// <param name="hasLuck">Tricks also come by chance.</param>
    public Draft Play(MachineState state, string asked, DateTime now, Random random, bool hasLuck = true)
    {
        var spin = new Draft(machine, state, now, random);
        bool isGiven = asked.Contains(',') && state.Bars.Running == "";
        if (isGiven)
            spin.Cells = Machine.Numbers(asked);
        else
            spin.Draw();

        Trick[] tricks = [.. Tricks.Where(trick => trick.InFreeSpins == spin.IsFreeSpin)];
        string wanted = state.Bars.Running != "" ? state.Bars.Running : asked;
        Trick? played = Array.Find(tricks, trick => trick.Name == wanted)
            ?? (hasLuck && !isGiven && spin.IsPlain ? Array.Find(tricks, trick => spin.OnceIn(trick.Every)) : null);
        spin.GoOn("", false);
        if (played != null)
            spin.DrawPlain();
        foreach (Bar bar in m_bars)
            bar.Prepare(spin);
        played?.Play(spin);
        foreach (Bar bar in m_bars)
            bar.Review(spin);
        return spin;
    }

    /// <summary>What they say when the game asks between spins.</summary>
    public string? Query(MachineState state, DateTime now) => m_bars.Select(bar => bar.Query(state, now)).FirstOrDefault(play => play != null);

    /// <summary>Their play data for the lobby.</summary>
    public string[] Describe(MachineState state, XElement entry) => [.. m_bars.Select(bar => bar.Describe(machine, state, entry)).OfType<string>()];
}
