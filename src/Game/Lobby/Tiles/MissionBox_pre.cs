using System.Numerics;

namespace Game.Lobby.Tiles;

/// <summary>One machine in the lobby: its picture, lock, badges and jackpots. A tap enters it.</summary>
public partial class MissionBox_pre : ViewBase
{
    const int ComingSoon = 100;

    /// <summary>On a large picture the tournament stands below the title.</summary>
    const float LargeRaceY = -243;

    public Node MissionIconFather = null!, JackPotFather = null!, RaceFather = null!;
    public Node? GameIconFather;
    public Template? UnionJackpot, JackpotObj, RaceObj;

    public Node? FeatureGameIcon, NewGameIcon, SuperIcon;

    [Unused("for another layout of the lobby")]
    public Node? FeatureGameIcon2;
    public Node? CommingIcon;
    public Sprite? CommingSoonHei;
    public Node? LockObj;

    [Unused("for another layout of the lobby")]
    public Node? LockHei;

    /// <summary>Darkens the whole picture of a locked machine.</summary>
    public Sprite? LockVeil;
    public Label? UnLockInfo;
    public TweenScale? LockAnim;

    /// <summary>Badges that the template holds already; they go when the machine has no use for them.</summary>
    [Unused("for another layout of the lobby")]
    public Node? JackPotG, RaceG;

    /// <summary>The machine's name on its plate; pictures over two columns bring their own.</summary>
    public Label? NameLab;
    public Sprite? NamePlate;
    public string[] PlateColors = ["violet", "blue", "magenta", "red", "orange", "green"];

    /// <summary>The tile's face in edition 900, and what it covers.</summary>
    public Template? DailyFace;
    public Node[] Plain = [];

    public MissionDB.MissionInfo m_missionInfo = null!;
    public int myIndex;

    /// <summary>Shown while a machine is being entered.</summary>
    public Node? SlowLoading;

    /// <summary>The list lets the tile move.</summary>
    public bool CanUpdata = true;

    SceneTabShowType Room => Global.sceneTabShowType;
    bool TallIcons => Phone.IconType == "2";

    /// <summary>Becomes the tile of a machine.</summary>
    /// <param name="index">The machine's place in the current tab.</param>
    /// <param name="isMirethsUnLock">The show of a newly opened machine makes this tile.</param>
    public void F_InitMission(int index, Node? SlowLoading, bool isMirethsUnLock) =>
        F_InitMission(Missions.F_GetChapterInfoByIndex(index), index, SlowLoading, isMirethsUnLock);

    public void F_InitMission(MissionDB.MissionInfo? machine, int index, Node? SlowLoading, bool isMirethsUnLock)
    {
        myIndex = index;
        this.SlowLoading = SlowLoading;
        if (machine is null)
        {
            Log.Error($"There is no machine {index}");
            return;
        }
        m_missionInfo = machine;
        Place();
        if (DB.IsMirethvaleReel)
        {
            Node.Name = "MissionBox_" + machine.Index;
            ShowDailyFace(isMirethsUnLock);
            return;
        }
        ShowRunningBadges();
        ShowName();
        ShowLock();
        ShowBadges();
    }

    void Place()
    {
        Node.Position = new(m_missionInfo.IconPosX, m_missionInfo.IconPosY, -20);
        bool carousel = Phone.ScenceType == "2";
        Node.Scale = carousel ? new(0.9f, 0.9f, 1) : new(0.93f, 0.93f, 1);
        if (GameIconFather != null)
        {
            GameIconFather.Scale = carousel ? new(1.22f, 1.22f, 1) : new(0.8f, 0.8f, 1);
            GameIconFather.Position = carousel ? new(0, -210, -20) : new(-105, 0, -20);
            if (m_missionInfo.IconType != 1)        // the corner of a higher picture
                GameIconFather.Position += new Vector3(m_missionInfo.IconType is 2 or 4 or 5 ? 0 : -104, 128, 0);
        }
        if (m_missionInfo.IconType == 3)
            RaceFather.Y = LargeRaceY;
        if (Room == SceneTabShowType.Featur)
            return;
        Node.Scale = new(0.85f);
        GameIconFather?.SetActive(false);
    }

    public MissionBox_Daily_pre? DailyScript { get; private set; }

    void ShowDailyFace(bool isMirethsUnLock)
    {
        foreach (Node piece in Plain)
            piece.SetActive(false);
        if (Attach(DailyFace, Node) is not { } face)
            return;
        float size = m_missionInfo.IconType == 3 ? 2.06f : 1;
        face.Scale = new(size, size, 1);
        if (Node.Get<TouchArea>() is { } touch)
            touch.Size = new System.Numerics.Vector2(132, 228) * size;
        DailyScript = face.Get<MissionBox_Daily_pre>();
        DailyScript?.DailInit(m_missionInfo, isMirethsUnLock);
    }

    static Node? Attach(Template? template, Node parent)
    {
        if (template?.Create(parent) is not { } piece)
            return null;
        piece.Position = Vector3.Zero;
        piece.Scale = Vector3.One;
        return piece;
    }

    void ShowName()
    {
        if (!NamePlate.Exists())
            return;
        NamePlate.Node.SetActive(m_missionInfo.IconType == 1 && m_missionInfo.askType != ComingSoon);
        NamePlate.SpriteName = "plate-" + (m_missionInfo.islcok ? "grey" : PlateColors[m_missionInfo.Id % PlateColors.Length]);
        NameLab?.Text = m_missionInfo.Title;
    }

    void ShowLock()
    {
        bool comingSoon = m_missionInfo.askType == ComingSoon, isLocked = m_missionInfo.islcok;
        CommingIcon?.SetActive(comingSoon && m_missionInfo.IconUrl != "");     // without a picture of its own the placeholder says so
        CommingSoonHei?.Node.SetActive(comingSoon);
        LockObj?.SetActive(isLocked && !comingSoon);
        LockHei?.SetActive(isLocked && TallIcons);
        if (isLocked && TallIcons && LockObj != null)
            LockObj.Position = new(165, -100, 0);
        if (!UnLockInfo.Exists())
            return;
        UnLockInfo.Enabled = isLocked && !comingSoon;
        UnLockInfo.Text = m_missionInfo.askType switch
        {
            0 => $"LV{m_missionInfo.askValue:n0}",
            1 => "FB",
            2 => $"VIP{m_missionInfo.askValue:n0}",
            _ => UnLockInfo.Text,
        };
    }

    public void CreateLockAnim()
    {
        if (!LockAnim.Exists())
            return;
        LockAnim.ResetToStart();
        LockAnim.PlayForward();
    }

    /// <summary>1 feature, as the first two of each tab are, 2 new, 7 super, 8 super and feature, 9 super and new.</summary>
    void ShowBadges()
    {
        int badge = myIndex < 2 ? 1 : m_missionInfo.isNew;
        FeatureGameIcon?.SetActive(badge is 1 or 8 && !TallIcons);
        FeatureGameIcon2?.SetActive(badge is 1 or 8 && TallIcons);
        NewGameIcon?.SetActive(badge is 2 or 9);
        SuperIcon?.SetActive(badge is 7 or 8 or 9);
        if (m_missionInfo.IconType == 1 && SuperIcon != null)
            SuperIcon.Y = 0;
    }
}
