namespace Game.MiniGames.Scenes;

/// <summary>The game in which the player picks coins until he has missed too often.</summary>
public class SelectBoxMgr : BoxBoard
{
    public GameErr_pre ErrPanel = null!;
    public GameInfo_pre ScorePanel = null!;

    protected override long NextValue(CoveredBox box) => Picks.F_GetShowScore();

    protected override void ShowPick(CoveredBox box)
    {
        ErrPanel.F_checkDateChange();
        ScorePanel.F_changeValue();
    }

    protected override void EndGame()
    {
        foreach (CoveredBox box in m_canSelBox.Where(box => box is { V_IsOpen: true, Value: 0 }))
            box.Flash(box.ContentImg);
        base.EndGame();
    }
}
