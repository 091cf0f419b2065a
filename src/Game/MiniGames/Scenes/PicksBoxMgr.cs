namespace Game.MiniGames.Scenes;

/// <summary>The game in which the player opens as many boxes as he has drawn before.</summary>
public class PicksBoxMgr : BoxBoard
{
    /// <summary>The first stage is the draw.</summary>
    const int Stage = 1;

    public LastPicksNum_pre PicksNumPanel = null!;
    public GameInfo_pre ScorePanel = null!;

    long m_GetGoldNum;

    protected override int ToldLastPick => Picks.F_GEtGameEndInfoByScence(Stage);

    protected override long NextValue(CoveredBox box) => Picks.F_GetGameNumInfoByScence(Stage)?.ElementAtOrDefault(m_OpenTime) ?? 0;

    protected override void ShowPick(CoveredBox box)
    {
        PicksNumPanel.F_checkDateChange();
        ScorePanel.F_ChangeToValue(m_GetGoldNum += box.Value);
    }
}
