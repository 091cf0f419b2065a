namespace Game.Features.FreeSpins;

/// <summary>Marks a big wild of free spins; its animation runs by itself.</summary>
[Unused("the reels' big wild has a component of its own")]
public class FreeSpinBigWildAnim_pre : ViewBase;
