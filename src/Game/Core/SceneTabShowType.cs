namespace Game.Core;

/// <summary>The tabs of the lobby.</summary>
public enum SceneTabShowType { Tournament, HighRoller, Featur }
