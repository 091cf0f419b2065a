namespace Game.Data.Machines;

/// <summary>Kind of a locked wild.</summary>
public enum EM_LockWildType { None, NorWild, LongWild }
