namespace Game.Commerce.Badges;

/// <summary>VIP points count twice.</summary>
public class DoubleVip_pre() : PromotionBadge(EM_ActiveType.VipDouble)
{
    public Node Father = null!;

    public override void SetInfoOn() => Father.SetActive(true);

    public override void SetInfoOff() => Father.SetActive(false);
}
