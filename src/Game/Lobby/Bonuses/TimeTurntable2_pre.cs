namespace Game.Lobby.Bonuses;

/// <summary>The hub that the window of all timed bonuses belongs to: it finds it by the name "TimeTurntable2".</summary>
public class TimeTurntable2_pre : TimeTurntable_pre;
