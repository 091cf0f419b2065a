namespace Game.Data.Machine;

/// <summary>Start window of a pick game.</summary>
public enum EM_GameStartWin { OnlyStart, ThreeSelectOne }
