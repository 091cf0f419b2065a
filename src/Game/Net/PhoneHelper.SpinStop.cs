namespace Game.Net;

/// <summary>The end of a spin's server part: the reels hear that the result is in, after the animations that come before.</summary>
public partial class PhoneHelper
{
    bool BuffaloWaits => Machine.RagingBuffaloDataFreeSpin != null;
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
        if (BuffaloWaits)
            Send(EM_GAMEEVENT.HasBuffaloFreespin);
        if (BigIconFlies)
            Send(EM_GAMEEVENT.hasBigIconFly);
        if (AlightFlies)
            Send(EM_GAMEEVENT.hasAlightFly);
        if (WildJumps)
            Send(EM_GAMEEVENT.hasJumpWild);
        if (Slots.V_BeforeBigWinEff2 != -1)
        {
            Slots.StopSpinTime = Slots.V_BeforeBigWinTime2;
            Popups.F_ShowAlert(EM_AlertStyle.BreakingNews);
        }
        Invoke(nameof(StopSpining), Slots.StopSpinTime);
    }

    public void StopSpining()
    {
        Send(EM_GAMEEVENT.slotsResultOk);
        if (AlightFlies)
            foreach (string bar in (string[])["AlightBar", "AlightBar2"])
                if (World.Find(bar).Exists())
                    Send(EM_GAMEEVENT.AlightFlyEnd);
        if (BigIconFlies)
            Send(EM_GAMEEVENT.BigIconFlyEnd);
    }
}
