using System.Globalization;

namespace Game.Quests;

/// <summary>Short ways to what the views of tasks, quests, friends and tournaments read and tell.</summary>
public static class Hub
{
    public static DBManager DB => ViewBase.m_ControlMgr.m_DBMgr;
    public static LevelDB Player => DB.m_LvDB;
    public static SettingDB Saved => DB.m_SettingDB;
    public static SlotsMachineDB Slots => DB.m_slotsDB;
    public static RaceDB Race => DB.m_RaceDB;
    public static PhoneHelper Phone => ViewBase.m_ControlMgr.m_PhoneHelper;
    public static AlertManager Popups => ViewBase.m_ControlMgr.m_AlertMgr;
    public static ResHelper Files => ViewBase.m_ControlMgr.m_ResHelper;

    public static void Send(EM_GAMEEVENT id, string? first = null, string? second = null) =>
        ViewBase.m_ControlMgr.m_EventMgr.SendEvent(id, first, second);

    public static void Post(string action, RequestCallbackStringTable? reply = null, Dictionary<string, object>? fields = null) =>
        ViewBase.m_ControlMgr.m_WebHelper.F_PostInfoGetResult(action, fields, reply, false);

    public static AudioSourceItem? Play(Clip? sound) => ViewBase.m_ControlMgr.m_SoundMgr.F_PlayNewAudioClip(sound);

    /// <summary>A text of the string table with its values.</summary>
    public static string Text(int id, params object[] values) => string.Format(DB.F_GetStrById(id), values);

    /// <summary>A number that the server has sent as text; 0 when it is none.</summary>
    public static long Number(string? text) => long.TryParse(text, CultureInfo.InvariantCulture, out long number) ? number : 0;

    /// <summary>How far a goal is reached; nothing of a goal of 0.</summary>
    public static float Share(long reached, long goal) => goal == 0 ? 0 : (float)reached / goal;

    /// <summary>Lets the coins on the screen count up.</summary>
    public static void CountCoins(long coins) => Send(EM_GAMEEVENT.OnlyAddCoinAdmin2, coins.ToString(), "true");

    /// <summary>The same, but during free spins the amount joins their win.</summary>
    public static void CountWin(long coins) => Send(EM_GAMEEVENT.OnlyAddCoinAdmin, coins.ToString(), "true");

    /// <summary>For coins that no reply has added to the balance yet: a machine's counter doesn't pass the balance that it knows.</summary>
    public static void GainCoins(long coins)
    {
        CountCoins(coins);
        Player.F_ChangePlayerPointOnly(coins);
    }

    /// <summary>Tells the partners where coins came from.</summary>
    public static void LogGain(CoinSource source, long coins) => Player.LogGain((int)source, coins, Player.V_GetNowPoint);

    /// <summary>A purchase has gone through, so the offer for the first one is used up.</summary>
    public static void EndFirstOffer() => (Saved.FiristBuy_pid, Saved.FirstBuy_remainder) = ("", 0);

}
