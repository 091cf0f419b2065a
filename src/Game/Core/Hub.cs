using System.Globalization;
using Game.Net;
using Game.Resources;

namespace Game.Core;

/// <summary>
/// The one way to the managers and data objects, by name from anywhere in the game: <c>Player.V_Level</c>, <c>Send(...)</c>.
/// </summary>
public static class Hub
{
    public static DBManager DB => Root.m_DBMgr;
    public static LevelDB Player => DB.m_LvDB;
    public static SettingDB Settings => DB.m_SettingDB;
    public static MissionDB Missions => DB.m_MissionDB;
    public static SlotsMachineDB Slots => DB.m_slotsDB;
    public static RedoubleDB Picks => DB.m_RedoubleDB;
    public static GlobalDB Global => DB.globalDB;
    public static ShopDB Shop => DB.m_ShopDB;
    public static PropDB Boosters => DB.m_PropDB;
    public static VIPDB Vip => DB.m_VipDB;
    public static RaceDB Race => DB.m_RaceDB;
    public static BagDB Bag => DB.m_BagDB;

    /// <summary>The machine being played; null in the lobby.</summary>
    public static MissionDB.MissionInfo Machine => Slots.m_NowMission;

    /// <summary>The popups of the running scene.</summary>
    public static AlertManager Popups => Root.m_AlertMgr;

    public static GameSoundManager Audio => Root.m_SoundMgr;
    public static AtlasManager Atlases => Root.m_AtlasMgr;
    public static ResHelper Files => Root.m_ResHelper;
    public static PhoneHelper Phone => Root.m_PhoneHelper;
    public static WebHelper Web => Root.m_WebHelper;
    public static FBHelper Facebook => Root.m_FbHelper;

    static ControlManager Root => ViewBase.m_ControlMgr;

    public static void Send(EM_GAMEEVENT id, string? first = null, string? second = null) =>
        Root.m_EventMgr.SendEvent(id, first, second);

    /// <summary>Asks the server. The reply is heard by whoever asks, also when he has gone meanwhile: see <see cref="ViewRequests"/>.</summary>
    public static void Post(string action, RequestCallbackStringTable? reply = null, params ReadOnlySpan<(string Name, object Value)> fields) =>
        Web.F_PostInfoGetResult(action, Form(fields), reply, NetLostAlert: false);

    /// <summary>The same for what the player waits for: he is told when the connection is lost.</summary>
    public static void PostAloud(string action, RequestCallbackStringTable? reply, params ReadOnlySpan<(string Name, object Value)> fields) =>
        Web.F_PostInfoGetResult(action, Form(fields), reply, NetLostAlert: true);

    static Dictionary<string, object> Form(ReadOnlySpan<(string Name, object Value)> fields)
    {
        var form = new Dictionary<string, object>();
        foreach ((string name, object value) in fields)
            form[name] = value;
        return form;
    }

    /// <summary>Tells the player that the server hasn't answered.</summary>
    /// <param name="onTop">The window that asked stays; else it is told when that has closed.</param>
    public static void TellLost(bool onTop = false) =>
        Popups.F_ShowAlert(EM_AlertStyle.MessageBox, $"{Text(30040)}^{Text(30041)}", priority: onTop);

    /// <summary>The same after a request that has failed: a refusal tells its reason itself.</summary>
    public static void TellIfLost(bool onTop = false)
    {
        if (!Web.IsRefused)
            TellLost(onTop);
    }

    public static AudioSourceItem? Play(Clip? sound) => Audio.F_PlayNewAudioClip(sound);

    /// <summary>A text of the string table.</summary>
    public static string Text(int id) => DB.F_GetStrById(id);

    /// <summary>A text by its number, with values in its places.</summary>
    public static string Text(int id, params object?[] values) => string.Format(DB.F_GetStrById(id), values);

    /// <summary>A number that the server has sent as text; 0 when it is none.</summary>
    public static long Number(string? text) => long.TryParse(text, CultureInfo.InvariantCulture, out long number) ? number : 0;

    /// <summary>How far a goal is reached; nothing of a goal of 0.</summary>
    public static float Share(long reached, long goal) => goal == 0 ? 0 : (float)reached / goal;

    /// <summary>Tells the partners where coins came from.</summary>
    public static void LogGain(CoinSource source, long coins) => Player.LogGain((int)source, coins, Player.V_GetNowPoint);
}
