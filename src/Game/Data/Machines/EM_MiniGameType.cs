namespace Game.Data.Machines;

/// <summary>Kind of a classic pick game.</summary>
public enum EM_MiniGameType { None, Selectlimit, SelectSame, SelectPickNum, SelectMutli }
