namespace Game.Data.Machines;

/// <summary>Entries of a machine's SlotsType list.</summary>
public enum EM_SlotsGameStyle { None, LongIcon, WildChange, freeLockWild, combinedIcon, wildReal, standWild, NoLine = 13, BigIconAdmin }
