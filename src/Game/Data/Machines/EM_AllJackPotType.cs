namespace Game.Data.Machines;

/// <summary>The jackpots that all machines share, as their bar numbers them.</summary>
public enum EM_AllJackPotType { Mini = 1, Major, Mega, Mega1, Mega2 }
