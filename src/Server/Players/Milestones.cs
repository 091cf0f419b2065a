namespace Server.Players;

/// <summary>A newcomer's levels 5, 10, 15 and 20 bring a bonus of their own.</summary>
sealed class Milestones
{
    const int Step = 5, Last = 20;

    public sealed class LastMilestone
    {
        public int Level;
    }

    [AddsTo(Shared.LevelUp)]
    void Reward(Request request)
    {
        Player player = request.Player;
        int reached = player.Account.Level / Step * Step;
        if (reached > Last || reached <= player.Get<LastMilestone>().Level)
            return;
        player.Get<LastMilestone>().Level = reached;
        long bonus = 5 * reached * player.Unit();
        player.Pay(bonus, "Level bonus");
        request.Add("specialLvBonus", ("bonus", bonus));
    }
}
