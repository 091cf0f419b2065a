namespace Game.Classic.Console;

/// <summary>The button that opens and closes the pages of the machine's rules.</summary>
public class PlayTableMgr : ViewBase
{
    const string Ground = "MissionGroup_BG";

    /// <summary>Seconds in which a second click belongs to the first.</summary>
    const double DoubleClick = 0.5;

    public Node? PlayTableButton1;
    public Template PlayTableBGPre = null!;
    public Node PlayTableBGPlane = null!;

    /// <summary>The pages; hidden until they are first opened.</summary>
    public Node PlayTable = null!;

    public string m_BackGround = "PlayTable";

    double m_clicked = -DoubleClick;

    protected override void OnStart()
    {
        if (Slots.V_PlayerTable.Button == "2")
            PlayTableButton1?.SetActive(false);
    }

    public void OnClickPlayTable()
    {
        Send(EM_GAMEEVENT.ClickAmazingTips);
        if (World.Now - m_clicked < DoubleClick)
            return;
        m_clicked = World.Now;
        if (World.Find(Ground).Exists())
        {
            World.Find("PlayTablePanel")?.Send("OnClickBackToGame");
            return;
        }
        Node ground = PlayTableBGPre.Create(PlayTableBGPlane);
        ground.Name = Ground;
        PlayTable.SetActive(true);
        ground.Get<PlayTableSonBG_pre>()!.m_PlayTable = PlayTable;
        PlayTable.Get<PlayTablePanel_pre>()!.F_InitPlayTable(ground, m_BackGround);
        Phone.GetEventTrack("click_info", "CLICK", "UI", 1);
    }
}
