namespace Game.Data.Machines;

/// <summary>The jackpots of a machine's own bar.</summary>
public enum EM_JackPotType { Mini = 1, Major, Mega, Grand }
