namespace Game.Lobby;

/// <summary>The corner with the player's picture.</summary>
public class TouXiangCtrl : FeaturedOnly;
