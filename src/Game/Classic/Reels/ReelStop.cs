namespace Game.Classic.Reels;

/// <summary>The end of a spin's server part: the reels hear that the result is in, after the animations that come before.</summary>
static class ReelStop
{
    static bool BuffaloWaits => Machine.RagingBuffaloDataFreeSpin != null;
    static bool BigIconFlies => Slots.BigIconFlyPos.Count > 0;
    static bool AlightFlies => Slots.AlightIconPos.Count > 0;
    static bool WildJumps => Slots.V_JumpWild == "JumpWild" && Slots.JumpWildIconPos.Count > 0;

    public static bool HasAnimation => Slots.breakingNews || BuffaloWaits || BigIconFlies || AlightFlies || WildJumps;

    /// <returns>The seconds it takes, as set by the views that hear of their animation.</returns>
    public static float Animate()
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
        return Slots.StopSpinTime;
    }

    public static void Tell()
    {
        Send(EM_GAMEEVENT.slotsResultOk);
        if (AlightFlies)
            foreach (string bar in (string[])["AlightBar", "AlightBar2"])
                if (Engine.World.Current.Find(bar).Exists())
                    Send(EM_GAMEEVENT.AlightFlyEnd);
        if (BigIconFlies)
            Send(EM_GAMEEVENT.BigIconFlyEnd);
    }
}
