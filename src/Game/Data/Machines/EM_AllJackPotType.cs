namespace Game.Data.Machines;

/// <summary>Entries of the all-jackpot bar.</summary>
public enum EM_AllJackPotType { Mini = 1, Major, Mega, Mega1, Mega2 }
