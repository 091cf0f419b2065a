namespace Game.Classic.Reels;

/// <summary>The same with a slower stop for the player.</summary>
[Unused("an older form of the reels")]
public class Slots_Row3_1_3_pre : Slots_Row5_4Pre
{
    protected override float PlayerStopSpeed => 40;
}
