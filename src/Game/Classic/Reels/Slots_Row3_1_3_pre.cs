namespace Game.Classic.Reels;

/// <summary>A reel for one spin, with a slower stop when the player asks for it.</summary>
[Unused("an older form of the reels")]
public class Slots_Row3_1_3_pre : Slots_Row5_4Pre
{
    protected override float PlayerStopSpeed => 40;
}
