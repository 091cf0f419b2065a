namespace Game.Data.Machine;

/// <summary>Kind of a classic pick game.</summary>
public enum EM_MiniGameType { None, Selectlimit, SelectSame, SelectPickNum, SelectMutli }
