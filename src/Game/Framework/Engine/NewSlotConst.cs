namespace Game.Framework.Engine;

/// <summary>Symbol numbers with a meaning of their own.</summary>
public static class NewSlotConst
{
    public const int IconType_11_Wild = 11, IconType_12_Bonus = 12, IconType_13_Scatter = 13, IconType_21_Empty = 21;
}
