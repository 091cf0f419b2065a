namespace Game.Commerce.Badges;

/// <summary>The hourly bonus pays more.</summary>
public class TruBo_pre() : CountdownBadge(EM_ActiveType.TimeBonus);
