namespace Game.Data.Machines;

/// <summary>Boxes of a pick game.</summary>
public enum EM_GameBox { AnimBox }
