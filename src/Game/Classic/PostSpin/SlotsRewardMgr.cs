using Engine.Content;

namespace Game.Classic.PostSpin;

/// <summary>What lies over the symbols on the reels.</summary>
public partial class SlotsRewardMgr : ViewBase
{
    /// <summary>Lays a wild over a cell.</summary>
    public void CreatWildObj(int cell, Template? template, int boom) { }
}
