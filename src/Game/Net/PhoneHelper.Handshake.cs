using System.Globalization;
using System.Xml;

namespace Game.Net;

public partial class PhoneHelper
{
    protected override void OnStart()
    {
        DBManager texts = m_ControlMgr.m_DBMgr;
        IfBigNum = texts.F_GetStrById(50016) == "BigNum";
        LogEnableFromCfg = texts.LogState;
        Log.Verbose = LogEnableFromCfg || LogEnableFromDebug;
        if (m_ControlMgr.PlatformType == EM_PlatformType.Google)
            m_enableTestMode = Log.Verbose;

        if (CheckVerAdd == "")      // a server named at the start goes first
            CheckVerAdd = texts.F_GetStrById(70018);
        m_CheckVerId = texts.F_GetStrById(50000);
        m_GameName = texts.F_GetStrById(50001);
        m_FBHomeAdd = texts.F_GetStrById(50003);
        m_FBLikeAdd = texts.F_GetStrById(50004);
        AndroidGNewClass = texts.F_GetStrById(50015);
        m_EmailAdd = texts.F_GetStrById(50005);
        AndroidSlotUitlsClass = texts.F_GetStrById(50006);
        AndroidBillingClass = texts.F_GetStrById(50007);
        m_PublicKey = texts.F_GetStrById(50008);
        m_gameVer = ReadVersion(texts.F_GetStrById(50009));
        AndroidGoogleAnalyClass = texts.F_GetStrById(50011);
        m_gameVerSetting = ReadVersion(texts.F_GetStrById(50012));
        m_gamePlatform = texts.F_GetStrById(50013);

        m_StartTime = World.WallClock().Ticks;
        m_TimeOutReloadGo = World.WallClock();
        IfTouchSpin = World.Settings.Text("TouchSpin") == "open";
    }

    static float ReadVersion(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float version) ? version : 0;

    /// <summary>Greets the server: it names the one to play on and tells who the player is.</summary>
    public void F_CheckNewVersion()
    {
        Log.Info("F_CheckNewVersion()()()");
        PostHandshake(NewVersion_CallBack);
    }

    void PostHandshake(RequestCallbackStringTable? callback)
    {
        SettingDB settings = m_ControlMgr.m_DBMgr.m_SettingDB;
        m_ControlMgr.m_WebHelper.F_PostInfoGetResultFirst(CheckVerAdd, new Dictionary<string, object>
        {
            ["id"] = settings.V_UsedUserId,
            ["uuid"] = F_GetUUID(),
            ["v"] = m_gameVer,
            ["gameId"] = m_CheckVerId,
            ["acc"] = settings.V_FBNickName,
            ["accType"] = (int)settings.V_FBState,
            ["aid"] = settings.V_UsedFBId,
            ["icon"] = m_ControlMgr.m_DBMgr.m_LvDB.V_FBHeadImgAddress,
            ["dailyTask"] = "true",
            ["signMega"] = "true",
        }, callback, true);
    }

    public void GetFBInfo() => m_ControlMgr.m_FbHelper.FB_GetUserNickNameAndFriend(GetFBInfo_Callback);

    /// <summary>Tells the server the name and picture of the player who has just logged in.</summary>
    public void GetFBInfo_Callback(string xml, XmlDocument? document) => PostHandshake(null);

    public void NewVersion_CallBack(string xml, XmlDocument? document)
    {
        Log.Info("检查版本号内容返回" + xml);
        if (!Reply.Open(xml, document, out Reply root))
            return;
        m_xmlDoc = root.Document;
        World.Find("InitPanel")?.Send("CallFBInit");
        if (Redirect(root["redirct"]))
            return;
        if (root["debug"].Text("open") == "0")
            SwitchOutLogOff();
        TakeAdvertiser(root["advertiser"].Text("vungle"));

        Reply game = root["game"].Exists ? root["game"] : root["error"];
        if (!game.Exists)
            TellAndRetry();
        else
        {
            TakeAddresses(game);
            if (game.Has("id"))
            {
                m_maintainText = game.Text("msg");
                m_manitainBtn = game.Text("btn");
                TellAndRetry();
            }
            else if (!Begin(game, root, xml))
                return;
        }
        m_ControlMgr.m_DBMgr.m_SettingDB.newInfo_CallBack(xml, null);
    }

    bool Redirect(Reply redirect)
    {
        if (!redirect.Has("server"))
            return false;
        if (!redirect.Read("gameid", out string gameId))
        {
            Log.Error("The redirection names no game");
            return true;
        }
        IfNewServer = 1;
        CheckVerAdd = $"http://{redirect.Text("server")}/slot/loading2";
        m_CheckVerId = gameId;
        F_CheckNewVersion();
        return true;
    }

    void SwitchOutLogOff()
    {
        m_ControlMgr.m_DBMgr.OutLogOpen = false;
        OutLog.Instance.OrNull()?.SwitchOff();
    }

    void TakeAdvertiser(string vungle)
    {
        string[] parts = vungle.Split('_');
        if (parts.Length < 4)
            return;
        VungleAppID = parts[0];
        VunglePlacements = [.. parts[1..4]];
    }

    /// <summary>The message's end tries again.</summary>
    void TellAndRetry() => m_ControlMgr.m_AlertMgr.F_ShowAlert(EM_AlertStyle.GameSysErr,
        ((int)EM_ErrType.NetConnectAgain).ToString(CultureInfo.InvariantCulture), m_ControlMgr.Node, nameof(F_CheckNewVersion));

    void TakeAddresses(Reply game)
    {
        if (game.Has("skipfb"))
            showFbLogin = !game.IsTrue("skipfb");
        m_FeedAdd = game.Text("shareurl", m_FeedAdd);
    }

    /// <summary>A normal start; false when the reply lacks what it needs.</summary>
    bool Begin(Reply game, Reply root, string xml)
    {
        if (new[] { "version", "server", "fbapp", "fbfans" }.FirstOrDefault(name => !game.Has(name)) is { } missing)
        {
            Log.Error($"The server's greeting has no \"{missing}\"");
            return false;
        }
        m_serverUrl = $"http://{game.Text("server")}/slot/";
        m_GooglePlayAdd = game.Text("rate", m_GooglePlayAdd);
        m_FBHomeAdd = game.Text("fbapp");
        m_FBLikeAdd = game.Text("fbfans");
        TakeUpdate(game);
        m_Theme = game.Int("theme");
        SettingDB settings = m_ControlMgr.m_DBMgr.m_SettingDB;
        if (game.Has("guide"))
            settings.V_NoviceTips = 1;
        if (game.Has("desc"))
        {
            m_Desc = game.Text("desc");
            settings.F_SaveWel(m_Desc);
        }
        m_ControlMgr.m_WebHelper.V_WebUrl = m_serverUrl;
        if (AndoridApiVersion < 17)
            Log.Info("不开启广告AndoridApiVersion:" + AndoridApiVersion);
        else
            F_GetADID();

        if (ReadVersion(game.Text("version")) > m_gameVer)
            m_ControlMgr.m_AlertMgr.F_ShowAlert(EM_AlertStyle.NeedUpdateVer, "0");
        else
            m_ControlMgr.m_EventMgr.SendEvent(EM_GAMEEVENT.CheckVerOk);

        HandOn(root, xml);
        F_InitGcm(settings.V_UsedUserId);
        if (m_ControlMgr.m_DBMgr.m_LvDB.V_Level >= 1 && settings.V_TestInfo == "0")
            settings.V_TestSttep2 = false;
        if (settings.V_NewNoviceTips == 0 && settings.V_NewIfNoviceTips_3 == 0)
            settings.V_NewIfNoviceTips_3 = 1;
        return true;
    }

    void TakeUpdate(Reply game)
    {
        m_UpdateMsg = game.Text("release", m_UpdateMsg).Replace("\\n", "\n");
        m_UpdateUrl = game.Text("newurl", m_UpdateUrl);
    }

    void HandOn(Reply root, string xml)
    {
        DBManager data = m_ControlMgr.m_DBMgr;
        data.m_VipDB.VipInfo_CallBack(xml, m_xmlDoc);
        data.m_LvDB.UserInfo_CallBack(xml, m_xmlDoc);
        data.m_SettingDB.FirstPurch_CallBack(xml, m_xmlDoc);
        data.m_BagDB.StartGameBagInfo_CallBack(xml, m_xmlDoc);
        data.m_LvDB.Novice_CallBack(xml, m_xmlDoc);
        data.m_LvDB.Ctrls_CallBack(xml, m_xmlDoc, true);
        if (root["task"].Exists)
            data.m_slotsDB.DailyBarFirst(xml, m_xmlDoc);
        else
            data.m_slotsDB.DailyBar_CallBack("", null);
    }

    public void F_GetVersion()
    {
        CheckingVersion = true;
        m_ControlMgr.m_WebHelper.F_PostInfoGetResult("getVersion", null, GetVersion_CallBackFirst, false);
    }

    public void GetVersion_CallBackFirst(string xml, XmlDocument? document)
    {
        CheckingVersion = false;        // also after a failure: the lobby's popups wait for it
        if (!Reply.Open(xml, document, out Reply root) || !root["game"].Exists)
            return;
        m_xmlDoc = root.Document;
        TakeUpdate(root["game"]);
        if (ReadVersion(root["game"].Text("version")) > m_gameVer)
            m_ControlMgr.m_AlertMgr.F_ShowAlert(EM_AlertStyle.NeedUpdateVer, "0");
    }
}
