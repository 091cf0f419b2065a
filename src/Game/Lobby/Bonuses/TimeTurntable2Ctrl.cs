namespace Game.Lobby.Bonuses;

/// <summary>The hub of the timed bonuses.</summary>
public class TimeTurntable2Ctrl : FeaturedOnly;
