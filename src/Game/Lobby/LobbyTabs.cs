namespace Game.Lobby;

/// <summary>The row of tabs over the list: it lights the current one and leads to each, wherever the player is.</summary>
public class LobbyTabs : ViewBase
{
    public SceneTabBtns_pre Rooms = null!;
    public ScencePanelController_pre Lists = null!;

    /// <summary>The tabs in the order of their numbers, each with an object "On" and an object "Off".</summary>
    public Node[] Tabs = [];

    /// <summary>Invites to the tournaments, once the player may take part.</summary>
    public Label Invitation = null!;

    string m_shown = "";

    bool InRoom => Global.sceneTabShowType != SceneTabShowType.Featur;

    protected override void OnFrame()
    {
        if (m_shown == Missions.V_NeedMissionType)
            return;
        m_shown = Missions.V_NeedMissionType;
        Invitation.Text = Player.V_Level < Player.TournamentsOpenLvl ? $"OPENS AT LEVEL {Player.TournamentsOpenLvl}" : "BEAT THE OTHERS";
        foreach ((int number, Node tab) in Tabs.Index())
        {
            tab.Find("On")?.SetActive(number.ToString() == m_shown);
            tab.Find("Off")?.SetActive(number.ToString() != m_shown);
        }
    }

    public void OnClickFeatured()
    {
        if (InRoom)
            Rooms.OnClickToggle();
        else
            Lists.OnClickFeatur();
    }

    public void OnClickTournaments() => Rooms.ShowRoom(SceneTabShowType.Tournament);

    public void OnClickJackpots()
    {
        if (InRoom)
            Rooms.OnClickToggle();
        Lists.OnClickJackpot();
    }

    public void OnClickHighRollers() => Rooms.OnClickHighLimitDirect();
}
