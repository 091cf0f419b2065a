namespace Game.Data.Machines;

/// <summary>Size of a big symbol, columns first.</summary>
public enum EM_BigAdminType { None, BigIcon3x3, BigIcon3x4, BigIcon3x5, BigIcon4x3, BigIcon4x4, BigIcon4x5, BigIcon5x3, BigIcon5x4, BigIcon5x5 }
