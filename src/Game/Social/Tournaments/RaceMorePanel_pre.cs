namespace Game.Social.Tournaments;

/// <summary>The details of the tournament: three tabs, below which the chosen list slides open.</summary>
public class RaceMorePanel_pre : Listening
{
    public enum EM_ShowRaceInfo { None, Reward, Rank, History }

    /// <summary>Cover the lit look of their tabs.</summary>
    public Sprite Img_RewardBtnFont = null!, Img_RankBtnFont = null!, Img_HistoryBtnFont = null!;

    /// <summary>Slide the whole panel in, and the lists.</summary>
    public TweenPosition OpenCloseAnim = null!, MoreInfoOpen = null!;

    public RaceReward_pre RewardInfo = null!;
    public RaceRank_pre RankInfo = null!;
    public RaceHistory_pre HistoryInfo = null!;

    /// <summary>The lists are sliding shut.</summary>
    public bool m_StartClose;

    EM_ShowRaceInfo m_MoreType;

    protected override void OnStart() => Hear(EM_GAMEEVENT.RaceInfoChange);

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2) => ShowMoreInfo();

    public void F_SetMorePanel(bool isShow)
    {
        if (m_MoreType != EM_ShowRaceInfo.None)
        {
            m_StartClose = true;
            MoreInfoOpen.PlayReverse();
        }
        m_MoreType = EM_ShowRaceInfo.None;
        ShowMoreInfo();
        OpenCloseAnim.Play(isShow);
    }

    public void OnClickReward() => Choose(EM_ShowRaceInfo.Reward);

    public void OnClickRank() => Choose(EM_ShowRaceInfo.Rank);

    public void OnClickHistory() => Choose(EM_ShowRaceInfo.History);

    void Choose(EM_ShowRaceInfo tab)
    {
        if (m_StartClose || tab == m_MoreType)
            return;
        bool isOpen = m_MoreType != EM_ShowRaceInfo.None;
        m_MoreType = tab;
        if (isOpen)
            ShowMoreInfo();
        else
            MoreInfoOpen.PlayForward();
    }

    public void MoreInfoPlayEnd()
    {
        m_StartClose = false;
        ShowMoreInfo();
        foreach (RowList list in Node.GetAllInChildren<RowList>())
            list.ShowTop();
    }

    void ShowMoreInfo()
    {
        Show(EM_ShowRaceInfo.Reward, Img_RewardBtnFont, RewardInfo.Node, RewardInfo.F_InitAllReward);
        Show(EM_ShowRaceInfo.Rank, Img_RankBtnFont, RankInfo.Node, RankInfo.F_InitAllRank);
        Show(EM_ShowRaceInfo.History, Img_HistoryBtnFont, HistoryInfo.Node, HistoryInfo.F_InitAllHistory);
    }

    void Show(EM_ShowRaceInfo tab, Sprite cover, Node body, Action fill)
    {
        cover.Enabled = tab != m_MoreType;
        body.SetActive(tab == m_MoreType);
        if (tab == m_MoreType)
            fill();
    }
}
