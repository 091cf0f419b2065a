namespace Game.Data.Machines;

/// <summary>End window of a pick game.</summary>
public enum EM_GameEndWin { OnlyEnd }
