namespace Game.Lobby.Tiles;

/// <summary>The large picture of a machine while it loads.</summary>
public class Img_MissionIconLoad_pre : MachinePicture
{
    /// <summary>Client version from which portrait machines have a picture of their own.</summary>
    const float PortraitPictures = 11.2f;

    public MissionDB.MissionInfo? m_missionInfo;
    public string imgType = "7";

    bool Portrait => m_missionInfo is { StandOnEnd: 1 } && DB.ServerVersion() >= PortraitPictures;

    protected override bool PixelPerfect => true;
    protected override bool IsRationed => !DB.IsMirethvaleReel;

    protected override void OnStart()
    {
        m_missionInfo = Machine;
        if (m_missionInfo is null)
            return;
        if (m_missionInfo.StandOnEnd != 1)
            Node.Scale = new(1.1f);
        imgType = Portrait ? "8" : "7";
        SetPicPrefab("", m_missionInfo);
    }

    protected override void OnDestroy() => Atlases.BatchReleaseCache([m_resKey], autoCallGc: true);

    public void SetPicPrefab(string missionName, MissionDB.MissionInfo record)
    {
        string name = $"{record.name}_{imgType}";
        if (!ShowBuiltIn(BuiltIn(record.name, imgType), name, name))
            ShowStored(Stored(record.name, imgType), $"{record.IconUrl[..(record.IconUrl.LastIndexOf('/') + 1)]}{name}.png");
    }

    protected override void Apply(Texture? picture, string spriteName, string tag)
    {
        base.Apply(picture, spriteName, tag);
        MissionIcon.Size = Portrait ? new(684, 748) : new(680, 512);
        MissionIcon.Node.SetActive(true);
        World.Find("Img_MissionIconNew")?.SetActive(false);
    }
}
