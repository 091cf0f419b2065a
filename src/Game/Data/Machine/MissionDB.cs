using System.Xml;

namespace Game.Data.Machine;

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

    // The catalogue comes with each sync of the lobby and is never emptied.
    public override void F_InitData() { }

    public override void F_ReSetData() { }

    public override void CheckAllDataReal() { }
}
