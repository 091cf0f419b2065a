namespace Game.PlayTypes.Claws;

/// <summary>What a box holds.</summary>
public enum ZurevozarerGridType { Claw, Coin, PickTime }
