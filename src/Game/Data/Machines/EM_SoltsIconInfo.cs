namespace Game.Data.Machines;

/// <summary>Symbols. Every machine draws its own pictures for them; only the named ones have a role.</summary>
public enum EM_SoltsIconInfo
{
    NoSet,
    icon_1, icon_2, icon_3, icon_4, icon_5, icon_6, icon_7, icon_8, icon_9, icon_10,
    icon_wild, icon_bonus, icon_scattee,
    icon_14, icon_15, icon_16, icon_17, icon_18, icon_19, icon_20, icon_21, icon_22,
}
