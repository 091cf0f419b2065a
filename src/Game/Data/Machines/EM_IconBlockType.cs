namespace Game.Data.Machines;

/// <summary>Combined block of symbols.</summary>
public enum EM_IconBlockType { None = 0, Block2x2 = 2, Block3x3 = 3 }
