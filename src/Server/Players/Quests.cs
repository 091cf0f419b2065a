using System.Xml.Linq;

namespace Server.Players;

/// <summary>One quest to play for and one advantage, new every day. A quest whose picture isn't there isn't offered: the game shows none without.</summary>
sealed class Quests(GameServer server)
{
    const int SpinTarget = 150, MegaWins = 3, MegaWin = 20;

    public sealed class Log
    {
        public DateTime Day;
        public int Spins, MegaWins;

        /// <summary>Rewarded today.</summary>
        public bool IsDone;

        /// <summary>Side in the battle, "" before the choice, and what the player has staked for it.</summary>
        public string Team = "";
        public long Stake;

        /// <summary>Of the last battle, until it is collected.</summary>
        public long Reward;
        public string RewardTeam = "";
        public int ScoreA, ScoreB;
    }

    int DayNumber => (int)(server.Now.Date - DateTime.UnixEpoch).TotalDays;

    long SecondsLeft => server.SecondsUntil(server.Now.Date.AddDays(1));

    bool IsDoubleVip => DayNumber % 2 == 0;

    public bool DoublesVipPoints(Request request) => IsDoubleVip && Picture(request, "doublevip") != null;

    string? Picture(Request request, string name) => server.AddressOf(request, $"quest/{name}.png");

    Log Today(Player player)
    {
        Log log = player.Get<Log>();
        if (log.Day == server.Now.Date)
            return log;
        EndBattle(player, log);
        (log.Day, log.Spins, log.MegaWins, log.IsDone, log.Team, log.Stake) = (server.Now.Date, 0, 0, false, "", 0);
        return log;
    }

    [AddsTo(Shared.Spin)]
    void Count(Request request)
    {
        Log log = Today(request.Player);
        if (request.Spin is { } spin)
        {
            log.Spins++;
            log.MegaWins += spin.Bet > 0 && spin.Win >= MegaWin * spin.Bet ? 1 : 0;
            log.Stake += log.Team == "" ? 0 : spin.Bet;
        }
        Tell(request);
    }

    [AddsTo(Shared.Lobby)]
    void Tell(Request request)
    {
        Add(request, IsDoubleVip ? "doubleVipPoints" : "doubleCashBack", IsDoubleVip ? "doublevip" : "doublecashback");
        Log log = Today(request.Player);
        if (log.IsDone && log.Reward == 0)
            return;
        switch (log.Reward > 0 ? 2 : DayNumber % 3)
        {
            case 0:
                TellProgress(request, log, "simpleQuest", "spins", log.Spins, SpinTarget);
                break;
            case 1:
                TellProgress(request, log, "megawinQuest", "megawins", log.MegaWins, MegaWins);
                break;
            default:
                TellBattle(request, log);
                break;
        }
    }

    XElement? Add(Request request, string name, string picture) => Picture(request, picture) is not { } address ? null
        : request.Add(name, ("id", DayNumber), ("resource", address), ("leftTime", SecondsLeft));

    /// <summary>A reward is told once, with the spin that earned it.</summary>
    void TellProgress(Request request, Log log, string name, string picture, int done, int target)
    {
        if (Add(request, name, picture) is not { } quest)
            return;
        log.IsDone = done >= target;
        long bonus = log.IsDone ? 100 * request.Player.Unit() : 0;
        request.Player.Pay(bonus, "Quests");
        quest.SetAttributeValue("target", target);
        quest.SetAttributeValue("finish", done);
        quest.SetAttributeValue("bonus", bonus);
    }

    // ---------------------------------------------------------------- two teams

    /// <summary>Scores grow through the day; what the player stakes helps his side.</summary>
    static (int A, int B) ScoresOf(Log log, int day, double passed)
    {
        return (Score("0"), Score("1"));

        int Score(string team) => (int)(500_000 * passed * (0.8 + 0.4 * new Person(team[0], "", 0, 0).Luck($"{day}"))
            + (log.Team == team ? log.Stake / 100 : 0));
    }

    /// <summary>At the end of the day both sides are rewarded, the winners better. A tie goes to the first.</summary>
    void EndBattle(Player player, Log log)
    {
        if (log.Team == "")
            return;
        (log.ScoreA, log.ScoreB) = ScoresOf(log, (int)(log.Day - DateTime.UnixEpoch).TotalDays, 1);
        log.RewardTeam = log.Team;
        log.Reward = (log.Team == (log.ScoreA < log.ScoreB ? "1" : "0") ? 150 : 30) * player.Unit();
    }

    void TellBattle(Request request, Log log)
    {
        if (Add(request, "vsBattle", "battle") is not { } battle)
            return;
        bool isOver = log.Reward > 0;
        string team = isOver ? log.RewardTeam : log.Team;
        (int scoreA, int scoreB) = isOver ? (log.ScoreA, log.ScoreB) : ScoresOf(log, DayNumber, 1 - SecondsLeft / 86_400.0);
        battle.SetAttributeValue("status", team == "" ? null : 1);
        battle.SetAttributeValue("team", team == "" ? null : team);
        battle.SetAttributeValue("teamA", scoreA);
        battle.SetAttributeValue("teamB", scoreB);
        battle.SetAttributeValue("bonus", log.Reward);
    }

    [Answers("chooseVsTeam")]
    void Choose(Request request)
    {
        Log log = Today(request.Player);
        if (log.Team == "" && request.Text("teamId") is "0" or "1")
            log.Team = request.Text("teamId");
        TellBattle(request, log);
        request.Add("result");
    }

    [Answers("getVBBonus")]
    void CollectReward(Request request)
    {
        Log log = Today(request.Player);
        request.Player.Pay(log.Reward, "Quests");
        log.Reward = 0;
        request.Add("result");
    }
}
