namespace Game.Core;

/// <summary>Cells of the reels of a classic machine.</summary>
public enum EM_SlotPanelType
{
    ThreeToFive,
    FourToFive,
    FiveToFive,
    ThreeFourFiveFourThree,

    /// <summary>Laid out like the first; its middle reels show symbols of 3 x 3 cells.</summary>
    ThreeThreeThree,
}
