namespace Game.Data.Machines;

/// <summary>Entries of the jackpot bar.</summary>
public enum EM_JackPotType { Mini = 1, Major, Mega, Grand }
