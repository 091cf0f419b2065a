using Game.Lobby.Guides;
using Game.Lobby.Tiles;

namespace Game.Lobby;

/// <summary>The machines of the current tab, side by side in a list that scrolls. Only those near the screen show their pictures.</summary>
public class SelScenceMgr : ViewBase, EventHandler
{
    /// <summary>How far from the middle a tile still shows.</summary>
    const float Sight = 1600;

    /// <summary>Edition 900 has narrow tiles: they begin further to the right.</summary>
    const float NarrowStart = 88;

    /// <summary>The carousel makes its tiles smaller over this distance.</summary>
    const float Depth = 4000;

    public Template MissionBoxObj = null!;
    public Template? ActivityWindowsObj, MissionJiangeObj;

    /// <summary>Holds the tiles; it lies in the part of the list that scrolls.</summary>
    public Node ChildRoot = null!;

    /// <summary>Shown while a machine is being entered.</summary>
    public Node? SlowLoading;

    /// <summary>Room behind the last tile.</summary>
    public Node? SpaceForNothing2;

    public ScrollBar? MissionBoxSlider;
    public Clip? DragBgm;
    public NewHand_pre? Newhand;

    public readonly List<MissionBox_pre> m_MissionBoxList = [];
    public readonly List<Node> m_ActivityWindowList = [], MissionJiangeList = [];
    public int m_NeedGroupNum;
    public bool canHideIcon;

    /// <summary>Hidden tiles let go of their pictures.</summary>
    public bool hideCleanIcon = true;

    ScrollPanel m_panel = null!;

    protected override void OnCreate() => m_panel = Node.Get<ScrollPanel>()!;

    protected override void OnStart()
    {
        Missions.ClearComingSoon();
        Missions.AddComingSoon();
        InitAllMissionBox();
        m_panel.DragEnded += playDragBgm;
    }

    protected override void OnDestroy() => m_panel.DragEnded -= playDragBgm;

    public void HandleEventMsg(EM_GAMEEVENT eventId, string? Parameter1, string? Parameter2) { }

    public void InitAllMissionBox()
    {
        canHideIcon = true;
        m_NeedGroupNum = Missions.V_MissionNum;
        foreach (Node piece in m_MissionBoxList.Select(tile => tile.Node).Concat(m_ActivityWindowList).Concat(MissionJiangeList))
            piece.Destroy();
        m_MissionBoxList.Clear();
        m_ActivityWindowList.Clear();
        MissionJiangeList.Clear();
        m_panel.StopMoving();
        ChildRoot.X = DB.IsMirethvaleReel ? NarrowStart : 0;

        for (int i = 0; i < m_NeedGroupNum; i++)
            InitScencePanel(i);
        foreach (int position in Missions.ActivityWindowDic.Keys)
            CreateActivityWindow(position);
        if (Missions.V_NeedMissionType == "0")
            for (int i = 0; i < Missions.MissionJiange.Count; i++)
                CreateMissionJiange(i);
        if (Missions.F_GetChapterInfoByIndex(m_NeedGroupNum - 1) is { } last && SpaceForNothing2 != null)
        {
            SpaceForNothing2.Position = new(last.IconPosX + 300, 0, 0);
            SpaceForNothing2.SetActive(true);
        }
        ShowNearTiles();
        Invoke(nameof(SetInfoLate), 0.2f);
    }

    public void InitScencePanel(int index)
    {
        Node piece = MissionBoxObj.Create(ChildRoot);
        if (!DB.IsMirethvaleReel)
            piece.Name = "MissionBox_" + index;
        if (piece.Get<MissionBox_pre>() is not { } tile)
        {
            Log.Error("场景分组序号为：" + index);
            return;
        }
        tile.F_InitMission(index, SlowLoading, false);
        m_MissionBoxList.Add(tile);
    }

    public void CreateActivityWindow(int id)
    {
        if (ActivityWindowsObj?.Create(ChildRoot) is not { } window)
            return;
        window.Name = "Activity_" + id;
        m_ActivityWindowList.Add(window);
        if (!window.Send("InitWindows", id))
            Log.Error("场景分组序号为：" + id);
    }

    public void CreateMissionJiange(int index)
    {
        if (MissionJiangeObj?.Create(ChildRoot) is not { } divider)
            return;
        divider.Name = "Jiange_" + index;
        divider.Position = new(Missions.MissionJiange[index] + 80, 0, 0);
        MissionJiangeList.Add(divider);
    }

    public void SetInfoLate()
    {
        m_panel.ClipCenter = m_panel.ClipCenter with { Y = 0 };
        m_panel.ClipSize = new(1560, 800);
        Send(EM_GAMEEVENT.missionInfoOk, "1");
    }

    protected override void OnFrame() => ShowNearTiles();

    /// <summary>Also called at once for a list that has just been made or shown: without its pictures it would flash.</summary>
    public void ShowNearTiles()
    {
        if (DB.IsMirethvaleReel || !ChildRoot.Active)
            return;
        float scrolled = m_panel.Content!.X;
        bool carousel = Phone.ScenceType == "2";
        foreach (MissionBox_pre tile in m_MissionBoxList)
        {
            float distance = Math.Abs(tile.Node.X + scrolled);
            if (carousel)
                Turn(tile, distance);
            if (distance > Sight && canHideIcon)
                Hide(tile);
            else
                Show(tile);
        }
    }

    /// <summary>In the carousel a tile shrinks as it leaves the middle.</summary>
    void Turn(MissionBox_pre tile, float distance)
    {
        float near = 1 - distance / Depth, scale = 0.75f * near;
        bool tallIcons = Phone.IconType == "2";
        if (scale <= 0.5f)
            tile.CanUpdata &= !canHideIcon;
        else if (!tile.CanUpdata)
            tile.CanUpdata = true;
        else if (tallIcons && scale >= 0.73f)
            tile.CreatEff();
        else if (tallIcons)
            tile.KillEff();
        if (tallIcons)
            tile.Node.Scale = new((1 + distance / 6000) * scale, scale, near);
    }

    void Hide(MissionBox_pre tile)
    {
        if (!tile.Node.ActiveSelf)
            return;
        tile.Node.SetActive(false);
        if (hideCleanIcon)
            tile.CleanIcon();
    }

    void Show(MissionBox_pre tile)
    {
        bool wasHidden = !tile.Node.ActiveSelf;
        if (!wasHidden && tile.HasIcon)
            return;
        tile.Node.SetActive(true);
        tile.CreaMissionIcon(false);
        if (wasHidden && hideCleanIcon)
            tile.ResetIcon();
    }

    public void SetHideIcon() => canHideIcon = true;

    public void playDragBgm()
    {
        if (Settings.V_Effect == 1 && DragBgm != null)
            Audio.F_PlayNewAudioClip(DragBgm);
        if (Newhand.Exists())
            (Newhand.StartTimeGo, Newhand.CanStart) = (0, false);
        RememberPlace();
    }

    /// <summary>The lobby opens there again after a machine.</summary>
    public void RememberPlace() => Phone.MissionBoxSliderValue = MissionBoxSlider?.Value ?? m_panel.ValueX;
}
