namespace Game.Data.Machine;

/// <summary>Reel layout.</summary>
public enum EM_SlotPanelType { ThreeToFive, FourToFive, FiveToFive, ThreeFourFiveFourThree, ThreeThreeThree }
