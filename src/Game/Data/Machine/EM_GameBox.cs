namespace Game.Data.Machine;

/// <summary>Boxes of a pick game.</summary>
public enum EM_GameBox { AnimBox }
