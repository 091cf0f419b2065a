using System.Xml;

namespace Game.Data.Machines;

/// <summary>The lobby's catalogue of machines ("mission" means a machine), by tab, and the notices of its ticker.</summary>
public partial class MissionDB : DataBase
{
    public List<float> MissionJiange = []; // x positions of the dividers drawn between groups of tiles of the main tab
    public Dictionary<int, ActivityWindowInfo> ActivityWindowDic = []; // promotion tiles of the current list, by the machine Id they follow
    public Dictionary<int, ActivityWindowInfo> ActivityWindowDic0 = []; // promotion tiles of tab 0
    public Dictionary<int, ActivityWindowInfo> ActivityWindowDic3 = []; // promotion tiles of tab 3
    public SortedDictionary<int, MissionInfo> m_MissionDic = []; // the current list
    public int UnLockMissionNum; // number of unlocked machines counted by the last sync
    public MissionInfo MissionEmpty = new(); // placeholder record
    public string m_MissionType = "0"; // tab code of the root/slots element being parsed
    public XmlDocument m_xmlDoc = new(); // the document read last
    public int m_NowGroupIndexVal; // lobby group index
    public int m_NeedIndexVal;
    public float m_NowMissionVal; // saved lobby scroll position
    public int m_WantEnterMission = -1; // index of the machine whose entry is under way
    public int m_IconIndex;
    public List<string> m_ComingSoon = []; // names of machines announced as coming soon
    public int m_UnlockValue; // value formatted into the machine-locked error text
    public Dictionary<int, List<int>> m_MissionPool = []; // jackpot pool id → Ids of the machines sharing that pool
    public List<string> m_ScenceJackPotIndex = []; // queue of jackpot-win notice ids not yet shown by the ticker
    public Dictionary<string, ScenceJackPotInfo> m_ScenceJackPot = []; // every jackpot-win notice received, by id
    public MissionInfo? unLockMission_Daily; // in edition 900, the last machine of the sync whose ioState is 2
    public List<string> m_ScenceTournamentIndex = []; // queue of tournament notice ids not yet shown
    public Dictionary<string, ScenceJackPotInfo> m_ScenceTournament = []; // every tournament notice received, by id
    public string V_NeedMissionType = "0"; // tab code of the current list
    public SortedDictionary<int, MissionInfo> m_MissionDic0 = [], m_MissionDic1 = [], m_MissionDic2 = []; // the tabs
    public SortedDictionary<int, MissionInfo> m_MissionDic3 = [], m_MissionDic4 = [], m_MissionDic5 = [];

    public int V_MissionNum => m_MissionDic.Count;
    public int V_WantEnterMission { get => m_WantEnterMission; set => m_WantEnterMission = value; }
    public int V_UnlockValue { get => m_UnlockValue; set => m_UnlockValue = value; }
    public int V_NeedIndexVal { get => m_NeedIndexVal; set => m_NeedIndexVal = value; }
    public float V_MissionIndex { get => m_NowMissionVal; set => m_NowMissionVal = value; }
    public int V_IconIndex { get => m_IconIndex; set => m_IconIndex = value; }
    public List<string> V_ComingSoon => m_ComingSoon;

    public int V_GroupScoreIndex
    {
        get => m_NowGroupIndexVal;
        set => Settings.V_LastShowGroup = m_NowGroupIndexVal = value;
    }

    // The catalogue comes with each sync of the lobby and is never emptied.
    public override void F_InitData() { }

    public override void F_ReSetData() { }

    public override void CheckAllDataReal() { }

    public MissionInfo? F_GetChapterInfoById(int id) => FindById(machine => machine.Id == id, id);

    /// <summary>Notices name a machine without its thousands.</summary>
    public MissionInfo? F_GetChapterInfoById2(int id) => FindById(machine => machine.Id % 1000 == id, id);

    public MissionInfo? F_GetChapterInfoByName(string name) => Find(machine => machine.name == name);

    MissionInfo? FindById(Func<MissionInfo, bool> matches, int id)
    {
        MissionInfo? found = Find(matches);
        if (found is null)
            Log.Error("没有找到对应id下的章节信息，章节序号为：" + id);
        return found;
    }

    /// <summary>In the list that the lobby shows, then in all tabs.</summary>
    MissionInfo? Find(Func<MissionInfo, bool> matches) => Tabs.Prepend(m_MissionDic).SelectMany(tab => tab.Values).FirstOrDefault(matches);

    /// <param name="index">Place in the list, not the machine's own Index.</param>
    public MissionInfo? F_GetChapterInfoByIndex(int index) => index < 0 ? null : m_MissionDic.Values.ElementAtOrDefault(index);

    /// <summary>Opens the machines that a level opens.</summary>
    public void CheckIsMissionIsOpen(int level)
    {
        foreach (MissionInfo machine in m_MissionDic.Values)
            if (machine.askType == 0 && machine.askValue <= level)
                machine.islcok = false;
    }

    public void F_ChangeMissionFreeSpin(int id, bool isAdd, int time)
    {
        if (m_MissionDic.TryGetValue(id, out MissionInfo? machine))
            machine.FreeTime += isAdd ? time : -time;
    }

    public void F_GetMissionDownload(int level) { }

    public List<int>? F_GetMissionPool(int id) => m_MissionPool.GetValueOrDefault(id);

    public void ClearComingSoon() => m_ComingSoon.Clear();

    public void AddComingSoon() => m_ComingSoon.AddRange(["RazizivErad", "VevivodIrevi"]);

    public void DelComingSoon(string name) => m_ComingSoon.Remove(name);
}
