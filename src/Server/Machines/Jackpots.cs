using System.Xml.Linq;
using Server.Players;

namespace Server.Machines;

/// <summary>Three progressive jackpots that many machines share.</summary>
sealed class Jackpots(GameServer server)
{
    const int Pool = 1, Told = 10;

    /// <summary>Coins to begin with, coins a minute, the share of all stakes that it pays back, and the bet on a line that it takes.</summary>
    static readonly (long Seed, long Growth, double Share, long Bet)[] s_tiers =
        [(20_000, 500, 0.006, 0), (200_000, 2000, 0.002, 50), (5_000_000, 15_000, 0.002, 200)];

    /// <summary>By which they can be asked for.</summary>
    public static string[] Names { get; } = ["mini-jackpot", "minor-jackpot", "major-jackpot"];

    /// <summary>What the jackpots add to a machine's return.</summary>
    public static double Return => s_tiers.Sum(tier => tier.Share);

    public static bool Has(Machine machine) => machine.Tabs.Contains(2);

    /// <summary>The chance grows with the stake and falls with the prize, so that every bet has the same return.</summary>
    /// <param name="asked">The name of a jackpot that has to be won, else anything.</param>
    /// <returns>The coins won, 0 for none.</returns>
    public long Play(XElement result, Machine machine, Player player, long stake, string asked)
    {
        if (!Has(machine))
            return 0;
        long[] values = GetValues(machine);
        int won = Array.IndexOf(Names, asked);
        if (won < 0)
            won = Enumerable.Range(0, values.Length)
                .Where(tier => stake >= s_tiers[tier].Bet * machine.Lines.Count)
                .FirstOrDefault(tier => server.Random.NextDouble() < s_tiers[tier].Share * stake / values[tier], -1);
        string play = $"28:{string.Join(',', values)}";
        if (won >= 0)
        {
            play += $"_{won + 1}_{values[won]};900:{string.Join(',', Features.Covers.Hide(won + 1, 4, 12, server.Random))}";
            TakeWin(won, machine.Id, player.Account.Name is "" ? "A lucky guest" : player.Account.Name, values[won]);
        }
        string? other = result.Attribute("play")?.Value;
        result.SetAttributeValue("play", other is null ? play : $"{other};{play}");
        return won >= 0 ? values[won] : 0;
    }

    /// <summary>The machine's part of the lobby's play data.</summary>
    public string Describe(Machine machine) => $"28:{Pool}_{string.Join(',', GetValues(machine))}_{string.Join(',', s_tiers.Select(tier => tier.Bet))}";

    [AddsTo(Shared.Lobby)]
    void ShowInLobby(Request request) => request.Root.Add(new XElement("pools", Tell()));

    [Answers("getJackpot")]
    void Show(Request request) => request.Root.Add(Tell());

    IEnumerable<XElement> Tell()
    {
        if (server.Desk<Catalogue>().Machines.FirstOrDefault(Has) is not { } machine)
            yield break;
        yield return Xml.Element("pool", ("id", Pool), ("value", string.Join(',', GetValues(machine))));
        foreach (JackpotNews news in server.House.Get<JackpotHall>().News)
            yield return Xml.Element("notice", ("id", news.Id), ("type", 1), ("sid", news.Machine), ("name", news.Name), ("bonus", news.Prize));
    }

    /// <summary>Nobody lets a jackpot grow for ever: at three times its seed one of the others takes it.</summary>
    long[] GetValues(Machine machine)
    {
        JackpotHall hall = server.House.Get<JackpotHall>();
        while (hall.Jackpots.Count < s_tiers.Length)
            hall.Jackpots.Add(new() { Since = server.Now });
        var values = new long[s_tiers.Length];
        for (int tier = 0; tier < values.Length; tier++)
        {
            (long seed, long growth, _, _) = s_tiers[tier];
            long grown = (long)((server.Now - hall.Jackpots[tier].Since).TotalMinutes * growth);
            if (grown > 2 * seed)
            {
                Person winner = server.Desk<People>().All.MaxBy(person => person.Luck($"jackpot {tier}-{hall.Jackpots[tier].Wins}"))!;
                TakeWin(tier, machine.Id, winner.Name, 3 * seed);
                grown = 0;
            }
            values[tier] = seed + grown;
        }
        return values;
    }

    void TakeWin(int tier, int machine, string name, long prize)
    {
        JackpotHall hall = server.House.Get<JackpotHall>();
        Jackpot jackpot = hall.Jackpots[tier];
        jackpot.Since = server.Now;
        hall.News.Add(new($"{tier}-{++jackpot.Wins}", machine, name, prize));
        if (hall.News.Count > Told)
            hall.News.RemoveAt(0);
    }
}
