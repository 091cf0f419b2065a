namespace Game.Commerce.Badges;

/// <summary>Lines pay double.</summary>
public class WinDouble_pre() : CountdownBadge(EM_ActiveType.WinDouble);
