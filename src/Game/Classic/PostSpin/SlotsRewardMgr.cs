using Engine.Content;

namespace Game.Classic.PostSpin;

/// <summary>What lies over the symbols on the reels.</summary>
public partial class SlotsRewardMgr : ViewBase
{
    /// <summary>Lets the big symbol in the middle grow before the reels stop, and calls back by name when it has.</summary>
    public void F_PlayMiddleBigIcon(Node caller, string method) => caller.Send(method);

    /// <summary>Lays a wild over a cell.</summary>
    public void CreatWildObj(int cell, Template? template, int boom) { }
}
