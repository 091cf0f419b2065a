/*
 * Loads the build settings at the start, then greets the server and turns its reply into the state
 * that the game begins with. F_CheckNewVersion posts through PostHandshake, and
 * NewVersion_CallBack takes the reply: it follows a redirection with a new greeting, shows an
 * alert whose end greets again, or calls Begin, which stores the addresses and lets HandOn pass
 * the reply to the data objects. OnStart must run before the first greeting, which sends the
 * address, game id and version read there. F_GetVersion later asks for the update details alone.
 */
using System.Globalization;
using System.Xml;

namespace Game.Net;

public partial class PhoneHelper
{
    /// <summary>
    /// The count is raised before it is compared, so five redirections in a row are followed and
    /// the sixth ends in an alert.
    /// </summary>
    const int MostRedirections = 5;

    bool m_isGreeting;
    int m_redirections;

    protected override void OnStart()
    {
        IfBigNum = Text(50016) == "BigNum";
        LogEnableFromCfg = DB.LogState;
        Log.Verbose = LogEnableFromCfg || LogEnableFromDebug;
        if (m_ControlMgr.PlatformType == EM_PlatformType.Google)
            m_enableTestMode = Log.Verbose;

        if (CheckVerAdd == "")      // a server named at the start goes first
            CheckVerAdd = Text(70018);
        m_CheckVerId = Text(50000);
        m_GameName = Text(50001);
        m_FBHomeAdd = Text(50003);
        m_FBLikeAdd = Text(50004);
        AndroidGNewClass = Text(50015);
        m_EmailAdd = Text(50005);
        AndroidSlotUitlsClass = Text(50006);
        AndroidBillingClass = Text(50007);
        m_PublicKey = Text(50008);
        m_gameVer = ReadVersion(Text(50009));
        AndroidGoogleAnalyClass = Text(50011);
        m_gameVerSetting = ReadVersion(Text(50012));
        m_gamePlatform = Text(50013);

        m_StartTime = World.WallClock().Ticks;
        // OnFrame measures the absence from here. At the default DateTime the first frame would
        // see far more than 180 s and start CatchUp.
        m_TimeOutReloadGo = World.WallClock();
        IfTouchSpin = World.Settings.Text("TouchSpin") == "open";
    }

    /// <summary>
    /// Expects a decimal point whatever the device's language: "1.25" gives 1.25, while text that
    /// doesn't parse, such as "1.2.3" or "", gives 0.
    /// </summary>
    static float ReadVersion(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float version) ? version : 0;

    /// <summary>Greets the server: it names the one to play on and tells who the player is. One greeting at a time.</summary>
    public void F_CheckNewVersion()
    {
        if (m_isGreeting)
            return;
        m_isGreeting = true;
        Log.Info("F_CheckNewVersion()()()");
        PostHandshake(NewVersion_CallBack);
    }

    /// <summary>
    /// Leaves m_isGreeting alone, as the report after a login comes this way too. That one passes
    /// null, so its reply can't redirect or begin the game again.
    /// </summary>
    void PostHandshake(RequestCallbackStringTable? callback)
    {
        Web.F_PostInfoGetResultFirst(CheckVerAdd, new Dictionary<string, object>
        {
            ["id"] = Settings.V_UsedUserId,
            ["uuid"] = F_GetUUID(),
            ["v"] = m_gameVer,
            ["gameId"] = m_CheckVerId,
            ["acc"] = Settings.V_FBNickName,
            ["accType"] = (int)Settings.V_FBState,
            ["aid"] = Settings.V_UsedFBId,
            ["icon"] = Player.V_FBHeadImgAddress,
            ["dailyTask"] = "true",
            ["signMega"] = "true",
        }, callback, true);
    }

    public void GetFBInfo() => Facebook.FB_GetUserNickNameAndFriend(GetFBInfo_Callback);

    /// <summary>Tells the server the name and picture of the player who has just logged in.</summary>
    public void GetFBInfo_Callback(string xml, XmlDocument? document) => PostHandshake(null);

    public void NewVersion_CallBack(string xml, XmlDocument? document)
    {
        // Falls before the reply is examined, so that a reply that can't be opened doesn't block
        // later greetings. Redirect also greets from within this method, and F_CheckNewVersion
        // would return at once if the flag were still up.
        m_isGreeting = false;
        Log.Info("检查版本号内容返回" + xml);
        if (!Reply.Open(xml, document, out Reply root))
            return;
        m_xmlDoc = root.Document;
        World.Find("InitPanel")?.Send("CallFBInit");
        World.Quality = lowQuality ? 0 : root["quality"].Int("level", 1);
        if (Redirect(root["redirct"]))
            return;
        if (root["debug"].Text("open") == "0")
            SwitchOutLogOff();
        TakeAdvertiser(root["advertiser"].Text("vungle"));

        // "error" stands in when there is no "game", and both are read alike. An "id" inside means
        // a message and no start; if its "msg" is empty, the connection alert replaces the
        // maintenance one.
        Reply game = root["game"].Exists ? root["game"] : root["error"];
        if (!game.Exists)
            TellAndRetry(EM_ErrType.NetConnectAgain);
        else
        {
            TakeAddresses(game);
            if (game.Has("id"))
            {
                m_maintainText = game.Text("msg");
                m_manitainBtn = game.Text("btn");
                TellAndRetry(m_maintainText == "" ? EM_ErrType.NetConnectAgain : EM_ErrType.MaintainNetWork);
            }
            else if (!Begin(game, root, xml))
                return;
        }
        Settings.newInfo_CallBack(xml, null);
    }

    /// <summary>
    /// True means that the handling of this reply is over, not that a new greeting is out: a
    /// missing "gameid" or too many hops return true as well. A reply without "server" ends the
    /// chain and resets the count.
    /// </summary>
    bool Redirect(Reply redirect)
    {
        if (!redirect.Has("server"))
        {
            m_redirections = 0;
            return false;
        }
        if (!redirect.Read("gameid", out string gameId))
        {
            Log.Error("The redirection names no game");
            return true;
        }
        if (++m_redirections > MostRedirections)        // in a circle
        {
            m_redirections = 0;
            TellAndRetry(EM_ErrType.NetConnectAgain);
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
        DB.OutLogOpen = false;
        OutLog.Instance.OrNull()?.SwitchOff();
    }

    /// <summary>
    /// Splits "app_a_b_c" into the id "app" and the placements a, b and c. With fewer than four
    /// parts both fields keep their values; a fifth is ignored.
    /// </summary>
    void TakeAdvertiser(string vungle)
    {
        string[] parts = vungle.Split('_');
        if (parts.Length < 4)
            return;
        VungleAppID = parts[0];
        VunglePlacements = [.. parts[1..4]];
    }

    /// <summary>The message's end tries again.</summary>
    void TellAndRetry(EM_ErrType message) => Popups.F_ShowAlert(EM_AlertStyle.GameSysErr,
        ((int)message).ToString(CultureInfo.InvariantCulture), m_ControlMgr.Node, nameof(F_CheckNewVersion));

    void TakeAddresses(Reply game)
    {
        if (game.Has("skipfb"))
            showFbLogin = !game.IsTrue("skipfb");
        IsFbLoginQuiet = game.IsTrue("quietfb");
        m_FeedAdd = game.Text("shareurl", m_FeedAdd);
    }

    /// <summary>A normal start; false when the reply lacks what it needs.</summary>
    bool Begin(Reply game, Reply root, string xml)
    {
        // Finds the first absent name; "player" is reported only if these four are present.
        // Checking comes before storing, so an incomplete reply leaves m_serverUrl and the fields
        // set after it untouched.
        string? missing = new[] { "version", "server", "fbapp", "fbfans" }.FirstOrDefault(name => !game.Has(name));
        if (!root["player"].Has("id"))
            missing ??= "player";
        if (missing != null)
        {
            Log.Error($"The server's greeting has no \"{missing}\"");
            TellAndRetry(EM_ErrType.NetConnectAgain);
            return false;
        }
        m_serverUrl = $"http://{game.Text("server")}/slot/";
        m_GooglePlayAdd = game.Text("rate", m_GooglePlayAdd);
        m_FBHomeAdd = game.Text("fbapp");
        m_FBLikeAdd = game.Text("fbfans");
        TakeUpdate(game);
        m_Theme = game.Int("theme");
        if (game.Has("guide"))
            Settings.V_NoviceTips = 1;
        if (game.Has("desc"))
        {
            m_Desc = game.Text("desc");
            Settings.F_SaveWel(m_Desc);
        }
        Web.V_WebUrl = m_serverUrl;
        if (AndoridApiVersion < 17)
            Log.Info("不开启广告AndoridApiVersion:" + AndoridApiVersion);
        else
            F_GetADID();

        // Strictly greater: with 1.2 on both sides the game goes on, while 1.3 from the server
        // shows the alert in place of CheckVerOk. The data below is handed over either way.
        if (ReadVersion(game.Text("version")) > m_gameVer)
            Popups.F_ShowAlert(EM_AlertStyle.NeedUpdateVer, "0");
        else
            Send(EM_GAMEEVENT.CheckVerOk);

        HandOn(root, xml);
        F_InitGcm(Settings.V_UsedUserId);
        if (Player.V_Level >= 1 && Settings.V_TestInfo == "0")
            Settings.V_TestSttep2 = false;
        if (Settings.V_NewNoviceTips == 0 && Settings.V_NewIfNoviceTips_3 == 0)
            Settings.V_NewIfNoviceTips_3 = 1;
        return true;
    }

    /// <summary>
    /// The reply spells a line break as a backslash and an n, two characters that become a real
    /// break here.
    /// </summary>
    void TakeUpdate(Reply game)
    {
        m_UpdateMsg = game.Text("release", m_UpdateMsg).Replace("\\n", "\n");
        m_UpdateUrl = game.Text("newurl", m_UpdateUrl);
    }

    /// <summary>
    /// Each receiver gets the whole reply, so m_xmlDoc must already hold this reply's document.
    /// Without "task" the daily bar is still called, with empty text and no document.
    /// </summary>
    void HandOn(Reply root, string xml)
    {
        Vip.VipInfo_CallBack(xml, m_xmlDoc);
        Player.UserInfo_CallBack(xml, m_xmlDoc);
        Settings.FirstPurch_CallBack(xml, m_xmlDoc);
        Bag.StartGameBagInfo_CallBack(xml, m_xmlDoc);
        Player.Novice_CallBack(xml, m_xmlDoc);
        Player.Ctrls_CallBack(xml, m_xmlDoc, true);
        if (root["task"].Exists)
            Slots.DailyBarFirst(xml, m_xmlDoc);
        else
            Slots.DailyBar_CallBack("", null);
    }

    public void F_GetVersion()
    {
        CheckingVersion = true;
        Post("getVersion", GetVersion_CallBackFirst);
    }

    public void GetVersion_CallBackFirst(string xml, XmlDocument? document)
    {
        CheckingVersion = false;        // also after a failure: the lobby's popups wait for it
        // Returning here keeps the earlier m_xmlDoc and update details when the reply is of no
        // use.
        if (!Reply.Open(xml, document, out Reply root) || !root["game"].Exists)
            return;
        m_xmlDoc = root.Document;
        TakeUpdate(root["game"]);
        if (ReadVersion(root["game"].Text("version")) > m_gameVer)
            Popups.F_ShowAlert(EM_AlertStyle.NeedUpdateVer, "0");
    }
}
