namespace Server.Players;

/// <summary>
/// A newcomer's levels 5, 10, 15 and 20 bring a bonus of their own. It comes with the spin after the level-up, as the game shows one of them.
/// </summary>
static class Milestones
{
    const int Step = 5, Last = 20;

    public sealed class Milestone
    {
        /// <summary>Levels whose bonus isn't paid: reached a moment ago, and due since the next spin.</summary>
        public int Reached, Due;
    }

    public static bool IsDue(Player player) => player.Get<Milestone>().Due > 0;

    public static void Reach(Player player, int level)
    {
        if (level <= Last && level % Step == 0)
            player.Get<Milestone>().Reached = level;
    }

    /// <summary>Says whether a bonus comes with this spin.</summary>
    public static bool Follows(Player player)
    {
        Milestone milestone = player.Get<Milestone>();
        (milestone.Due, milestone.Reached) = (Math.Max(milestone.Due, milestone.Reached), 0);
        return milestone.Due > 0;
    }

    public static void Reward(Request request)
    {
        Player player = request.Player;
        long bonus = 5 * player.Get<Milestone>().Due * player.Unit();
        player.Get<Milestone>().Due = 0;
        player.Pay(bonus, "Level bonus");
        request.Add("specialLvBonus", ("bonus", bonus));
    }
}
