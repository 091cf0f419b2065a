using System.Xml;

namespace Game.Data.Machines;

/// <summary>
/// The classic pick games. The server decides the whole game at its start: the player's picks only choose which box
/// shows the next value.
/// </summary>
public partial class RedoubleDB : DataBase
{
    public string m_ScenceName = ""; // the machine whose package holds the layout
    public bool m_IsPlayMiniGame; // a game was started since the last spin
    public SelectLimtMiniGame m_miniGameInfo = new(); // layout of the classic scenes
    public MiniGameBase? m_NewGameData; // layout and result of the data-driven game; null for a classic one
    public XmlDocument m_xmlDoc = new();

    public List<string> m_PointSort = []; // what the boxes hold, in the order in which they are opened
    public int m_selectScore; // the next of them
    public int m_SelectTime; // picks made
    public int m_SelectMax; // picks allowed
    public bool m_isPlayEnd; // later values don't count any more
    public long m_PlayerScore;
    public int m_errNum; // empty boxes opened

    // The total, for each of those who take it off: credit, the console's count, the check of a finished game, a win held back
    public long m_GetScoreNum, m_ShowPlayerMiniGameGet, m_ShowPlayerMiniGameGetSpc, m_GetScoreNumTemp;

    // A game of several stages: the values of each, and how many picks it allows
    public List<List<int>> m_ScencePoint = [];
    public List<int> m_ScenceErr = [];

    // Labels of the multiplier game
    public string V_LeftPicks = "0", V_LeftMutil = "x1";

    public bool V_IsPlayedMiniGame { get => m_IsPlayMiniGame; set => m_IsPlayMiniGame = value; }
    public SelectLimtMiniGame V_GetGamePos => m_miniGameInfo;
    public MiniGameBase? V_NewMiniGameInfo => m_NewGameData;
    public int V_StopGameStepNum => m_SelectMax;
    public long V_SelectReward => m_PlayerScore;
    public int V_GetErrNum => m_errNum;
    public long V_GetAllReward { get => m_GetScoreNum; set => m_GetScoreNum = value; }
    public long V_PlayMiniGameGet { get => m_ShowPlayerMiniGameGet; set => m_ShowPlayerMiniGameGet = value; }
    public long V_PlayMiniGameGetSpc { get => m_ShowPlayerMiniGameGetSpc; set => m_ShowPlayerMiniGameGetSpc = value; }
    public long V_GetScoreNumTemp { get => m_GetScoreNumTemp; set => m_GetScoreNumTemp = value; }

    public override void F_InitData() { }

    public override void F_ReSetData() { }

    public override void CheckAllDataReal() { }

    /// <summary>Before the scene of the game loads.</summary>
    public void F_InitMiniGame()
    {
        m_IsPlayMiniGame = true;
        m_ScenceName = Machine.name;
        GetMiniGameXml();
    }

    /// <param name="failed">Called when no answer comes; there is no event then.</param>
    public void F_GetMiniGameInfo(Action? failed = null)
    {
        ResetGameInfo();
        Post("speacial", (xml, document) =>
        {
            MiniInfo_CallBack(xml, document);
            if (xml == Reply.Failed)
                failed?.Invoke();
        }, ("sid", Machine.Id), ("aid", Player.V_FBAccount));
    }

    public void ResetGameInfo()
    {
        m_PointSort.Clear();
        m_SelectTime = m_selectScore = m_errNum = 0;
        m_PlayerScore = 0;
        m_isPlayEnd = false;
    }

    public void MiniInfo_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Reply.Open(xml, tmpXmlDoc, out Reply result))
            return;
        m_xmlDoc = result.Document;
        if (result.Name != "result")
        {
            Send(EM_GAMEEVENT.miniGameOk, "-1");
            return;
        }
        if (m_NewGameData != null)
            m_NewGameData.GameData = result.AddTo(m_NewGameData.GameData ?? []);
        else if (Machine.GameType is EM_MiniGameType.Selectlimit or EM_MiniGameType.SelectSame or EM_MiniGameType.SelectMutli)
        {
            m_PointSort = [.. result.Split("num").Texts()];
            m_SelectMax = result.Int("endFlag");
            if (Machine.GameType == EM_MiniGameType.SelectMutli)
                (V_LeftPicks, V_LeftMutil) = ((m_SelectMax + 1).ToString("n0"), "x1");
        }
        else
        {
            CleanScenceInfo();
            ScenceSplitInfo(result.Text("num"), result.Text("endFlag"));
        }
        m_GetScoreNum = m_ShowPlayerMiniGameGet = m_ShowPlayerMiniGameGetSpc = result.Long("win");
        UnseenPrize.TakeGame(result);
        Send(EM_GAMEEVENT.miniGameOk, "1");
    }

    /// <summary>Opens the next box of a game that ends after some picks.</summary>
    public long F_GetShowScore()
    {
        long value = m_selectScore < m_PointSort.Count ? Number(m_PointSort[m_selectScore++]) : 0;
        if (!m_isPlayEnd)
            m_PlayerScore += value;
        if (value == 0)
            m_errNum++;
        CountPick();
        Send(EM_GAMEEVENT.miniGameChange);
        return value;
    }

    /// <summary>Opens the next box of the multiplier game: coins, -1 for a multiplier (M_k), -2 for more picks (P_k).</summary>
    public int F_GetGameSelNum()
    {
        int found = 0;
        if (m_selectScore < m_PointSort.Count)
        {
            found = Open(m_PointSort[m_selectScore++].Split('_'));
            if (found > 0 && !m_isPlayEnd)
                m_PlayerScore += found;
        }
        else
            Log.Error("当前选择次数大于可选次数");
        V_LeftPicks = (m_SelectMax - m_SelectTime).ToString("n0");
        CountPick();
        return found;
    }

    int Open(string[] box)
    {
        switch (box)
        {
            case ["M", string multiplier]:
                V_LeftMutil = "x" + multiplier;
                return -1;
            case ["P", string picks]:
                m_SelectMax = (int)Number(picks);
                return -2;
            case [_, _]:
                return 0;
            default:
                return (int)Number(box[0]);
        }
    }

    static long Number(string text) => new Fields(text, ',', "num").Long(0);

    /// <summary>The pick after the last one allowed still counts.</summary>
    void CountPick()
    {
        m_isPlayEnd |= m_SelectTime >= m_SelectMax;
        m_SelectTime++;
    }

    public List<int>? F_GetGameNumInfoByScence(int num) => m_ScencePoint.ElementAtOrDefault(num);

    public int F_GEtGameEndInfoByScence(int num) => m_ScenceErr.ElementAtOrDefault(num);

    public void CleanScenceInfo()
    {
        m_ScencePoint.Clear();
        m_ScenceErr.Clear();
    }

    /// <summary>Stages joined by "|", the values of each by ",".</summary>
    public void ScenceSplitInfo(string num, string end)
    {
        foreach (Fields stage in new Fields(num, '|', "num").Each(','))
            m_ScencePoint.Add(stage.Ints());
        m_ScenceErr.AddRange(new Fields(end, '|', "endFlag").Ints());
    }
}
