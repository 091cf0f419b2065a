namespace Game.Features;

/// <summary>The show of a symbol that has given free spins.</summary>
public partial class FreeSpinAniAnim_pre : ViewBase
{
    /// <param name="start">Where the reel's tall symbol starts; -1 when it has none.</param>
    public void F_Init(int cell, int reel, int start) { }
}
