namespace Game.Social.Tournaments;

/// <summary>The head of the tournament panel: pool, prize ranks, and the time, which it counts down between the server's replies.</summary>
public class RaceNoFBLoginPanel_pre : ViewBase
{
    const string m_GreenBack = "RaceTimeFont", m_YellowBack = "RaceTimeYello", m_RedBack = "RaceTimeRed";
    const int LastSeconds = 10;

    public Label GameRewardPool = null!, GameRewardNum = null!, GameEndTime = null!;

    /// <summary>Has a bar of each colour.</summary>
    public Node GameEndProg = null!;

    public Clip? RaceStopAudio;
    public RaceEndMove_pre MoveEndRace = null!;
    public RaceRank_pre RankInfo = null!;

    bool m_IsRaceBegin;
    float m_Refresh;

    static RaceDB.RaceInfo m_raceInfo => Race.V_GetRaceInfo;

    public void InitRaceBegin()
    {
        m_IsRaceBegin = true;
        ShowRaceInfo();
    }

    protected override void OnFrame()
    {
        if (!m_IsRaceBegin || (m_Refresh += World.Delta) < 1)
            return;
        m_Refresh--;
        m_raceInfo.m_endLenth = Math.Max(0, m_raceInfo.m_endLenth - 1);
        ShowRaceInfo();
        if (m_raceInfo.m_endLenth <= LastSeconds)
            Play(RaceStopAudio);
        if (m_raceInfo.m_endLenth < 1)
            EndRace();
    }

    void EndRace()
    {
        m_IsRaceBegin = false;
        Race.V_JustEndRace = true;
        MoveEndRace.RaceEndMove();
        RankInfo.CleanBox();
        Race.V_IsOpenRace = false;
        Send(EM_GAMEEVENT.RaceOpenValue);
    }

    void ShowRaceInfo()
    {
        GameRewardPool.Text = m_raceInfo.m_poolNum;
        GameRewardNum.Text = $"TOP {Race.V_GetReawardNum} WIN";
        ShowRaceProg();
    }

    void ShowRaceProg()
    {
        int left = m_raceInfo.m_endLenth;
        float passed = 1 - Share(left, m_raceInfo.m_raceLenth);
        GameEndProg.ShowLook(passed <= 0.7f ? m_GreenBack : passed <= 0.9f ? m_YellowBack : m_RedBack);
        GameEndProg.GetInChildren<Slider>()?.Value = passed;
        GameEndTime.Text = left > LastSeconds ? TimeSpan.FromSeconds(left).ToString() : left.ToString();
    }
}
