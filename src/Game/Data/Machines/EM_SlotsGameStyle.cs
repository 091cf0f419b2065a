namespace Game.Data.Machines;

/// <summary>What a machine's symbols can do besides; the server lists it for each machine.</summary>
public enum EM_SlotsGameStyle { None, LongIcon, WildChange, freeLockWild, combinedIcon, wildReal, standWild, NoLine = 13, BigIconAdmin }
