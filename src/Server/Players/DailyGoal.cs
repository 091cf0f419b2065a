namespace Server.Players;

/// <summary>The bar beside the reels: so many winning spins in a day earn a prize.</summary>
sealed class DailyGoal(GameServer server)
{
    const int FromLevel = 7, Wins = 75;

    public sealed class GoalOfTheDay
    {
        public DateTime Day;
        public int Wins;

        /// <summary>Reached in free spins: their win is shown without the prize, which comes after them.</summary>
        public bool IsOwed;
    }

    static long PrizeOf(Player player) => 40 * player.Unit();

    /// <summary>Null for a player who has no goal left today.</summary>
    GoalOfTheDay? Open(Player player)
    {
        GoalOfTheDay progress = player.Get<GoalOfTheDay>();
        if (progress.Day != server.Today)
            (progress.Day, progress.Wins) = (server.Today, 0);
        return player.Account.Level >= FromLevel && progress.Wins < Wins ? progress : null;
    }

    static string Describe(Player player, GoalOfTheDay progress) => $"1_Win on {Wins} spins today_{Wins}_{progress.Wins}_{PrizeOf(player)}";

    [AddsTo(Shared.Handshake)]
    void Greet(Request request)
    {
        if (Open(request.Player) is { } progress)
            request.Add("task", ("task", Describe(request.Player, progress)));
    }

    [AddsTo(Shared.Spin)]
    void Count(Request request)
    {
        Player player = request.Player;
        GoalOfTheDay progress = player.Get<GoalOfTheDay>();
        if (request.Spin is not { } spin || Open(player) is null && !progress.IsOwed)
            return;
        progress.Wins = Math.Min(Wins, progress.Wins + (spin.Win > 0 ? 1 : 0));
        progress.IsOwed |= progress.Wins == Wins;
        bool isPaid = progress.IsOwed && !spin.IsFree;
        if (isPaid)
        {
            progress.IsOwed = false;
            player.Pay(PrizeOf(player), "Tasks");
        }
        request.Element("result").SetAttributeValue("task", Describe(player, progress) + (isPaid ? $"_{PrizeOf(player)}" : ""));
    }
}
