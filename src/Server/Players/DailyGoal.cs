namespace Server.Players;

/// <summary>The bar beside the reels: so many winning spins in a day earn a prize.</summary>
sealed class DailyGoal(GameServer server)
{
    const int FromLevel = 7, Wins = 75;

    public sealed class GoalOfTheDay
    {
        public DateTime Day;
        public int Wins;

        /// <summary>The last spin has won: with a pick game, too, it counts once.</summary>
        public bool HasWon;

        /// <summary>Reached in free spins or a pick game: their win is shown without the prize, which comes after them.</summary>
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

    [AddsTo(Shared.Spin, Shared.PickGame)]
    void Count(Request request)
    {
        Player player = request.Player;
        GoalOfTheDay progress = player.Get<GoalOfTheDay>();
        if (request.Spin is not { } spin || Open(player) is null && !progress.IsOwed)
            return;
        bool isCounted = spin.IsGame && progress.HasWon;
        progress.HasWon = spin.Win > 0;
        progress.Wins = Math.Min(Wins, progress.Wins + (progress.HasWon && !isCounted ? 1 : 0));
        progress.IsOwed |= progress.Wins == Wins;
        if (spin.IsGame)
            return;         // the next spin tells
        bool isPaid = progress.IsOwed && !spin.IsFree;
        if (isPaid)
        {
            progress.IsOwed = false;
            player.Pay(PrizeOf(player), "Tasks");
        }
        request.Element("result").SetAttributeValue("task", Describe(player, progress) + (isPaid ? $"_{PrizeOf(player)}" : ""));
    }
}
