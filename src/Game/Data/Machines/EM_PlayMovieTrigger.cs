namespace Game.Data.Machines;

/// <summary>What starts a machine's movie.</summary>
public enum EM_PlayMovieTrigger { None, CombBlock, FreeSpin, Bonus }
