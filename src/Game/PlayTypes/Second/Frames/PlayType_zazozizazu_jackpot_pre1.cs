namespace Game.PlayTypes.Second.Frames;

/// <summary>The same under the second name that templates may use.</summary>
[Unused("for templates; none needs it now")]
public class PlayType_zazozizazu_jackpot_pre1 : PlayType_zazozizazu_jackpot_pre;
