using Server;
using Server.Machines;
using Server.Players;

namespace Odds;

/// <summary>One hour of a player who comes back after a day, spins without a pause and takes every gift that there is.</summary>
public sealed class Hour
{
    const int Spins = 900, SecondsOfASpin = 4, SpinsToTheGifts = 75;

    static readonly string[] s_claims = ["getCocktailBonus", "getInstantReward", "dailyMegaSpin", "getMallFreeCoins", "getTargetBonus", "amazingCardRefresh"];

    readonly GameServer m_server;
    readonly Player m_player = new("1", []);
    readonly Machine m_machine;
    readonly Random m_random;
    DateTime m_now;

    /// <param name="day">Events take turns by the day.</param>
    public Hour(string content, int level, bool isHighest, int day)
    {
        m_now = new DateTime(2026, 1, 5, 12, 0, 0, DateTimeKind.Utc).AddDays(day);
        m_random = new(day);
        m_server = new(new() { Content = content, Random = new(day), Clock = () => m_now });
        m_machine = m_server.Desk<Catalogue>().Machines.First(machine => machine.Tabs.Contains(0));
        Account account = m_player.Account;
        (account.Level, account.Experience, account.Coins) = (level, Levels.Reached(level), long.MaxValue / 2);
        account.Created = m_now.Date.AddDays(-6 * 7 - day % 6);
        Ask("getSlotDynamicInfo");
        MachineStates states = m_player.Get<MachineStates>();
        for (int spin = 0; spin < Spins; spin++)
        {
            long bet = isHighest ? Levels.Bets(account.Level).Last() : Levels.UsualBet(account.Level);
            Spin(bet);
            while (states.Of(m_machine).IsNextFree)
                Spin(bet);
            if (states.Of(m_machine).HasPickGame)
                Ask("speacial");
            if (spin % SpinsToTheGifts == 0)
                Collect();
        }
        Collect();
        Gifts = m_player.Get<Earnings>().Coins;
    }

    public long Staked { get; private set; }

    /// <summary>What wasn't won on the reels, by its source.</summary>
    public IReadOnlyDictionary<string, long> Gifts { get; }

    /// <summary>How often something that is no win holds up automatic spins.</summary>
    public int Stops { get; private set; }

    void Spin(long bet)
    {
        bool isFree = m_player.Get<MachineStates>().Of(m_machine).IsNextFree;
        Request spin = Ask("spin", ("line", m_machine.Lines.Count), ("bet", bet), ("auto", !isFree));
        m_now = m_now.AddSeconds(SecondsOfASpin);
        Staked += spin.Spin!.Bet;
        bool isLevel = spin.Root.Element("result")!.Attribute("isLvlUp") != null;
        if (isLevel)
            Ask("getSlotLvlUp");
        bool hasTokens = spin.Root.Elements().Any(part => part.Name.LocalName.EndsWith("rogress") && (string?)part.Attribute("progress") == "100");
        if (isLevel || hasTokens || spin.Root.Element("gainCard") != null)
            Stops++;
    }

    void Collect()
    {
        Ask("getSlotClaim", ("stu", 1));
        foreach (string claim in s_claims)
            Ask(claim);
        for (int task = -2; task < 5; task++)
            Ask("taskAward", ("index", task));
        for (int box = 1; box <= 6; box++)
            Ask("collectBox", ("level", box));
        for (int token = 0; token < 60; token++)
            foreach (string board in (ReadOnlySpan<string>)["razizIveze", "scratchResult", "santaPick", "flipCard", "getMatchReward"])
                Ask(board, ("index", m_random.Next(18)));
    }

    Request Ask(string action, params ReadOnlySpan<(string Name, object Value)> fields)
    {
        var form = new List<KeyValuePair<string, string>>(fields.Length + 1) { new("sid", $"{m_machine.Id}") };
        foreach ((string name, object value) in fields)
            form.Add(new(name, $"{value}"));
        var request = new Request(action, form, m_player, "localhost");
        m_server.Answer(request);
        return request;
    }
}
