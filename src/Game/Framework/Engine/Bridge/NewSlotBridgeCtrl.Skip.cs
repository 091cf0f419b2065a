namespace Game.Framework.Engine.Bridge;

/// <summary>Here: a player who doesn't wait for the end of the count.</summary>
public partial class NewSlotBridgeCtrl
{
    /// <summary>Nothing but short steps is due, and no free spins or respins begin, run or end.</summary>
    bool CanSkipCheck() =>
        !FreeSpins.IsEnterFreespin && !FreeSpins.IsOuterFreespin && !Respins.IsEnterRespin && !Respins.IsInRespin && !Respins.IsOutterRespin
        && !Stages.Any(stage => Array.Exists(stage, step => !step.IsShort && step.IsDue()))
        && DB.m_GameFlow.CheckCanSkip(out _);

    /// <summary>Cuts the wait alone: whatever else follows the spin is shown, and only its end allows the next one.</summary>
    void Skip()
    {
        if (_hadSendCanSpin)
            SendCanSpinEvent(true);     // it was over before the button was released
        else if (TimerUtil.Instance.CheckExist(TimerSpinEndRuleCheck, out _))
            m_waits.After(0, TimerSpinEndRuleCheck);
    }
}
