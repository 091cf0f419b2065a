namespace Game.Framework.Reels.Layouts;

/// <summary>What happens when a column has stopped.</summary>
public enum OneStopCallBackType { None, Custom, AnyLightSpeedup, OnlyLastColHaveLight, NormalSpeedUpCheck }
