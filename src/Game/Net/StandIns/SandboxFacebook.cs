using System.Text.Json.Nodes;

namespace Game.Net.StandIns;

/// <summary>Stands in for the Facebook SDK: one made-up profile with a few friends. Answers come on a later frame, as the network's would.</summary>
public static class SandboxFacebook
{
    const string LoggedIn = "SandboxFacebookLogin", Liked = "SandboxFacebookLike";
    const float AnswerTime = 0.3f;

    static readonly string[] s_friends = ["Alma Reyes", "Basil Thorne", "Cleo Marlow", "Dario Vance", "Edith Lund", "Farid Nasser", "Gwen Ashby"];

    /// <summary>Off: every call fails as if there were no connection.</summary>
    public static bool Available { get; set; } = true;

    /// <summary>Each device has a profile of its own.</summary>
    static string Profile => Convert.ToUInt32(Device.Id[..8], 16).ToString();

    /// <summary>Signed, so that nobody else can log in with it.</summary>
    public static string UserId => Seal.Put($"facebook:{Phone.F_GetUUID()}", Profile);
    public static bool IsLoggedIn => Available && World.Current.Settings.Int(LoggedIn) == 1;

    public static void Initialise(Action done) => Later(done);

    public static void LogIn(Action done)
    {
        if (IsLoggedIn || !Available)
        {
            Later(done);
            return;
        }
        FacebookWindow.Open(logsIn =>
        {
            if (logsIn)
                World.Current.Settings.Set(LoggedIn, 1);
            Later(done);
        });
    }

    public static void LogOut() => World.Current.Settings.Delete(LoggedIn);

    /// <param name="done">Gets an error text or null, and the JSON body.</param>
    public static void Graph(string path, Action<string?, string> done) => Later(() =>
    {
        if (!IsLoggedIn)
            done("Not logged in", "");
        else
            done(null, Answer(path).ToJsonString());
    });

    /// <param name="done">Gets an error text or null, and the picture.</param>
    public static void Picture(string path, Action<string?, Texture?> done) => Later(() =>
    {
        if (!Available)
            done("No connection", null);
        else
            done(null, Assets.Texture($"Icon/{1 + (long.TryParse(path.Trim('/').Split('/')[0], out long id) ? id % 29 : 0)}"));
    });

    /// <summary>Who visits the fan page likes it. It has a post with a bonus each day, whose link leads back into the game.</summary>
    /// <param name="opened">Gets the id of the bonus.</param>
    public static void VisitFanPage(string name, Action<string> opened)
    {
        World.Current.Settings.Set(Liked, name);
        Later(() => opened(Seal.Put("link", Settings.Date.Replace("-", ""))));
    }

    /// <param name="done">Gets an error text or null, and the id of the post: empty, as the SDK gives it without the right to read posts.</param>
    public static void Share(string link, string name, string caption, string description, string picture, Action<string?, string> done) =>
        Later(() => done(Available ? null : "No connection", ""));

    /// <param name="to">Empty lets the player choose; the sandbox chooses the first friend.</param>
    public static void Request(string title, string message, IReadOnlyList<string> to, Action<string?, string> done) => Later(() =>
    {
        if (!IsLoggedIn)
            done("Not logged in", "");
        else
            done(null, new JsonObject { ["request"] = "1", ["to"] = to.Count > 0 ? string.Join(',', to) : FriendId(0) }.ToJsonString());
    });

    static JsonObject Answer(string path)
    {
        if (path.Contains("invitable_friends"))
            return new() { ["invitable_friends"] = new JsonObject { ["data"] = new JsonArray([.. s_friends.Select(Friend)]) } };
        if (path.StartsWith("me/likes"))
            return new() { ["data"] = new JsonArray(new JsonObject { ["name"] = World.Current.Settings.Text(Liked) }) };
        return new() { ["id"] = Profile, ["name"] = "Sandy Shore", ["first_name"] = "Sandy" };
    }

    static JsonNode Friend(string name, int index) => new JsonObject
    {
        ["id"] = FriendId(index),
        ["name"] = name,
        ["picture"] = new JsonObject { ["data"] = new JsonObject { ["url"] = "" } },
    };

    static string FriendId(int index) => (700500 + index).ToString();

    static void Later(Action done) => TimerUtil.Instance.StartTimer(AnswerTime, () => done());
}
