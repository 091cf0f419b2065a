namespace Game.Social.Tournaments;

/// <summary>Tournament prizes count twice.</summary>
public class RaceDouble_pre() : PromotionBadge(RaceDouble)
{
    const int RaceDouble = 14;

    protected override void TakePromotion()
    {
        base.TakePromotion();
        if (Runs)
            Show();
    }
}
