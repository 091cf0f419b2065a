namespace Game.Framework.Engine.Views;

/// <summary>A neighbour of a cell.</summary>
public enum FindIconType { Left, Right, Top, Bottom }
