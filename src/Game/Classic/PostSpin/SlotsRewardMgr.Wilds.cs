namespace Game.Classic.PostSpin;

/// <summary>Wilds that appear, shoot or circle over the reels.</summary>
public partial class SlotsRewardMgr
{
    /// <summary>Lays a wild over a cell.</summary>
    public void CreatWildObj(int cell, Template? template, int boom) { }

    public bool F_StartChangeWildAnim(Node backObj, string backFun) => false;

    public bool F_StartCircleWildStop(Node backObj, string backFun) => false;
}
