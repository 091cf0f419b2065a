namespace Game.Commerce.Badges;

/// <summary>Lines pay double.</summary>
public class WinDouble_pre() : CountdownBadge(effect: 13);
