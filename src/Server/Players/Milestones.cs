namespace Server.Players;

/// <summary>A newcomer's levels 5, 10, 15 and 20 bring a bonus of their own.</summary>
sealed class Milestones
{
    const int Step = 5, Last = 20;

    public sealed class LastMilestone
    {
        public int Level;
    }

    static int Reached(Player player) => player.Account.Level / Step * Step;

    /// <summary>Its bonus stands in the place of the level's: the game shows one of them.</summary>
    public static bool IsDue(Player player) => Reached(player) <= Last && Reached(player) > player.Get<LastMilestone>().Level;

    [AddsTo(Shared.LevelUp)]
    void Reward(Request request)
    {
        Player player = request.Player;
        if (!IsDue(player))
            return;
        int reached = Reached(player);
        player.Get<LastMilestone>().Level = reached;
        long bonus = 5 * reached * player.Unit();
        player.Pay(bonus, "Level bonus");
        request.Add("specialLvBonus", ("bonus", bonus));
    }
}
