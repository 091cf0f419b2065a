namespace Game.PlayTypes.Bingo;

/// <summary>What a cell of the bingo card shows.</summary>
public enum GridItem_RovUvaziviVove_Type { Free, Tips, Reword }
