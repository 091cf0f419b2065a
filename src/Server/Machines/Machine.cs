using System.Globalization;
using System.Xml.Linq;
using Server.Players;

namespace Server.Machines;

/// <summary>A machine as its file describes it. What the file doesn't say is taken from the machine it is based on.</summary>
public sealed class Machine
{
    readonly XElement m_file;
    readonly Machine? m_basedOn;
    readonly int[]? m_best;

    /// <param name="settings">What the game knows of the machine; null when that is borrowed, too.</param>
    public Machine(string name, XElement file, Machine? basedOn, PayLines payLines, XElement? settings = null)
    {
        (m_file, m_basedOn) = (file, basedOn);
        Name = name;
        Id = int.Parse(Own("id") ?? throw new InvalidDataException($"{name} has no id"), CultureInfo.InvariantCulture);
        Level = int.Parse(Own("level") ?? "1", CultureInfo.InvariantCulture);
        Tabs = Numbers(Own("tabs") ?? "0");
        Lines = payLines.Take(Panel, Int("lines", 25));
        Reels = ReadReels("reels");
        FreeReels = Section("free-reels") is null ? Reels.Replace(Symbols.Bonus, Symbols.Wild) : ReadReels("free-reels");
        Pays = (Section("pays")?.Elements("pay") ?? []).ToDictionary(pay => (int)pay.Attribute("symbol")!, pay => Numbers(pay.Attribute("times")));
        m_best = Pays.Values.MaxBy(times => times[^1]);
        FreeSpins = new(Section("free-spins"));
        IsConfigurable = settings?.Element("SlotFramework")?.Attribute("type") is { } framework ? framework.Value != "default"
            : basedOn is { IsConfigurable: true };
        LineTimes = (int?)settings?.Element("SlotFramework")?.Attribute("line") ?? basedOn?.LineTimes ?? 1;
        Picks = (IsConfigurable ? file.Element("picks") : Section("picks")) is { } picks ? new PickRules(picks) : null;
        Feature = Text("feature") is { } feature ? Features.FeatureList.Create(feature) : null;
        Bars = Own("bars") is { } bars ? new(this, bars) : null;
        Rounds = [.. (Section("rounds")?.Elements("round") ?? []).Select(round => new Round(round))];
    }

    public int Id { get; }

    /// <summary>Its folder's name, which its package has, too.</summary>
    public string Name { get; }

    /// <summary>What the player reads.</summary>
    public string Title => Own("title") ?? string.Concat(Name.Select(letter => char.IsUpper(letter) ? $" {letter}" : $"{letter}")).Trim();

    /// <summary>Reel layout, as the game numbers them.</summary>
    public int Panel => Int("panel", 0);

    public int Level { get; }

    /// <summary>What the player needs beside his level: "facebook", or "vip" and the level.</summary>
    public Condition Asks => Own("asks") switch { null => Condition.Level, "facebook" => Condition.Facebook, _ => Condition.Vip };

    public int VipLevel => Asks == Condition.Vip ? int.Parse(Own("asks")!.Split(' ')[1], CultureInfo.InvariantCulture) : 0;

    /// <summary>The bets on a line that this machine offers; empty for those of the player's level.</summary>
    public IReadOnlyList<int> Bets => Numbers(Own("bets") ?? "");

    /// <summary>The machine names one bet, a high one, and the game doesn't let the player change it.</summary>
    public bool HasFixedBet => Badge == 4;

    /// <summary>Elsewhere the player goes on with the bet that he had before.</summary>
    public bool HasOwnBets => Bets.Count > 0 || HasFixedBet;

    public bool Takes(long bet, int level) => bet % LineTimes == 0 && IsOffered(bet / LineTimes, level);

    /// <summary>Some ways into a machine leave the player with the general bets.</summary>
    bool IsOffered(long bet, int level) =>
        bet <= Levels.Bets(level).Last() && (Bets.Any(own => own == bet) || Levels.Bets(level).Contains(bet));

    /// <summary>The level at which a player may enter: some VIP levels come before others.</summary>
    public int OpensAt(Account account) => Math.Max(1, Level - Vip.HeadStartOf(account));

    public bool IsOpenTo(Account account) => account.Level >= OpensAt(account) && Welcomes(account);

    /// <summary>Whatever it asks for beside a level is there.</summary>
    public bool Welcomes(Account account) => Asks switch
    {
        Condition.Facebook => account.HasFacebook(),
        Condition.Vip => Vip.LevelOf(account) >= VipLevel,
        _ => true,
    };

    /// <summary>Gives an account what the machine asks for beside a level: for those who try it out.</summary>
    public void Admit(Account account)
    {
        if (Asks == Condition.Facebook && !account.HasFacebook())
            account.Facebook = "tester";
        account.VipPoints = Math.Max(account.VipPoints, Vip.Levels[VipLevel].Points);
    }

    /// <summary>Size of its picture in the lobby, when it isn't a small one: "tall" or "large".</summary>
    public string? Tile => Own("tile");

    /// <summary>The sign on its picture in the lobby: 1 featured, 2 new, 4 for high bets, 7 super.</summary>
    public int Badge => int.Parse(Own("badge") ?? "0", CultureInfo.InvariantCulture);

    /// <summary>Places in the lobby: 0 main, 1 tournaments, 2 jackpots, 3 high bets, 4 quest, 5 trip.</summary>
    public int[] Tabs { get; }

    /// <summary>The cells of each pay line.</summary>
    public IReadOnlyList<PayLine> Lines { get; }

    public Reels Reels { get; }
    public Reels FreeReels { get; }

    public Reels ReelsFor(bool isFreeSpin) => isFreeSpin ? FreeReels : Reels;

    /// <summary>For each symbol what 1, 2, 3... of it on a line pay, in bets on the line.</summary>
    public IReadOnlyDictionary<int, int[]> Pays { get; }

    public FreeSpinRules FreeSpins { get; }
    public PickRules? Picks { get; }

    /// <summary>These symbols begin the pick game.</summary>
    public bool HasPicks(ReadOnlySpan<int> cells) => Picks != null && cells.Count(Symbols.Bonus) >= PickRules.Needed;

    /// <summary>
    /// Once in so many spins, on average, free spins or a pick game come beside those that the reels bring by themselves, 0 for never; and how
    /// many stakes such a game pays.
    /// </summary>
    public (int Every, int Worth) AddedGames => Numbers(Own("adds-games") ?? "0 20") is [var every, var worth] ? (every, worth) : default;

    /// <summary>The game multiplies the bet that the player chooses by this, and sends the product.</summary>
    public int LineTimes { get; }

    /// <summary>It runs on the game's configurable framework.</summary>
    public bool IsConfigurable { get; }

    /// <summary>What it has beside lines, free spins and picks.</summary>
    public Features.Feature? Feature { get; }

    /// <summary>What the bars around the reels of a classic machine do.</summary>
    internal Bars.BarSet? Bars { get; }

    /// <summary>Its book: rounds that are written down rather than drawn from the reels.</summary>
    public IReadOnlyList<Round> Rounds { get; }

    /// <summary>What can be asked for by name instead of symbols.</summary>
    public IEnumerable<string> Names =>
        [.. Rounds.Select(round => round.Name), .. Bars?.Tricks.Select(trick => trick.Name) ?? [], .. Feature?.Asks ?? [],
            .. Text("feature") is { } feature ? [feature] : (string[])[], .. Jackpots.NamesOf(this)];

    /// <summary>What so many of a symbol from the left pay, in bets on the line. A WILD without pays of its own is worth the best symbol.</summary>
    public int Pay(int symbol, int count) =>
        count > 0 && (Pays.GetValueOrDefault(symbol) ?? (symbol == Symbols.Wild ? m_best : null)) is { } list ? list[Math.Min(count, list.Length) - 1] : 0;

    /// <summary>An attribute of the file or of the machine it is based on.</summary>
    public string? Text(string name) => Own(name) ?? m_basedOn?.Text(name);

    public int Int(string name, int otherwise) =>
        Text(name) is { } text ? int.Parse(text, CultureInfo.InvariantCulture) : otherwise;

    string? Own(string name) => m_file.Attribute(name)?.Value;

    XElement? Section(string name) => m_file.Element(name) ?? m_basedOn?.Section(name);

    Reels ReadReels(string name) => new([.. Section(name)!.Elements("reel").Select(reel => Numbers(reel.Value))], Reels.Heights(Panel));

    internal static int[] Numbers(XAttribute? attribute) => Numbers(attribute?.Value ?? "");

    internal static int[] Numbers(string list) =>
        [.. list.Split([' ', ',', '\n', '\r', '\t'], StringSplitOptions.RemoveEmptyEntries).Select(number => int.Parse(number, CultureInfo.InvariantCulture))];
}
