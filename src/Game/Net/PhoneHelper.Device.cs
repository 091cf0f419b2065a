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
        string user = Player.V_UserId == "0" ? Settings.V_UsedUserId : Player.V_UserId;
        string platform = DB.Platform() switch { "Google" => "GP", "Amazon" => "Amz", "IOS" => "IOS", _ => "" };
        title = string.Create(CultureInfo.InvariantCulture, $"""
            {Text(30019)} {user}_{Player.V_Level}_{platform}_{DB.GameName}_{DB.GameId}_v{m_gameVerSetting}_{m_gameVer}
            """);
        info = "Details:\n";
        OutLog? log = OutLog.Instance;
        if (!DB.OutLogOpen || !log.Exists())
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
        if (m_ControlMgr.PlatformType == EM_PlatformType.Google && DB.m_SDKCtrl?.V_FireBaseHelper?.RegistrationToken is { Length: > 0 })
            GetGcmRegist();
        Log.Info("F_InitGcmF_InitGcmF_InitGcm");
    }

    public void GetGcmRegist() => Post("getGcmRegist", null, ("regId", DB.m_SDKCtrl.V_FireBaseHelper.RegistrationToken));

    public void F_LocalGcm(int seconds) => Notifications.Remind(seconds);

    public bool F_GetGcmState() => Notifications.Allowed;

    public void F_SetGcmState(bool on) => Notifications.Allowed = on;

    public void F_GcmCleam() => Notifications.Clear();

    public void F_GotoNewPlayLike() => Leave(m_UpdateUrl);

    public void F_GotoGolgleShop(string address) => Leave(address);

    public void F_GotoPlayLike() => Leave(m_GooglePlayAdd);

    public void F_GotoFBHome() => Leave(m_FBHomeAdd);

    public void F_SupportUser() => Leave(new Uri(new Uri(CheckVerAdd), "/help").AbsoluteUri);

    public void F_LikeUs()
    {
        Leave(m_FBLikeAdd);
        SandboxFacebook.VisitFanPage(m_GameName, FacebookBonus_CallBack);
    }

    /// <summary>Opens a page; coming back from it is no reason to ask the server for everything.</summary>
    public void Leave(string address)
    {
        canReLoad = false;
        Browser.Open(address, new Uri(CheckVerAdd).Authority, () => canReLoad = true);
    }

    /// <summary>The lobby's first look: a player who had left to rate the game gets his reward.</summary>
    public void CheckAppNum()
    {
        if (Settings.RateBonus == "1")
        {
            Player.V_IfRate = "1";
            Settings.RateBonus = "";
            Settings.F_GetRateUsResult2();
        }
        Settings.V_GoogleNum = "";
        Settings.V_GoogleFileNum = "";
        if (Settings.V_NoAlertCoins == "1")
            Settings.V_NoAlertCoins = "0";
    }
}
