namespace Game.Lobby.Tiles;

/// <summary>The picture of a machine on its tile, and in popups and lists.</summary>
public class Img_MissionIcon_pre : MachinePicture
{
    /// <summary>Frames: the usual one, the one of tall pictures, of the side lists, and of the room for high bets.</summary>
    [Unused("the pictures bring their frames")]
    public Node? Kuang, Kuang2, Kuang4, KuangVip;

    /// <summary>Called when a picture shows.</summary>
    public Action? showIconCB;

    string missionName = "";
    bool m_again;

    protected override void OnCreate()
    {
        ShowPlaceholder();
        if (Missions.V_NeedMissionType == "3")
            KuangVip?.SetActive(true);
        if (Phone.IconType == "2" && Kuang != null && Kuang2 != null)
        {
            Kuang.SetActive(false);
            Kuang4?.SetActive(false);
            Kuang2.SetActive(true);
            MissionIcon.Node.Position = new(0, 20, 0);
            MissionIcon.Size = new(295, 421);
        }
        if (Global.sceneTabShowType != SceneTabShowType.Featur)
        {
            Kuang?.SetActive(false);
            Kuang4?.SetActive(true);
        }
        RememberSize();
        if (DB.IsMirethvaleReel)
            Node.Find("Kuang")?.SetActive(false);
    }

    /// <param name="isMirethsUnLock">Look once more for the stored picture in the next frame.</param>
    public void SetPicPrefab(string missionName, MissionDB.MissionInfo? record, bool isMirethsUnLock)
    {
        if (record is null)
            return;
        (this.missionName, m_again) = (missionName, isMirethsUnLock);
        string path = BuiltIn(record.name, $"{record.IconType}");
        if (ShowBuiltIn(path, path, missionName))
        {
            showIconCB?.Invoke();
            RestoreSize();
        }
        else
            ShowListed(record);
    }

    public void SetPicPrefabXiao(string missionName, MissionDB.MissionInfo? record)
    {
        if (record is null)
            return;
        string path = BuiltIn(record.name, "1");
        if (ShowBuiltIn(path, path, record.name + "_1"))
            RestoreSize();
        else
            ShowStored(Stored(record.name, "1"), SmallAddress(record.IconUrl));
    }

    public void SetPicPrefabXiaoNoDownLoad(string missionName, MissionDB.MissionInfo record)
    {
        string path = BuiltIn(record.name, "1");
        if (ShowBuiltIn(path, path, missionName))
            RestoreSize();
    }

    public override void SetPicFromRes(string m_MissionIconPath, string m_IconId, string Add)
    {
        showIconCB?.Invoke();
        base.SetPicFromRes(m_MissionIconPath, m_IconId, Add);
    }

    protected override void OnFrame()
    {
        if (!m_again)
            return;
        m_again = false;
        LoadIconFinsh_CallBack("", null);
    }

    /// <summary>Shows the picture again that <see cref="MachinePicture.CleanPic"/> has let go.</summary>
    public void ResetPic()
    {
        if (m_resKey == "")
            return;
        if (Assets.Texture(m_MissionIconPath, optional: true) is { } picture)
        {
            Apply(picture, missionName, Icon);
            RestoreSize();
            return;
        }
        showIconCB?.Invoke();
        m_MissionTexture = Files.F_LoadImgFromResFile(m_MissionIconPath);
        Apply(m_MissionTexture, Atlas.WholePicture, Icon);
    }

    public void ExcuteShowIconCB() => showIconCB?.Invoke();
}
