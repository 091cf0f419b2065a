namespace Game.Net;

/// <summary>The end of a spin's server part: the reels hear that the result is in, after the animations that come before.</summary>
public partial class PhoneHelper
{
    SlotsMachineDB Slots => m_ControlMgr.m_DBMgr.m_slotsDB;

    bool BuffaloWaits => Slots.m_NowMission.RagingBuffaloDataFreeSpin != null;
    bool BigIconFlies => Slots.BigIconFlyPos.Count > 0;
    bool AlightFlies => Slots.AlightIconPos.Count > 0;
    bool WildJumps => Slots.V_JumpWild == "JumpWild" && Slots.JumpWildIconPos.Count > 0;

    public void StopSpinLate() => CheckBigAnimAndPlaySound();

    /// <returns>True when an animation comes first.</returns>
    public bool CheckBigAnimAndPlaySound()
    {
        bool hasAnimation = Slots.breakingNews || BuffaloWaits || BigIconFlies || AlightFlies || WildJumps;
        if (hasAnimation)
            PlayBigAnim();
        else
            StopSpining();
        return hasAnimation;
    }

    /// <summary>Views that hear of their animation set the time it takes.</summary>
    public void PlayBigAnim()
    {
        EventManager events = m_ControlMgr.m_EventMgr;
        if (BuffaloWaits)
            events.SendEvent(EM_GAMEEVENT.HasBuffaloFreespin);
        if (BigIconFlies)
            events.SendEvent(EM_GAMEEVENT.hasBigIconFly);
        if (AlightFlies)
            events.SendEvent(EM_GAMEEVENT.hasAlightFly);
        if (WildJumps)
            events.SendEvent(EM_GAMEEVENT.hasJumpWild);
        if (Slots.V_BeforeBigWinEff2 != -1)
        {
            Slots.StopSpinTime = Slots.V_BeforeBigWinTime2;
            m_ControlMgr.m_AlertMgr.F_ShowAlert(EM_AlertStyle.BreakingNews);
        }
        Invoke(nameof(StopSpining), Slots.StopSpinTime);
    }

    public void StopSpining()
    {
        EventManager events = m_ControlMgr.m_EventMgr;
        events.SendEvent(EM_GAMEEVENT.slotsResultOk);
        if (AlightFlies)
            foreach (string bar in (string[])["AlightBar", "AlightBar2"])
                if (World.Find(bar).Exists())
                    events.SendEvent(EM_GAMEEVENT.AlightFlyEnd);
        if (BigIconFlies)
            events.SendEvent(EM_GAMEEVENT.BigIconFlyEnd);
    }
}
