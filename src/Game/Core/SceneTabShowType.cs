namespace Game.Core;

/// <summary>The tabs of the lobby; Featur are the featured machines.</summary>
public enum SceneTabShowType { Tournament, HighRoller, Featur }
