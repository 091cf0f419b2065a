using Game.Social;

namespace Game.Lobby.Widgets;

/// <summary>Lists where the player's coins have come from.</summary>
public class CoinsTrack_pre : Listening, EndsOnBack
{
    /// <summary>The list; its button opens and closes it.</summary>
    public Node Father = null!;

    public RowList Sources = null!;

    /// <summary>Stands there until the first gift has come.</summary>
    public Label Nothing = null!;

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
        Nothing.Node.SetActive(false);
        Sources.Build<CoinsTrackRow>("Source", Player.V_CoinsTrackList.Count, (row, index) => row.Show(Player.V_CoinsTrackList[index]));
    }
}
