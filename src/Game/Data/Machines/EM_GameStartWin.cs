namespace Game.Data.Machines;

/// <summary>Start window of a pick game.</summary>
public enum EM_GameStartWin { OnlyStart, ThreeSelectOne }
