using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using Game.Net.StandIns;

namespace Game.Net;

public partial class PhoneHelper
{
    /// <summary>Bytes that the game reckons with, however large the disk is.</summary>
    const long FreeSpace = 31457280;

    /// <summary>The id of this installation, sent with every request. It stays the same for the run.</summary>
    public string F_GetUUID()
    {
        if (m_UUID == "")
            m_UUID = $"{m_CheckVerId}_{Device.Id}";
        return m_UUID;
    }

    /// <summary>32 upper-case digits.</summary>
    public static string CalculateMD5Hash(string input) => Convert.ToHexString(MD5.HashData(Encoding.UTF8.GetBytes(input)));

    /// <summary>What stands behind the last "/" of an address.</summary>
    public static string GetDownLoadMapFileName(string? url) => url is null ? "" : url[(url.LastIndexOf('/') + 1)..];

    public long F_GetCanUseSpace() => Math.Min(FreeSpace, World.DiskSpace());

    public void F_GetTotalMem() { }

    public void F_GetAvailMem() { }

    public void F_GetMyMem() { }

    public int F_GetInternalFiles() => 0;

    public int GetAppNum() => 0;

    public void AndroidDebug_CallBack(string text) => Log.Info("AndroidDebug_CallBack:" + text);

    /// <summary>Ends the program.</summary>
    public void OutApp()
    {
        CallZumiAnalysislog("T02", GoTime.ToString(CultureInfo.InvariantCulture));
        World.Quit();
    }

    public void F_SendEmail()
    {
        DBManager data = m_ControlMgr.m_DBMgr;
        string user = data.m_LvDB.V_UserId == "0" ? data.m_SettingDB.V_UsedUserId : data.m_LvDB.V_UserId;
        string platform = data.Platform() switch { "Google" => "GP", "Amazon" => "Amz", "IOS" => "IOS", _ => "" };
        title = string.Create(CultureInfo.InvariantCulture, $"""
            {data.F_GetStrById(30019)} {user}_{data.m_LvDB.V_Level}_{platform}_{data.GameName}_{data.GameId}_v{m_gameVerSetting}_{m_gameVer}
            """);
        info = "Details:\n";
        OutLog? log = OutLog.Instance;
        if (!data.OutLogOpen || !log.Exists())
        {
            SendEmailJar();
            return;
        }
        waitForSend?.Destroy();
        waitForSend = WaitForObj?.Create(Node);
        log.SendDebugBefore(true, SendEmailJar);
    }

    public void SendEmailJar()
    {
        Browser.Mail(m_EmailAdd, title ?? "", info ?? "");
        FunctionUtil.DestroyObj(ref waitForSend);
    }

    /// <summary>The player's device can be reached once the push service has given it a token.</summary>
    public void F_InitGcm(string userId)
    {
        if (m_ControlMgr.m_DBMgr.m_SDKCtrl?.V_FireBaseHelper?.RegistrationToken is { Length: > 0 })
            GetGcmRegist();
        Log.Info("F_InitGcmF_InitGcmF_InitGcm");
    }

    public void GetGcmRegist() => m_ControlMgr.m_WebHelper.F_PostInfoGetResult("getGcmRegist",
        new Dictionary<string, object> { ["regId"] = m_ControlMgr.m_DBMgr.m_SDKCtrl.V_FireBaseHelper.RegistrationToken }, null, false);

    public void F_LocalGcm(int seconds) => Notifications.Remind(seconds);

    public bool F_GetGcmState() => Notifications.Allowed;

    public void F_SetGcmState(bool on) => Notifications.Allowed = on;

    public void F_GcmCleam() => Notifications.Clear();

    public void F_GotoNewPlayLike() => Leave(m_UpdateUrl);

    public void F_GotoGolgleShop(string address) => Leave(address);

    public void F_GotoPlayLike() => Leave(m_GooglePlayAdd);

    public void F_GotoFBHome() => Leave(m_FBHomeAdd);

    public void F_SupportUser() => Leave(new Uri(new Uri(CheckVerAdd), "/").AbsoluteUri);

    public void F_LikeUs()
    {
        Leave(m_FBLikeAdd);
        SandboxFacebook.VisitFanPage(m_GameName, FacebookBonus_CallBack);
    }

    void Leave(string address)
    {
        canReLoad = false;
        Browser.Open(address);
    }

    /// <summary>The lobby's first look: a player who had left to rate the game gets his reward.</summary>
    public void CheckAppNum()
    {
        SettingDB settings = m_ControlMgr.m_DBMgr.m_SettingDB;
        if (settings.RateBonus == "1")
        {
            m_ControlMgr.m_DBMgr.m_LvDB.V_IfRate = "1";
            settings.RateBonus = "";
            settings.F_GetRateUsResult2();
        }
        settings.V_GoogleNum = "";
        settings.V_GoogleFileNum = "";
        if (settings.V_NoAlertCoins == "1")
            settings.V_NoAlertCoins = "0";
    }
}
