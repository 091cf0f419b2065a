/*
 * Takes in the server's replies on shared jackpots and tournaments, writes jackpot values into the
 * machines and queues new notices for the ticker. F_GetRaceInfo and F_GetJackPotInfo post a
 * request with the callback that reads its reply; JackPot_CallBack2 reads the same kind of data
 * from under a pools element. Values reach the machines through m_MissionPool, so the catalogue
 * must have been built first. To show a notice, test the queue, take its first id, then look the
 * record up by that id.
 */
using System.Xml;

namespace Game.Data.Machines;

/// <summary>Shared jackpots, and the notices of jackpots won and tournaments that the lobby's ticker shows.</summary>
public partial class MissionDB
{
    const string ShownNotices = "HasPlayJackPotID";

    /// <summary>Notices that the player has seen, kept from run to run.</summary>
    public List<string> HasPlayJackPotID
    {
        // Splitting builds a new list at each read, so adding to that list saves nothing; assign
        // the changed list back. With nothing stored, the list holds the single entry 000.
        get => [.. Engine.World.Current.Settings.Text(ShownNotices, "000").Split(',')];
        set
        {
            Engine.World.Current.Settings.Set(ShownNotices, string.Join(',', value));
            Engine.World.Current.Settings.Save();
        }
    }

    public bool F_IfScenceJackPotIndex() => m_ScenceJackPotIndex.Count > 0;

    public string F_GetScenceJackPotIndex() => TakeFirst(m_ScenceJackPotIndex);

    public ScenceJackPotInfo? F_GetScenceJackPot(string id) => m_ScenceJackPot.GetValueOrDefault(id);

    public bool F_IfScenceTournamentIndex() => m_ScenceTournamentIndex.Count > 0;

    public string F_GetScenceTournamentIndex() => TakeFirst(m_ScenceTournamentIndex);

    public ScenceJackPotInfo? F_GetScenceTournament(string id) => m_ScenceTournament.GetValueOrDefault(id);

    static string TakeFirst(List<string> queue)
    {
        if (queue.Count == 0)
            return "";
        string first = queue[0];
        queue.RemoveAt(0);
        return first;
    }

    public void F_GetRaceInfo() => Post("getTourNotice", Race_CallBack);

    public void F_GetJackPotInfo() => Post("getJackpot", JackPot_CallBack);

    public void Race_CallBack(string xml, XmlDocument? doc)
    {
        if (Open(xml, doc, out Reply root))
            ReadNotices(root.All("notices/notice"), m_ScenceTournament, m_ScenceTournamentIndex, "2");
    }

    /// <summary>Jackpots in the sync of the lobby.</summary>
    public void JackPot_CallBack2(string xml, XmlDocument? doc)
    {
        if (Open(xml, doc, out Reply root))
            ReadJackpots(root, "pools/pool", "pools/notice", (shown, values) => shown.Refill(values));
    }

    /// <summary>Jackpots asked for by themselves: a machine keeps as many values as it has.</summary>
    public void JackPot_CallBack(string xml, XmlDocument? doc)
    {
        // The new list is put together from the old values before Refill gets it: 10, 20, 30 shown
        // and 5, 6 received give 5, 6, 30, and a fourth value received would be dropped.
        if (Open(xml, doc, out Reply root))
            ReadJackpots(root, "pool", "notice", (shown, values) => shown.Refill([.. values.Take(shown.Count), .. shown.Skip(values.Count)]));
    }

    bool Open(string xml, XmlDocument? doc, out Reply root)
    {
        if (!Reply.Open(xml, doc, out root))
            return false;
        m_xmlDoc = root.Document;
        return true;
    }

    void ReadJackpots(Reply root, string pools, string notices, Action<List<long>, List<long>> show)
    {
        // Without a pool, the notices of the same reply are left unread too and no event goes out.
        if (!root[pools].Exists)
            return;
        foreach (Reply pool in root.All(pools))
            foreach (int id in F_GetMissionPool(pool.Int("id")) ?? [])
                if (F_GetChapterInfoById(id) is { } machine)
                {
                    machine.ToldAt = Engine.World.Current.Now;
                    show(machine.AllJackPot, pool.Split("value").Longs());
                }
        Send(EM_GAMEEVENT.JackPotMissonOk, "0");
        ReadNotices(root.All(notices), m_ScenceJackPot, m_ScenceJackPotIndex, "1");
    }

    void ReadNotices(IEnumerable<Reply> notices, Dictionary<string, ScenceJackPotInfo> known, List<string> queue, string kind)
    {
        bool any = false;
        foreach (Reply notice in notices)
        {
            any = true;
            string id = notice.Text("id");
            var info = new ScenceJackPotInfo
            {
                id = id,
                type = notice.Int("type"),
                sid = notice.Int("sid"),
                name = notice.Text("name"),
                bonus = notice.Text("bonus"),
            };
            // A record stays in the dictionary after its id has left the queue, so a notice sent
            // again is neither queued twice nor updated.
            if (known.TryAdd(id, info))
                queue.Add(id);
        }
        // Goes out even when the notices were all known already; kind is 1 for jackpots won and 2
        // for tournaments, while 0 announces new pool values.
        if (any)
            Send(EM_GAMEEVENT.JackPotMissonOk, kind);
    }
}
