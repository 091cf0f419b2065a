/*
 * Fetches three score boards with one request and keeps them for the windows that show them.
 * F_GetAllPlayerRank notes the tab and posts; AllPlayerRank_CallBack1 checks the reply against
 * that tab, refills the boards through ReadBoard and ReadLine, and then sends AllRankOk. The
 * getters only read what the last accepted reply left, so before the first one the boards are
 * empty and the player's own lines hold their initial values.
 */
using System.Xml;

namespace Game.Data.Players;

/// <summary>The Top 100: all time, this month, this week.</summary>
public partial class SettingDB
{
    public class RankInfo
    {
        /// <summary>
        /// Texts ready for display: info holds the score and bonus the reward, both with grouped
        /// digits, and bonus is empty when the line brought none.
        /// </summary>
        public string Index = "", FBId = "", info = "", Nick = "", bonus = "", desc = "", avatar = "0";
    }

    /// <summary>Each board by position from "1"; the player's own line is kept apart and leaves a gap.</summary>
    public Dictionary<string, RankInfo> m_RankLv = [], m_MonthRankLv = [], m_WeekRankLv = [];
    public RankInfo m_RankLvSelf = new(), m_MonthRankLvSelf = new(), m_WeekRankLvSelf = new();

    /// <summary>Stays empty: no board knows the player's place among his friends.</summary>
    public RankInfo V_SelfRankInfo { get; } = new();

    public int m_RankIndex;
    public int m_WeekRankTime, m_MonthRankTime;
    public bool m_isAllRankOk;

    /// <summary>The last tournament put the player into a top 10, and the boards to light up for it.</summary>
    public bool m_RankEff;
    public List<int> m_ListRankEff = [];

    public int V_RankInfoNum => m_RankLv.Count;
    public int V_MonthRankInfoNum => m_MonthRankLv.Count;
    public int V_WeekRankInfoNum => m_WeekRankLv.Count;
    public int V_WeekRankTime { get => m_WeekRankTime; set => m_WeekRankTime = value; }
    public int V_MonthRankTime { get => m_MonthRankTime; set => m_MonthRankTime = value; }
    public bool V_isAllRankOk { get => m_isAllRankOk; set => m_isAllRankOk = value; }
    public bool V_RankEff { get => m_RankEff; set => m_RankEff = value; }
    public List<int> V_ListRankEff { get => m_ListRankEff; set => m_ListRankEff = value; }

    public void F_GetAllPlayerRank(int index)
    {
        // Set before the request goes out, because the callback compares the week's type with it
        // to recognise a reply to an earlier request.
        m_RankIndex = index;
        Post("ranking", AllPlayerRank_CallBack1, ("type", index));
    }

    public void AllPlayerRank_CallBack1(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
        {
            Send(EM_GAMEEVENT.AllRankOk, "lost");
            return;
        }
        Reply week = root["week"];
        if (week.Has("leftTime"))
        {
            // Nothing has been changed up to here, so a late reply for type 1 while m_RankIndex is
            // 2 leaves times and boards alone and sends no event.
            if (week.Int("type") != m_RankIndex)
                return;     // the player has gone on to another tab
            m_WeekRankTime = week.Int("leftTime");
        }
        m_MonthRankTime = root["month"].Int("leftTime", m_MonthRankTime);
        ReadBoard(root.All("all/r"), m_RankLv, m_RankLvSelf);
        ReadBoard(root.All("month/r"), m_MonthRankLv, m_MonthRankLvSelf);
        ReadBoard(root.All("week/r"), m_WeekRankLv, m_WeekRankLvSelf);
        // Flag and boards are complete before the event goes out, so a listener can read them at
        // once.
        m_isAllRankOk = true;
        Send(EM_GAMEEVENT.AllRankOk);
    }

    static void ReadBoard(IEnumerable<Reply> lines, Dictionary<string, RankInfo> board, RankInfo self)
    {
        board.Clear();
        int position = 0;
        foreach (Reply line in lines)
        {
            // Counts the player's line as well: of three lines with his in second place, the board
            // gets the keys "1" and "3".
            position++;
            if (line.Has("myself"))
            {
                // Fills the existing object, so a RankInfo already handed out by the Self getters
                // shows the new values too.
                ReadLine(line, self);
                self.desc = line.Text("desc");
            }
            else
                board[position.ToString()] = ReadLine(line, new());
        }
    }

    static RankInfo ReadLine(Reply line, RankInfo info)
    {
        info.Index = line.Text("rank");
        info.FBId = line.Text("fb");
        info.info = line.Long("score").ToString("n0");
        info.Nick = line.Text("p_name");
        info.avatar = line.Text("avatar", "0");
        info.bonus = line.Read("bonus", out long bonus) ? bonus.ToString("n0") : "";
        return info;
    }

    public RankInfo? F_GetRankByIndex(string index) => Find(m_RankLv, index);

    public RankInfo? F_GetMonthRankByIndex(string index) => Find(m_MonthRankLv, index);

    public RankInfo? F_GetWeekRankByIndex(string index) => Find(m_WeekRankLv, index);

    static RankInfo? Find(Dictionary<string, RankInfo> board, string index) =>
        board.Find(index, "玩家排名没有指定序号，序号为：" + index);

    public RankInfo F_GetRankByIndexSelf() => m_RankLvSelf;

    public RankInfo F_GetMonthRankByIndexSelf() => m_MonthRankLvSelf;

    public RankInfo F_GetWeekRankByIndexSelf() => m_WeekRankLvSelf;
}
