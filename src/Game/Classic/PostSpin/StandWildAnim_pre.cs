namespace Game.Classic.PostSpin;

public class StandWildAnim_pre : ViewBase
{
    public void F_Init(SlotsRewardMgr manager, int reel, int symbol) { }
}
