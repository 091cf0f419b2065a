using System.Xml.Linq;
using Server.Players;

namespace Server.Machines;

/// <summary>All machines, read from their files, and what the lobby is told of them.</summary>
public sealed class Catalogue
{
    const int TournamentTab = 1;

    /// <summary>A player's coins last for so many spins at a bet that he can't change.</summary>
    const int SpinsAtFixedBet = 100;

    /// <summary>The edition that presents each machine when it opens.</summary>
    const string PresentsMachines = "900";

    readonly GameServer m_server;
    readonly SortedDictionary<int, Machine> m_machines = [];

    public Catalogue(GameServer server)
    {
        m_server = server;
        if (server.Options.Content is { } content && Directory.Exists(Path.Combine(content, "machines")))
            Load(content);
    }

    public IEnumerable<Machine> Machines => m_machines.Values;

    /// <summary>What a spin can be asked for in place of symbols: what the machine has, and what comes on all of them.</summary>
    public IEnumerable<string> NamesFor(Machine machine) =>
        [.. machine.Names, .. AddedGames.TakesSmallWin(machine) ? [Draft.SmallWin] : (string[])[],
            .. WinWheels.Names, .. m_server.Desk<Commerce.Offers>().Names];

    public Machine? Find(int id) => m_machines.GetValueOrDefault(id);

    /// <summary>A machine that can't be read is logged and left out.</summary>
    void Load(string content)
    {
        var read = new Dictionary<string, Machine>();
        var payLines = new PayLines(content);
        foreach (string folder in Directory.EnumerateDirectories(Path.Combine(content, "machines")))
            try
            {
                Machine machine = Read(Path.GetFileName(folder));
                if (!m_machines.TryAdd(machine.Id, machine))
                    throw new InvalidDataException($"{m_machines[machine.Id].Name} has the same id");
            }
            catch (Exception error)
            {
                m_server.Options.Log($"Machine {Path.GetFileName(folder)}: {error.Message}");
            }

        Machine Read(string name, params string[] borrowers)
        {
            if (read.TryGetValue(name, out Machine? known))
                return known;
            borrowers = [.. borrowers, name];
            XElement file = XDocument.Load(Path.Combine(content, "machines", name, "machine.xml")).Root!;
            Machine? basedOn = file.Attribute("based-on") is { } other && !borrowers.Contains(other.Value) ? Read(other.Value, borrowers) : null;
            string settings = Path.Combine(content, "machines", name, "texts", "SlotsSet.xml");
            return read[name] = new(name, file, basedOn, payLines, File.Exists(settings) ? XDocument.Load(settings).Root : null);
        }
    }

    [Answers(Shared.Lobby)]
    void ShowMachines(Request request)
    {
        string files = $"http://{request.Host}/files/";
        request.Add("base", ("rs", files + "ms3/"), ("is", files + "icons/"));
        request.Add("maxBet", ("value", string.Join(',', Levels.Bets(request.Player.Account.Level))));
        bool isNarrow = request.Text("gameId") == PresentsMachines;      // its tiles are tall by themselves
        Machine? presented = isNarrow ? PickNews(request.Player) : null;
        for (int tab = 0; tab <= 5; tab++)
        {
            List<Machine> shown = Arrange(tab);
            if (shown.Count > 0)
                request.Add("slots", ("type", tab)).With(shown.Select((machine, place) =>
                {
                    XElement described = Describe(request.Player, machine, place);
                    if (isNarrow && machine.Tile == "tall")
                        described.SetAttributeValue("it", null);
                    if (tab == 0 && machine == presented)
                        described.SetAttributeValue("io", 2);
                    if (machine.Tabs.Contains(TournamentTab))
                        described.Add(m_server.Desk<Commerce.Tournaments>().Advertise(request.Player, machine.Id));
                    return described;
                })).With(tab == 0 ? [Announce(shown.Count, isNarrow)] : []);
        }
    }

    /// <summary>A tab's machines by level. Small tiles stand in pairs, and a higher one waits for the second of a pair, so that no hole is left.</summary>
    public List<Machine> Arrange(int tab)
    {
        List<Machine> shown = [], waiting = [];
        bool isPair = true;
        foreach (Machine machine in Machines.Where(machine => machine.Tabs.Contains(tab)).OrderBy(machine => machine.Level))
        {
            if (machine.Tile != null && !isPair)
            {
                waiting.Add(machine);
                continue;
            }
            shown.Add(machine);
            isPair = machine.Tile != null || !isPair;
            if (!isPair)
                continue;
            shown.AddRange(waiting);
            waiting.Clear();
        }
        return [.. shown, .. waiting];
    }

    /// <summary>The last tile of the hall: the next machine, which is still being built.</summary>
    static XElement Announce(int place, bool isNarrow) => Xml.Element("s",
        ("sid", 0), ("n", "ComingSoon"), ("alias", "Coming soon"), ("i", place), ("it", isNarrow ? null : 1), ("io", isNarrow ? 0 : 1), ("rq", 100),
        ("sv", 1), ("d", 0), ("f", 0), ("fn", 0), ("fb", 0), ("g", 0));

    /// <summary>The latest of the machines that have opened since the player was last told. The stage is for one; the others are just open.</summary>
    Machine? PickNews(Player player)
    {
        HashSet<int> known = player.Get<Presented>().Machines;
        IEnumerable<Machine> open = Machines.Where(machine => machine.Tabs.Contains(0) && machine.Level > 1 && machine.IsOpenTo(player.Account));
        return open.Where(machine => known.Add(machine.Id)).ToArray().MaxBy(machine => machine.Level);
    }

    public sealed class Presented
    {
        public HashSet<int> Machines = [];
    }

    /// <summary>The bets on the line that only this machine offers; empty for those of the player's level.</summary>
    static long[] OwnBets(Player player, Machine machine)
    {
        long[] bets = [.. Levels.Bets(player.Account.Level)];
        long highest = player.Account.Coins / (SpinsAtFixedBet * machine.Lines.Count);
        return machine.HasFixedBet ? [bets.LastOrDefault(bet => bet <= highest, bets[0])] : [.. machine.Bets.Where(own => own <= bets[^1])];
    }

    /// <summary>The bets to choose from on the way in, each with its level: who may enter earlier finds them earlier, too.</summary>
    static string? TiersFor(Player player, Machine machine)
    {
        int headStart = Vip.HeadStartOf(player.Account);
        return machine.Text("bet-tiers") is not { } tiers ? null
            : string.Join(',', tiers.Split(',').Select(tier => tier.Split('-')).Select(tier => $"{int.Parse(tier[0]) - headStart}-{tier[1]}"));
    }

    /// <summary>The bet on the line that a player finds on a machine: his last one there, or the usual one.</summary>
    static long BetOf(Player player, Machine machine)
    {
        MachineState state = player.Get<MachineStates>().Of(machine);
        if (state.Bet > 0 && (state.IsNextFree || !machine.HasFixedBet))
            return state.Bet / machine.LineTimes;
        long usual = Levels.UsualBet(player.Account.Level);
        return OwnBets(player, machine) is [var least, ..] own ? own.LastOrDefault(bet => bet <= usual, least) : usual;
    }

    /// <summary>What the player will play for: the bet he brings along, but a feature that waits keeps its own.</summary>
    public static long StakeOf(Player player, Machine machine)
    {
        MachineStates states = player.Get<MachineStates>();
        bool bringsBet = states.Bet > 0 && !machine.HasOwnBets && states.Of(machine) is { FreeLeft: 0, HasChoice: false };
        return (bringsBet ? states.Bet : BetOf(player, machine)) * machine.LineTimes * machine.Lines.Count;
    }

    /// <summary>A fixed bet grows with the player, but no round changes its own.</summary>
    [AddsTo(Shared.LevelUp)]
    void TellFixedBet(Request request)
    {
        if (Find(request.Int("levelId")) is { HasFixedBet: true } machine && OwnBets(request.Player, machine)[0] is var bet
            && request.Player.Get<MachineStates>().Of(machine) is { IsNextFree: false } state && bet * machine.LineTimes > state.Bet)
            request.Add("slot", ("id", machine.Id), ("bets", bet));
    }

    public XElement Describe(Player player, Machine machine, int place)
    {
        string package = machine.Name.ToLowerInvariant() + ".ab";
        long[] bets = OwnBets(player, machine);
        bool lacksOnlyThat = player.Account.Level >= machine.OpensAt(player.Account) && !machine.Welcomes(player.Account);
        Condition asks = lacksOnlyThat ? machine.Asks : Condition.Level;     // nobody shall buy VIP points and then hear of a level
        XElement entry = Xml.Element("s",
            ("sid", machine.Id),
            ("n", machine.Name),
            ("alias", machine.Title.Replace(" ", "") == machine.Name ? null : machine.Title),
            ("i", place),
            ("it", machine.Tile switch { "tall" => 1, "large" => 2, _ => (int?)null }),
            ("res", package),
            ("rs", GetSize(package)),
            ("si", machine.Name + ".png"),
            ("sv", 1),

            // who may play
            ("io", machine.IsOpenTo(player.Account) || HasWon(player, machine) ? 1 : 0),
            ("rq", (int)asks),
            ("a", asks == Condition.Vip ? machine.VipLevel : machine.OpensAt(player.Account)),
            ("in", machine.Badge),

            // how it is played
            ("r", machine.Lines.Count),
            ("mb", machine.HasFixedBet ? bets[0] : 0),
            ("ic", string.Join(',', machine.Reels.Symbols)),
            ("ice", string.Join('_', machine.Reels.Strips.Select(strip => string.Join(',', machine.Reels.Symbols.Except(strip))))),
            ("ne", ""),
            ("fe", machine.Picks is null ? "" : Symbols.Bonus),
            ("st", machine.Text("styles") ?? ""),
            ("sh", machine.Text("movies") ?? "0,0,0,0"),
            ("gt", machine.Picks?.Type),
            ("btc", TiersFor(player, machine)),
            ("bets", bets.Length > 0 ? string.Join(',', bets) : null),
            ("bj", machine.Text("jackpot-bets")),
            ("jt", machine.Text("jackpot-tag")),
            ("plays", m_server.Options.OffersTests && machine.Names.Any() ? string.Join('|', machine.Names.Select(name => $"0_{name}_{name}")) : null));
        DescribeState(entry, player, machine);
        return entry;
    }

    /// <summary>Something waits there, though the day on which the machine was open may be over.</summary>
    static bool HasWon(Player player, Machine machine) => player.Get<MachineStates>().Of(machine) is { IsNextFree: true } or { HasPickGame: true };

    /// <summary>
    /// What waits on a machine, and how its bars stand. The game reads it in the lobby, and whenever it comes back to a machine
    /// from another scene.
    /// </summary>
    void DescribeState(XElement entry, Player player, Machine machine)
    {
        MachineState state = player.Get<MachineStates>().Of(machine);
        long bet = BetOf(player, machine);
        entry.Set(
            ("sid", machine.Id),
            ("d", bet),
            ("f", state.FreeLeft),
            ("fn", state.FreeLeft > 0 ? state.FreeAll : 0),
            ("fb", state.FreeLeft > 0 || state.HasChoice ? state.FreeWin : 0),
            ("sf", state.HasChoice ? machine.FreeSpins.Offer : null),
            ("g", state.HasPickGame ? 1 : 0));
        entry.SetAttributeValue("pl",
            string.Join(';', [.. GetPlayData(machine, state, bet * machine.LineTimes * machine.Lines.Count), .. machine.Bars?.Describe(state, entry) ?? []]));
    }

    [AddsTo(Shared.Spin, Shared.PickGame, "selfree", "selectSpin", "getJackpot")]
    void TellState(Request request)
    {
        if (Find(request.Int("sid")) is { } machine)
            DescribeState(request.Add("machine"), request.Player, machine);
    }

    /// <summary>Another window of the player's has played what this one asks for, which then begins anew with what is left.</summary>
    /// <param name="code">What the game makes a message of; 0 when it has words of its own.</param>
    public RefusedException RefusePlayed(Request request, int code = 20003)
    {
        RefusedException refusal = request.Refuse(code);
        TellState(request);
        refusal.Beside.Add(request.Element("machine"));
        return refusal;
    }

    IEnumerable<string> GetPlayData(Machine machine, MachineState state, long stake)
    {
        if (machine.Text("upright") == "yes")
            yield return "162:1";
        if (Jackpots.Has(machine))
            yield return m_server.Desk<Jackpots>().Describe(machine);
        if (state.HasChoice && FreeSpinRules.Describe(state.Mystery) is { } mystery)
            yield return mystery;
        if (machine.Feature?.Describe(state, stake) is { } feature)
            yield return feature;
        string saved = state.Saved != "" ? state.Saved : machine.Text("keeps") ?? "";
        if (saved != "")
            yield return saved;
    }

    long GetSize(string package)
    {
        var file = new FileInfo(Path.Combine(m_server.Options.Packages ?? "", "ms3", package));
        return file.Exists ? file.Length : 0;
    }
}
