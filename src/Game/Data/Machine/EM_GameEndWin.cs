namespace Game.Data.Machine;

/// <summary>End window of a pick game.</summary>
public enum EM_GameEndWin { OnlyEnd }
