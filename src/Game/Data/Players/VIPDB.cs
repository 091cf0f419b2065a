using System.Xml;

namespace Game.Data.Players;

/// <summary>The player's VIP status and the table of VIP levels.</summary>
public partial class VIPDB : ReplyDB
{
    public class VIPInfo
    {
        public int VipLevel, VipLevelBefor, VipPoint;

        /// <summary>Points that the last reply added; a view that has shown them writes "0".</summary>
        public string VipAddExp = "0";

        /// <summary>The last reply brought a new level. Whether the player has yet to see it says <see cref="HasNewLevel"/>.</summary>
        public bool VipLvUp;

        /// <summary>Points needed for each level.</summary>
        public int[] VipLevelUpExp = new int[7];

        /// <summary>Perks of each level, nine texts joined by "_".</summary>
        public Dictionary<int, string> VipPowerDic = [];

        /// <summary>What a level makes of the reward of each hour.</summary>
        public float HourlyFactor(int level) => VipPowerDic.TryGetValue(level, out string? perks) ? new Fields(perks, '_', "perks").Float(1) : 1;

        /// <summary>What such a reward pays the player.</summary>
        public long PaidHourly(long coins) => (long)(HourlyFactor(VipLevel) * coins);
    }

    static readonly string[] s_perks =
        ["vp", "hourlyBonus", "dailyBonus", "cashBack", "purchase", "lvlupBonus", "tournamentPrize", "earlyAccess", "hourlyCocktail"];

    /// <summary>The login of a VIP player is still to be reported in this run.</summary>
    public static bool vipLogEvent = true;

    public VIPInfo m_VipInfo = new();

    public VIPInfo V_VipInfo => m_VipInfo;

    /// <summary>Holds the level before a rise that no window has shown yet. Other replies and the end of the run leave it there.</summary>
    static string RiseKey => "VipLevelBefore" + Player.Identity;

    static SavedSettings Stored => World.Current.Settings;

    /// <summary>The player hasn't been shown his level yet.</summary>
    public bool HasNewLevel => Stored.Has(RiseKey) && Stored.Int(RiseKey) < m_VipInfo.VipLevel;

    /// <summary>The new level is shown now. Returns the one before it.</summary>
    public int TakeNewLevel()
    {
        int before = Stored.Int(RiseKey);
        m_VipInfo.VipLvUp = false;
        Stored.Delete(RiseKey);
        Stored.Save();
        return before;
    }

    public void VipInfo_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
            return;
        if (root["vipUp"] is { Exists: true } up)
        {
            m_VipInfo.VipLevel = up.Int("vipid");
            m_VipInfo.VipLevelBefor = up.Int("from");
            m_VipInfo.VipAddExp = up.Text("vpAdd", "0");
            m_VipInfo.VipPoint = up.Int("vp");
            m_VipInfo.VipLvUp = m_VipInfo.VipLevel > m_VipInfo.VipLevelBefor;
            if (m_VipInfo.VipLvUp && !HasNewLevel)
            {
                Stored.Set(RiseKey, m_VipInfo.VipLevelBefor);
                Stored.Save();
            }
        }
        if (root["vipLvls"] is { Exists: true } levels)
        {
            m_VipInfo.VipLevel = levels.Int("lvl");
            m_VipInfo.VipPoint = levels.Int("vp");
            if (!root["vipUp"].Exists)
                m_VipInfo.VipAddExp = "0";      // those before the greeting aren't its own
            ReportLogin();
            TakeLevels(levels);
        }
        Send(EM_GAMEEVENT.VipInfoOk);
    }

    void ReportLogin()
    {
        if (!vipLogEvent || m_VipInfo.VipLevel <= 0)
            return;
        Facebook.LogAppEvent("vip_player_login_1");
        vipLogEvent = false;
    }

    /// <summary>The first list of a run holds: later ones only add levels not seen before.</summary>
    void TakeLevels(Reply levels)
    {
        int place = 0;
        foreach (Reply level in levels.All("vipLvl"))
        {
            if (place == m_VipInfo.VipLevelUpExp.Length)
            {
                Log.Error($"More than {place} VIP levels");
                return;
            }
            if (m_VipInfo.VipPowerDic.TryAdd(level.Int("lvl"), string.Join('_', s_perks.Select(perk => level.Text(perk)))))
                m_VipInfo.VipLevelUpExp[place] = level.Int("vp");
            place++;
        }
    }
}
