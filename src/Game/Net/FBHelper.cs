using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Xml;
using Game.Net.StandIns;

namespace Game.Net;

public enum EM_ShareStyle { Same5, LevelUp, WinRace }

/// <summary>The link to Facebook: login, profile, friends to invite, shares. Every question is given up after some seconds.</summary>
public partial class FBHelper : ViewBase
{
    public bool V_IsInitSuccess;
    public float m_FBTimeOut = 5;
    public int FeedPicIndex = 1;
    RequestCallbackStringTable? InitCompleteCallBack, LoginCompleteCallBack, NickNameCompleteCallBack;
    float m_FBCount;
    bool m_StartInit, m_StartNick, m_StartFriend;
    int m_ReturnType;
    bool m_IfFeedBonus;

    protected override void OnFrame()
    {
        if (TimeOut(ref m_StartInit))
        {
            V_IsInitSuccess = false;
            InitCompleteCallBack?.Invoke("", null);
        }
        if (TimeOut(ref m_StartNick))
            NickNameCompleteCallBack?.Invoke("", null);
        if (TimeOut(ref m_StartFriend))
            Send(EM_GAMEEVENT.GetFBFriendNotOK);
    }

    /// <summary>One clock serves all questions; each new one sets it back.</summary>
    void Watch(out bool waiting) => (waiting, m_FBCount) = (true, 0);

    bool TimeOut(ref bool waiting)
    {
        if (!waiting || (m_FBCount += Engine.World.Delta) < m_FBTimeOut)
            return false;
        m_FBCount = 0;
        waiting = false;
        return true;
    }

    public void FB_CallFBInit(RequestCallbackStringTable CompleteCallBack)
    {
        InitCompleteCallBack = CompleteCallBack;
        Watch(out m_StartInit);
        SandboxFacebook.Initialise(OnInitComplete);
    }

    public void OnInitComplete()
    {
        Log.Info("初始化fb完成,用户是否登录：" + SandboxFacebook.IsLoggedIn);
        m_StartInit = false;
        V_IsInitSuccess = true;
        InitCompleteCallBack?.Invoke("", null);
    }

    public void FB_CallFBLogin(RequestCallbackStringTable? CompleteCallBack)
    {
        Phone.canReLoad = false;
        LoginCompleteCallBack = CompleteCallBack;
        SandboxFacebook.LogIn(LoginCallback);
    }

    public void LoginCallback()
    {
        Phone.canReLoad = true;
        if (SandboxFacebook.IsLoggedIn)
            IfIsLogin();
        else if (Player.V_IsFbLogin)        // he has logged out before, and plays on as a guest
            StartOver();
        else
            Log.Info("User cancelled login");
    }

    /// <summary>Whoever waits for the login goes on; otherwise the game starts over with the new account.</summary>
    public void IfIsLogin()
    {
        if (!SandboxFacebook.IsLoggedIn)
            return;
        Log.Info("登录成功，获得玩家信息");
        if (LoginCompleteCallBack != null)
        {
            LoginCompleteCallBack("", null);
            return;
        }
        Settings.F_FBUserLogin(true, SandboxFacebook.UserId);
        StartOver();
    }

    static void StartOver()
    {
        Files.F_CleanAllLoadResPack();
        DB.ChangePlayer();
    }

    public void FB_GetUserNickNameAndFriend(RequestCallbackStringTable CompleteCallBack)
    {
        NickNameCompleteCallBack = CompleteCallBack;
        Watch(out m_StartNick);
        SandboxFacebook.Graph("me?fields=id,cover,name,first_name,last_name,age_range,link,gender,locale,picture,timezone,updated_time,verified,email",
            JustMe_Callback);
    }

    public void JustMe_Callback(string? error, string body)
    {
        m_StartNick = false;
        if (error != null)
        {
            Log.Info("收到个人信息返回错误信息：" + error);
            Player.V_UserNickName = Settings.V_FBNickName;
            Player.V_FBHeadImgAddress = "";
        }
        else
        {
            Player.V_UserNickName = NickNameJSON(body)?["name"] ?? "0";
            Settings.V_FBNickName = Player.V_UserNickName;
            Player.V_FBHeadImgAddress = body;
        }
        NickNameCompleteCallBack?.Invoke("", null);
    }

    /// <summary>The first word of the name.</summary>
    public static Dictionary<string, string>? NickNameJSON(string response) =>
        Parse(response)?["name"]?.ToString().Trim().Split(' ')[0] is { Length: > 0 } first ? new() { ["name"] = first } : null;

    public void FB_GetUserFriend()
    {
        Watch(out m_StartFriend);
        SandboxFacebook.Graph("me?fields=invitable_friends", Invite_Callback);
    }

    public void Invite_Callback(string? error, string body)
    {
        if (!m_StartFriend)
            return;
        m_StartFriend = false;
        if (error != null)
            Log.Info("收到好友信息返回错误信息：" + error);
        Player.V_Friend = error is null ? InviteJson(body) : null;
        Send(Player.V_Friend?.Count >= 1 ? EM_GAMEEVENT.GetFBFriendOK : EM_GAMEEVENT.GetFBFriendNotOK);
    }

    /// <summary>Name and picture of each friend by his id.</summary>
    public static Dictionary<string, List<string>> InviteJson(string json)
    {
        var friends = new Dictionary<string, List<string>>();
        foreach (JsonNode? friend in Parse(json)?["invitable_friends"]?["data"] as JsonArray ?? [])
            if (friend?["id"]?.ToString() is { } id)
                friends[id] = [friend["name"]?.ToString() ?? "", friend["picture"]?["data"]?["url"]?.ToString() ?? ""];
        return friends;
    }

    /// <summary>First names by id.</summary>
    public static Dictionary<string, string> FriendJson(string json) => FaceBookHelper.DeserializeJSONFriends(json);

    /// <summary>Null for what is no JSON object.</summary>
    internal static JsonObject? Parse(string json)
    {
        try
        {
            return JsonNode.Parse(json) as JsonObject;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    public void FB_GetUserHeadPic(string FBId, int size, RequestCallbackStringTable? CompleteCallBack) =>
        SandboxFacebook.Graph(GetPictureURL(FBId, size, size), Picture_Callback);

    public void Picture_Callback(string? error, string body) => Log.Info(error is null ? "头像加载完成" : "头像获取失败，错误信息为：" + error);

    public static string GetPictureURL(string facebookID, int? width = null, int? height = null, string? type = null) =>
        FaceBookHelper.GetPictureURL(facebookID, width, height, type);

    /// <summary>Link name, caption and description of a share, as texts of the string table.</summary>
    (string Name, string Caption, string Description) ShareTexts(EM_ShareStyle style)
    {
        string name = Player.V_UserNickName, game = Phone.m_GameName;
        string Text(int id, params object[] values) => string.Format(CultureInfo.InvariantCulture, DB.F_GetStrById(id), values);
        switch (style)
        {
            case EM_ShareStyle.Same5:
                return (Text(40000), Text(40001, name, Slots.V_LastWin.ToString("n0"), game), Text(40002, name, game));
            case EM_ShareStyle.LevelUp:
                return (Text(40003), Text(40004, name, Player.V_Level, game), Text(40005, name, Player.V_Level, game));
            case EM_ShareStyle.WinRace when Race.V_GetRaceEndInfo is { } race:
                return (Text(40006), Text(40007, name, race.Reward, race.Rank, game), Text(40008, name, race.Reward, game));
            default:
                return ("", "", "");
        }
    }

    public void F_SendFeed(EM_ShareStyle style, bool IfShop, bool ifFeedBonus)
    {
        Phone.canReLoad = false;
        m_IfFeedBonus = ifFeedBonus;
        m_ReturnType = style switch
        {
            EM_ShareStyle.LevelUp when !IfShop => 1,
            EM_ShareStyle.WinRace => IfShop ? 3 : 4,
            _ => m_ReturnType,
        };
        string number = FeedPicIndex == 0 ? "" : FeedPicIndex.ToString(CultureInfo.InvariantCulture);
        string picture = new Uri(new Uri(Phone.CheckVerAdd), $"/fbimgs/{Phone.m_CheckVerId}/feedicon{number}.png").AbsoluteUri;
        (string name, string caption, string description) = ShareTexts(style);
        string link = $"{Phone.m_FeedAdd}&tc={World.WallClock().Ticks}";       // each share needs a link of its own
        SandboxFacebook.Share(link, name, caption, description, picture, SendFeedCallback);
    }

    public void SendFeedCallback(string? error, string postId)
    {
        Phone.canReLoad = true;
        if (!string.IsNullOrEmpty(error))
            Log.Info("ShareLink Error: " + error);
        else if (postId == "" && m_IfFeedBonus)
            Post("getFBShare", FbShare_CallBack);
        Send(EM_GAMEEVENT.EndShare, m_ReturnType.ToString(CultureInfo.InvariantCulture));
    }

    public void FbShare_CallBack(string xml, XmlDocument? document) =>
        Log.Info(Reply.Open(xml, document, out Reply root) && root["result"].Int("flag") == 1 ? "上传成就成功" : "上传成就失败");

    public void F_CheckIsLike() => SandboxFacebook.Graph("me/likes", SeachLikeCallback);

    public void SeachLikeCallback(string? error, string body)
    {
        if (error != null)
            Log.Info("登录回调后错误，错误信息为：" + error);
        else
            CheckIsLike(body);
    }

    /// <summary>A like of the game's own page earns a bonus.</summary>
    public void CheckIsLike(string json)
    {
        string? game = Plain(Phone.m_GameName);
        if (Parse(json)?["data"] is not JsonArray pages || !pages.Any(page => Plain(page?["name"]?.ToString()) == game))
            return;
        Log.Info("发现已经like,发送请求增加金币");
        Player.F_GetUserFBLikeBonus();

        static string? Plain(string? name) => name?.Replace(" ", "").ToLowerInvariant();
    }
}
