namespace Game.MiniGames.Scenes;

/// <summary>The coins picked so far. Boxes that are turned over after the end don't change it.</summary>
public class GameInfo_pre : PickPiece, EventHandler
{
    public Label ScoreLab = null!;

    bool m_isEnd;

    protected override void OnCreate()
    {
        RegisterEventHandle(EM_GAMEEVENT.miniGameEnd, this);
        Place(Node, GamePos.scor);
        Dress(ScoreLab, GamePos.LabSize, GamePos.LabColor);
        ScoreLab.Text = "0";
    }

    public void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2) => m_isEnd = true;

    public void F_changeValue() => F_ChangeToValue(Picks.V_SelectReward);

    public void F_ChangeToValue(long value)
    {
        if (!m_isEnd)
            Write(ScoreLab, $"{value:n0}");
    }
}
