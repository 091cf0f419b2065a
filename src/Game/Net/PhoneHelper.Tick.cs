using System.Globalization;

namespace Game.Net;

public partial class PhoneHelper
{
    const double LongAbsence = 180;

    protected override void OnFrame()
    {
        if ((World.WallClock() - m_TimeOutReloadGo).TotalSeconds > LongAbsence && canReLoad)
            CatchUp();
        m_TimeOutReloadGo = World.WallClock();

        LeftTimeGo += Engine.World.Delta;
        if (LeftTimeGo <= LeftTime)
            return;
        LeftTimeGo = 0;
        CountDownLeftTime();
        m_ControlMgr.m_DBMgr.globalDB.SecondCallActionLs();
    }

    /// <summary>The game was away for long: what it shows is old.</summary>
    void CatchUp()
    {
        Node? camera = World.Find("Camera");
        if (camera?.Get<ScenceView>() is { } lobby)
        {
            m_ControlMgr.m_WebHelper.ListQueue.Clear();
            m_ControlMgr.m_ResHelper.ListQueue.Clear();
            F_GetVersion();
            HasCheckMission = false;
            m_ControlMgr.m_DBMgr.m_SettingDB.V_ShowActiveIndex = 0;
            lobby.m_PassTime = 0;
            lobby.CheckMisInfoBg?.SetActive(true);
            lobby.CheckMissionOK = false;
            lobby.SyncMissionAndPay(false);
        }
        else if (camera?.Get<GameView>() is { } machine)
        {
            machine.m_SpinRTimeGo = 0;
            machine.SyncSpinR();
        }
    }

    /// <summary>One second less for everything that the data objects count down.</summary>
    public void CountDownLeftTime()
    {
        DBManager data = m_ControlMgr.m_DBMgr;
        ShopDB shop = data.m_ShopDB;
        if (shop.specialmall != null && --shop.specialmall.left < 1)
            shop.specialmall = null;
        shop.luckySticker.leftTime--;
        data.m_PropDB.BatchUpdateCd();

        SettingDB settings = data.m_SettingDB;
        if (++settings.MissionInfoPastTime >= 50000)
            settings.MissionInfoPastTime = 0;
        Lower(ref settings.LeftTimeAllTasks);
        Lower(ref settings.razizIveze_leftTime);
        Lower(ref settings.thanksgivingData.leftTime);
        Lower(ref settings.vezazevOdeviData.leftTime);
        Lower(ref settings.FirstBuy_remainder);

        LevelDB level = data.m_LvDB;
        Lower(ref level.QuestInfo_LeftTime_FreeSpinWin);
        Lower(ref settings.AmazingCards_WildLeftTime);
        Lower(ref settings.AmazingCards_TradeLeftTime);
        for (int i = 0; i < 3; i++)
            Lower(ref level.AmazingCards_Card_WildTime[i]);
        Lower(ref level.AmazingCards_CardBox_wildPro);
        Lower(ref level.QuestInfo_LeftTime_1);
        Lower(ref level.QuestInfo_LeftTime_VIP);
        Lower(ref level.QuestInfo_LeftTime_CashBack);
        Lower(ref level.QuestInfo_LeftTime_MathUpWin, 1000);
        Lower(ref level.QuestInfo_LeftTime_2);
        Lower(ref level.QuestInfo_LeftTime_MegaWin);
        Lower(ref level.QuestInfo_LeftTime_Battle);
        Lower(ref level.signDaysLeftTime);
        Lower(ref level.instantLeftTime);
        Lower(ref level.JWJ_leftTime);
        Lower(ref settings.VuderEzar_leftTime);
        foreach (SettingDB.ActivityInfo activity in settings.m_ActiveInfo.Values)
            if (activity.CountTime != 0)
                activity.CountTime = Math.Max(0, activity.CountTime - 1);

        if (GoTime <= 599)
            GoTime++;
    }

    static void Lower(ref long left, long by = 1) => left = Math.Max(0, left - by);

    static void Lower(ref float left) => left = Math.Max(0, left - 1);

    /// <summary>The player has gone to another program, or is back.</summary>
    public void OnPause(bool paused)
    {
        if (paused)
        {
            Log.Info("程序切换到后台");
            return;
        }
        Log.Info("程序切换到前台");
        if (LastSendPauseTime + 5 < GoTime)
        {
            LastSendPauseTime = GoTime;
            CallZumiAnalysislog("T02", GoTime.ToString(CultureInfo.InvariantCulture));
        }
        SettingDB settings = m_ControlMgr.m_DBMgr.m_SettingDB;
        if (canReLoad && settings.InterstitialAD.Remove("wakeup"))
            CallwakeUpShow();
        canReLoad = true;
    }
}
