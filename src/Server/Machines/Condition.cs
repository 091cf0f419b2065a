namespace Server.Machines;

/// <summary>What a locked machine waits for, as the game numbers it.</summary>
public enum Condition { Level = 0, Facebook = 1, Vip = 2 }
