using System.Xml.Linq;
using Server.Players;

namespace Server.Machines;

/// <summary>Three progressive jackpots at each machine that plays for them.</summary>
sealed class Jackpots(GameServer server)
{
    const int Told = 10;

    /// <summary>
    /// Coins to begin with, or so many stakes where that is more; coins a minute; the share of all stakes that it pays back; and the bet on a
    /// line that it takes.
    /// </summary>
    static readonly (long Seed, int Stakes, long Growth, double Share, long Bet)[] s_tiers =
        [(20_000, 15, 500, 0.010, 1), (200_000, 60, 2000, 0.004, 50), (5_000_000, 500, 15_000, 0.002, 200)];

    /// <summary>By which they can be asked for.</summary>
    public static string[] Names { get; } = ["mini-jackpot", "minor-jackpot", "major-jackpot"];

    public static bool Has(Machine machine) => machine.Tabs.Contains(2);

    /// <summary>The chance grows with the stake and falls with the prize, so that every bet has the same return.</summary>
    /// <param name="asked">The name of a jackpot that has to be won, else anything.</param>
    /// <returns>The coins won, 0 for none.</returns>
    public long Play(XElement result, Machine machine, Player player, long stake, string asked)
    {
        if (!Has(machine))
            return 0;
        long[] values = GetValues(machine, stake);
        int won = Array.IndexOf(Names, asked);
        if (won < 0)
            won = Enumerable.Range(0, values.Length)
                .Where(tier => stake >= s_tiers[tier].Bet * machine.Lines.Count)
                .FirstOrDefault(tier => server.Random.NextDouble() < s_tiers[tier].Share * stake / values[tier], -1);
        string play = $"28:{string.Join(',', values)}";
        if (won >= 0)
        {
            play += $"_{won + 1}_{values[won]};900:{string.Join(',', Features.Covers.Hide(won + 1, 4, 12, server.Random))}";
            TakeWin(won, machine, player.Account.Name is "" ? "A lucky guest" : player.Account.Name, values[won]);
        }
        string? other = result.Attribute("play")?.Value;
        result.SetAttributeValue("play", other is null ? play : $"{other};{play}");
        return won >= 0 ? values[won] : 0;
    }

    /// <summary>The machine's part of the lobby's play data.</summary>
    public string Describe(Machine machine, long stake) =>
        $"28:{machine.Id}_{string.Join(',', GetValues(machine, stake))}_{string.Join(',', s_tiers.Select(tier => tier.Bet))}";

    [AddsTo(Shared.Lobby)]
    void ShowInLobby(Request request) => request.Root.Add(new XElement("pools", Tell(request.Player)));

    [Answers("getJackpot")]
    void Show(Request request) => request.Root.Add(Tell(request.Player));

    IEnumerable<XElement> Tell(Player player)
    {
        foreach (Machine machine in server.Desk<Catalogue>().Machines.Where(Has))
            yield return Xml.Element("pool", ("id", machine.Id), ("value", string.Join(',', GetValues(machine, Catalogue.StakeOf(player, machine)))));
        foreach (JackpotNews news in server.House.Get<JackpotHall>().News)
            yield return Xml.Element("notice", ("id", news.Id), ("type", 1), ("sid", news.Machine), ("name", news.Name), ("bonus", news.Prize));
    }

    /// <summary>
    /// What they hold for who plays at a stake: a jackpot is worth winning at every bet. Nobody lets one grow for ever: at three times its
    /// seed one of the others takes it.
    /// </summary>
    long[] GetValues(Machine machine, long stake)
    {
        List<Jackpot> jackpots = GetJackpots(machine);
        var values = new long[s_tiers.Length];
        for (int tier = 0; tier < values.Length; tier++)
        {
            (long seed, long growth) = GetSize(machine, tier);
            long grown = (long)((server.Now - jackpots[tier].Since).TotalMinutes * growth);
            if (grown > 2 * seed)
            {
                Person winner = server.Desk<People>().All.MaxBy(person => person.Luck($"jackpot {machine.Id}-{tier}-{jackpots[tier].Wins}"))!;
                TakeWin(tier, machine, winner.Name, 3 * seed);
                grown = 0;
            }
            values[tier] = (long)(Math.Max(seed, s_tiers[tier].Stakes * stake) * (1 + (double)grown / seed));
        }
        return values;
    }

    /// <summary>No two machines begin with the same jackpots, nor do theirs grow alike.</summary>
    static (long Seed, long Growth) GetSize(Machine machine, int tier)
    {
        (long seed, _, long growth, _, _) = s_tiers[tier];
        long size = 10 + machine.Id * 7 % 13;
        return (seed * size / 16, growth * size / 16);
    }

    List<Jackpot> GetJackpots(Machine machine)
    {
        Dictionary<int, List<Jackpot>> pools = server.House.Get<JackpotHall>().Pools;
        if (!pools.TryGetValue(machine.Id, out List<Jackpot>? jackpots))
            pools[machine.Id] = jackpots = [];
        while (jackpots.Count < s_tiers.Length)
        {
            (long seed, long growth) = GetSize(machine, jackpots.Count);
            double played = (machine.Id * 5 + jackpots.Count * 3) % 11 / 11d;       // as if the house had been open for a while
            jackpots.Add(new() { Since = server.Now.AddMinutes(-played * 2 * seed / growth) });
        }
        return jackpots;
    }

    void TakeWin(int tier, Machine machine, string name, long prize)
    {
        Jackpot jackpot = GetJackpots(machine)[tier];
        jackpot.Since = server.Now;
        List<JackpotNews> news = server.House.Get<JackpotHall>().News;
        news.Add(new($"{machine.Id}-{tier}-{++jackpot.Wins}", machine.Id, name, prize));
        if (news.Count > Told)
            news.RemoveAt(0);
    }
}
