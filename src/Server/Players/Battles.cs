namespace Server.Players;

/// <summary>The quest of two teams. At the end of its day both sides are rewarded, the winners better.</summary>
sealed class Battles(GameServer server)
{
    public sealed class BattleSide
    {
        public DateTime Day;

        /// <summary>"" before the choice.</summary>
        public string Team = "";

        /// <summary>What the player has staked for his team, in coins of the first level: a unit counts the same on each.</summary>
        public long Stake;

        /// <summary>Settled when the day is over, and kept until it is collected.</summary>
        public long Reward;
    }

    Quests Quests => server.Desk<Quests>();

    BattleSide Current(Player player)
    {
        BattleSide side = player.Get<BattleSide>();
        if (side.Team != "" && side.Reward == 0 && side.Day != server.Today)
        {
            (int a, int b) = ScoresOf(side);
            side.Reward = (side.Team == (a < b ? "1" : "0") ? 150 : 30) * player.Unit();       // a tie goes to the first
        }
        if (side.Team == "")
            side.Day = server.Today;
        return side;
    }

    /// <summary>Scores grow through the day; what the player stakes helps his side.</summary>
    (int A, int B) ScoresOf(BattleSide side)
    {
        double passed = Math.Min(1, server.DaysSince(side.Day));
        return (Score("0"), Score("1"));

        int Score(string team) => (int)Math.Min(int.MaxValue,
            500_000 * passed * (0.8 + 0.4 * new Person(team[0], "", 0, 0).Luck($"{Quests.NumberOf(side.Day)}")) + (side.Team == team ? side.Stake / 100 : 0));
    }

    [AddsTo(Shared.Lobby, Shared.Spin)]
    void Tell(Request request)
    {
        BattleSide side = Current(request.Player);
        if (side.Reward == 0 && !Quests.Runs(request.Player, Quests.Kind.Battle))
            return;
        bool hasChosen = side.Team != "";
        if (hasChosen && side.Reward == 0)
            side.Stake += Levels.Counted(request.Player, request.Spin?.Bet ?? 0) * Purse.UnitAt(1) / request.Player.Unit();
        (int a, int b) = ScoresOf(side);
        Quests.Add(request, "vsBattle", "Battle")?.Set(("status", hasChosen ? 1 : null), ("team", hasChosen ? side.Team : null),
            ("teamA", a), ("teamB", b), ("bonus", side.Reward));
    }

    [Answers("chooseVsTeam")]
    void Choose(Request request)
    {
        BattleSide side = Current(request.Player);
        if (side.Team == "" && request.Text("teamId") is "0" or "1" && Quests.Runs(request.Player, Quests.Kind.Battle))
            side.Team = request.Text("teamId");
        Tell(request);
        request.Add("result");
    }

    [Answers("getVBBonus")]
    void CollectReward(Request request)
    {
        BattleSide side = Current(request.Player);
        if (side.Reward == 0)
            throw request.RefuseCollected();
        request.Player.Pay(side.Reward, "Quests");
        (side.Team, side.Stake, side.Reward) = ("", 0, 0);
        request.Add("result");
    }
}
