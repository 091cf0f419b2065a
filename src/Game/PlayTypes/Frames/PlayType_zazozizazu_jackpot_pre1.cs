namespace Game.PlayTypes.Frames;

/// <summary>Makes room for jackpots, too, under a second name that templates may use.</summary>
[Unused("for templates; none needs it now")]
public class PlayType_zazozizazu_jackpot_pre1 : PlayType_zazozizazu_jackpot_pre;
