namespace Game.Framework.Reels.Layouts;

/// <summary>How a symbol shows that it has won.</summary>
public enum AnimType
{
    None,
    Color,
    Scale,
    Alpha,
    IconAnim,
    ScatterAnim,
    ScatterAppearAnim,
    WildAnim,
    BonusAnim,
    BonusAppearAnim,
    ColSpeedUpFrameAnim,
}
