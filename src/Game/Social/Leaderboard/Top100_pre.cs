using static Game.Social.Leaderboard.EM_TopStyle;

namespace Game.Social.Leaderboard;

/// <summary>The best players of five boards. The parameter is the board that the player has just entered, if any.</summary>
public class Top100_pre : AlertBase, EndsOnBack
{
    /// <summary>For each tab: what the server calls it, and the texts of its title and of a first entry.</summary>
    static readonly (int Type, int Title, int Entered)[] s_boards =
        [(2, 60069, 10347), (1, 60070, 10365), (3, 60071, 10366), (4, 60072, 10367), (5, 60073, 10368)];

    /// <summary>For each tab: its plain look, its chosen one, its rules, and its light for a player who is ranked there.</summary>
    public Node[] Title = [], TitleActiveArr = [], Rules = [], TopListEff = [];

    /// <summary>The chosen looks of the periods.</summary>
    public Node ThisWeekBG = null!, ThisMonthBG = null!, AllTimeBG = null!;

    public Node WaitAnimObj = null!, TopDataInfo = null!, First = null!, InfoObj = null!;
    public Label TitleLab = null!, FirstLab = null!;
    public RowList TopList = null!;
    public TopInfoSelf_pre TopSelf = null!;
    public Clip? CloseSound;

    EM_TopStyle m_SelTop, m_SelLeft;
    int m_IfFirst;
    float m_TimeGo;

    int Tab => m_SelTop - Top1;

    protected override void ShowAlert(string Parameter) => m_IfFirst = Number(Parameter) is >= 1 and <= 5 and long board ? (int)board : 0;

    protected override void OnStart()
    {
        base.OnStart();
        Hear(EM_GAMEEVENT.AllRankOk);
        OnClickWeek();
        ShowTopInfo((EM_TopStyle)(m_IfFirst != 0 ? m_IfFirst : Settings.V_ClickTop1 is >= 2 and <= 5 ? Settings.V_ClickTop1 : 1));
        for (int tab = 0; tab < TopListEff.Length; tab++)
            TopListEff[tab].SetActive(Settings.V_ListRankEff.Contains(tab));
    }

    /// <param name="board">"1" to "5".</param>
    public void OnClickTop(string board) => ShowTopInfo((EM_TopStyle)Number(board));

    void ShowTopInfo(EM_TopStyle board)
    {
        if (board == m_SelTop)
            return;
        m_SelTop = board;
        WaitAnimObj.SetActive(true);
        TopDataInfo.SetActive(false);
        for (int tab = 0; tab < s_boards.Length; tab++)
        {
            Title[tab].SetActive(tab != Tab);
            TitleActiveArr[tab].SetActive(tab == Tab);
            Rules[tab].SetActive(tab == Tab);
        }
        TitleLab.Text = Text(s_boards[Tab].Title);
        Settings.F_GetAllPlayerRank(s_boards[Tab].Type);
    }

    /// <summary>The board has come, or won't.</summary>
    protected override void HandleEvent(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (Parameter1 == "lost")
        {
            TellIfLost();
            OnClickClose();
            return;
        }
        if (m_IfFirst != 0)
        {
            FirstLab.Text = Text(s_boards[m_IfFirst - 1].Entered);
            First.SetActive(true);
        }
        (m_IfFirst, m_TimeGo) = (0, 0);
        WaitAnimObj.SetActive(false);
        TopDataInfo.SetActive(true);
        ShowRows();
    }

    public void OnClickWeek() => ShowLeftInfo(ThisWeek);

    public void OnClickMonth() => ShowLeftInfo(ThisMonth);

    public void OnClickAll() => ShowLeftInfo(AllTime);

    void ShowLeftInfo(EM_TopStyle period)
    {
        if (period == m_SelLeft)
            return;
        m_SelLeft = period;
        ThisWeekBG.SetActive(period == ThisWeek);
        ThisMonthBG.SetActive(period == ThisMonth);
        AllTimeBG.SetActive(period == AllTime);
        if (TopDataInfo.ActiveSelf)
            ShowRows();
    }

    void ShowRows()
    {
        (Dictionary<string, SettingDB.RankInfo> board, SettingDB.RankInfo own) = m_SelLeft switch
        {
            ThisWeek => (Settings.m_WeekRankLv, Settings.F_GetWeekRankByIndexSelf()),
            ThisMonth => (Settings.m_MonthRankLv, Settings.F_GetMonthRankByIndexSelf()),
            _ => (Settings.m_RankLv, Settings.F_GetRankByIndexSelf()),
        };
        SettingDB.RankInfo[] entries = [.. board.Values];
        TopList.Build<TopInfo_pre>("top_", entries.Length, (row, index) => row.F_initTopInfo(entries[index], index % 2 == 0 ? "BgNew" : "BgNew2", m_SelLeft));
        TopSelf.F_initTopInfo(own, m_SelLeft);
    }

    protected override void OnFrame()
    {
        if (!TopDataInfo.ActiveSelf || (m_TimeGo += World.Delta) < 1)
            return;
        m_TimeGo--;
        Settings.V_WeekRankTime--;
        Settings.V_MonthRankTime--;
        foreach (TopRow row in TopList.Rows<TopRow>().Append(TopSelf))
            row.ReflushTime();
    }

    public void OnClickInfo() => InfoObj.SetActive(true);

    public void OnClickBack() => InfoObj.SetActive(false);

    public void EndFirst() => First.SetActive(false);

    /// <summary>The player's entry lies over the rules.</summary>
    public bool End()
    {
        Node? front = First.ActiveSelf ? First : InfoObj.ActiveSelf ? InfoObj : null;
        front?.SetActive(false);
        return front != null;
    }

    public override void OnClickClose()
    {
        Play(CloseSound);
        Close(EM_AlertRetVal.Cancel);
    }
}
