namespace Game.PlayTypes.First.Claws;

/// <summary>What a box holds.</summary>
public enum ZurevozarerGridType { Claw, Coin, PickTime }
