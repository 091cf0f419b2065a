/*
 * Keeps the game's clock: OnFrame gathers time into whole seconds and hands them to
 * CountDownLeftTime, which lowers what is left in the shop, settings and player data and ends
 * promotions that run out. The wall clock in m_TimeOutReloadGo reveals gaps between frames; one
 * above 180 s lets CatchUp refresh the lobby or the machine, unless canReLoad is off. OnPause
 * turns canReLoad on again when the player returns.
 */
using System.Globalization;
using System.Numerics;
using Game.Classic.Console;
using Game.Lobby;

namespace Game.Net;

public partial class PhoneHelper
{
    const double LongAbsence = 180;

    protected override void OnFrame()
    {
        double away = (World.WallClock() - m_TimeOutReloadGo).TotalSeconds;
        if (away > LongAbsence && canReLoad)
            CatchUp();
        m_TimeOutReloadGo = World.WallClock();

        // A gap longer than LeftTime counts by the wall clock, a shorter one by the frame's delta.
        // With LeftTime 1, 0.4 s saved and a gap of 3.5 s, the sum of 3.9 counts down 3 seconds
        // and keeps 0.9.
        LeftTimeGo += away > LeftTime ? (float)away : Engine.World.Delta;       // the computer may have slept
        if (LeftTimeGo <= LeftTime)
            return;
        int seconds = (int)(LeftTimeGo / LeftTime);
        LeftTimeGo %= LeftTime;     // what is over counts for the next second
        CountDownLeftTime(seconds);
        Global.SecondCallActionLs();
    }

    /// <summary>The game was away for long: what it shows is old.</summary>
    void CatchUp()
    {
        if (Missions.V_WantEnterMission != -1)
            return;         // the machine that is being entered asks by itself
        Node? camera = World.Find("Camera");
        if (camera?.Get<ScenceView>() is { } lobby)
        {
            Web.ListQueue.Clear();
            Files.ListQueue.Clear();
            F_GetVersion();
            HasCheckMission = false;
            Settings.V_ShowActiveIndex = 0;
            lobby.m_PassTime = 0;
            lobby.Cover();
            lobby.CheckMissionOK = false;
            lobby.SyncMissionAndPay(false);
        }
        else if (camera?.Get<GameView>() is { } machine)
        {
            machine.m_SpinRTimeGo = 0;
            machine.SyncSpinR();
        }
    }

    /// <summary>Takes these seconds off everything that the data objects count down.</summary>
    public void CountDownLeftTime(int seconds = 1)
    {
        if (Shop.specialmall != null && (Shop.specialmall.left -= seconds) < 1)
            Shop.specialmall = null;
        Shop.luckySticker.leftTime -= seconds;
        // Testing for a positive rest first clears V_ShopInfoExtra on the tick that uses up
        // ExtraLeft, not again on later ones.
        if (Shop.ExtraLeft > 0 && (Shop.ExtraLeft -= seconds) <= 0)
            Shop.V_ShopInfoExtra = 0;
        Boosters.BatchUpdateCd(seconds);

        if ((Settings.MissionInfoPastTime += seconds) >= 50000)
            Settings.MissionInfoPastTime = 0;
        Lower(ref Settings.LeftTimeAllTasks);
        Lower(ref Settings.razizIveze_leftTime);
        Lower(ref Settings.thanksgivingData.leftTime);
        Lower(ref Settings.vezazevOdeviData.leftTime);
        Lower(ref Settings.FirstBuy_remainder);

        Lower(ref Player.QuestInfo_LeftTime_FreeSpinWin);
        Lower(ref Settings.AmazingCards_WildLeftTime);
        Lower(ref Settings.AmazingCards_TradeLeftTime);
        for (int i = 0; i < 3; i++)
            Lower(ref Player.AmazingCards_Card_WildTime[i]);
        Lower(ref Player.AmazingCards_CardBox_wildPro);
        Lower(ref Player.QuestInfo_LeftTime_1);
        Lower(ref Player.QuestInfo_LeftTime_VIP);
        Lower(ref Player.QuestInfo_LeftTime_CashBack);
        Lower(ref Player.QuestInfo_LeftTime_MathUpWin, 1000);
        Lower(ref Player.QuestInfo_LeftTime_2);
        Lower(ref Player.QuestInfo_LeftTime_MegaWin);
        Lower(ref Player.QuestInfo_LeftTime_Battle);
        Lower(ref Player.signDaysLeftTime);
        Lower(ref Player.instantLeftTime);
        Lower(ref Player.JWJ_leftTime);
        Lower(ref Settings.VuderEzar_leftTime);
        // An activity with 2 left that meets 5 seconds stops at 0 and ends; from then on the first
        // test skips it, so it doesn't end again on every tick.
        foreach (SettingDB.ActivityInfo activity in Settings.m_ActiveInfo.Values)
            if (activity.CountTime > 0 && (activity.CountTime = Math.Max(0, activity.CountTime - seconds)) == 0)
                EndPromotion(activity);

        if (GoTime <= 599)
            GoTime++;

        // Stops at zero. With each at 1000, three seconds take off 3000; the product is a long
        // because an int would overflow beyond some 2.1 million seconds.
        void Lower<T>(ref T left, int each = 1) where T : INumber<T> => left = T.Max(T.Zero, left - T.CreateChecked((long)each * seconds));
    }

    void EndPromotion(SettingDB.ActivityInfo activity)
    {
        Settings.EndEffects(activity);
        if (activity.ActType.Contains((int)EM_ActiveType.TimeCost))
            Invoke(nameof(AskForShell), 1);
        ScenceView.AskSoon();
    }

    /// <summary>It has filled twice as fast until now.</summary>
    void AskForShell() => Player.F_GetUserCollect(0);

    /// <summary>The player has gone to another program, or is back.</summary>
    public void OnPause(bool paused)
    {
        if (paused)
        {
            Log.Info("程序切换到后台");
            return;
        }
        Log.Info("程序切换到前台");
        // After a report at 10 the next can go out at 16. GoTime stops at 600, so a report at 595
        // or later is the last.
        if (LastSendPauseTime + 5 < GoTime)
        {
            LastSendPauseTime = GoTime;
            CallZumiAnalysislog("T02", GoTime.ToString(CultureInfo.InvariantCulture));
        }
        // While canReLoad is off, as during a purchase, Remove isn't reached and "wakeup" stays
        // for a later return. Raising the flag before this test would use it up now.
        if (canReLoad && Settings.InterstitialAD.Remove("wakeup"))
            CallwakeUpShow();
        canReLoad = true;
    }
}
