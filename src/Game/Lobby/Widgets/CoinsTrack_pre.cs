namespace Game.Lobby.Widgets;

/// <summary>Lists where the player's coins have come from.</summary>
public class CoinsTrack_pre : Listening, EndsOnBack
{
    /// <summary>The list; its button opens and closes it.</summary>
    public Node Father = null!;

    public Label[] m_TrackTitleLab = [], m_TrackValueLab = [];

    protected override void OnStart()
    {
        safeUseDB();
        Hear(EM_GAMEEVENT.CoinsTrack);
    }

    public void OnClickTrack()
    {
        Father.SetActive(!Father.ActiveSelf);
        if (Father.ActiveSelf)
            Player.F_GetCoinsTrack();
    }

    public void OnClickClose() => Father.SetActive(false);

    public bool End()
    {
        bool isOpen = Father.ActiveSelf;
        OnClickClose();
        return isOpen;
    }

    public override void HandleEventMsg(EM_GAMEEVENT eventId, string? Parameter1, string? Parameter2)
    {
        if (eventId != EM_GAMEEVENT.CoinsTrack)
            return;
        List<LevelDB.CoinsTrack> sources = Player.V_CoinsTrackList;
        for (int row = 0; row < m_TrackTitleLab.Length; row++)
        {
            LevelDB.CoinsTrack? source = sources.ElementAtOrDefault(row);
            m_TrackTitleLab[row].Text = source?.m_CoinsTrackTitle ?? "";
            m_TrackValueLab[row].Text = source is null ? "" : $"+{source.m_CoinsTrackValue:n0}";
        }
    }
}
