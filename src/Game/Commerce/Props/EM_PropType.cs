namespace Game.Commerce.Props;

/// <summary>Boosters that are used up by one spin.</summary>
public enum EM_PropType
{
    PropWild = 1001,
    PropDoubleCoin = 1002,
}
