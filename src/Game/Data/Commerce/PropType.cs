namespace Game.Data.Commerce;

/// <summary>The kinds of boosters. An icon is named "prop_icon_" and the member in lower case.</summary>
public enum PropType
{
    Turbowheel = 1,
    Superpiggy = 2,
    Xpx2 = 3,
    CocktailFrenzy = 4,
    CashBack2x = 5,
    LevelBoost = 6,
    AmazingCard = 7,
    Dice = 8,
    Picks = 9,
    Gift = 10,
    VipPoints = 11,
    LuckySticker = 12,
    MatchMania = 13,
    MatchUpMagic = 14,
    Gift2 = 15,
    Dice2 = 16,
    Scratch = 17,
    Matrix50 = 50,
    Custom_MallFreeCoins = 70,
}
