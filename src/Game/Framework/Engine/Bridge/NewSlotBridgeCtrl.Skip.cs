namespace Game.Framework.Engine.Bridge;

/// <summary>Here: whether the player may spin again while the win is still counted.</summary>
public partial class NewSlotBridgeCtrl
{
    /// <summary>Nothing but short steps is due, and no free spins or respins begin or end.</summary>
    bool CanSkipCheck() =>
        !FreeSpins.IsEnterFreespin && !FreeSpins.IsOuterFreespin && !Respins.IsEnterRespin && !Respins.IsOutterRespin
        && !Stages.Any(stage => Array.Exists(stage, step => !step.IsShort && step.IsDue()))
        && DB.m_GameFlow.CheckCanSkip(out _);
}
