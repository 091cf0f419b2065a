using System.Xml;
using Game.Net;

namespace Game.Lobby.Tiles;

/// <summary>
/// A sprite with the picture of a machine: the built-in one, else the stored one, else the one from the server, which is fetched.
/// Until there is one it shows that the machine is coming soon.
/// </summary>
public abstract class MachinePicture : ViewBase
{
    protected const string Icon = "ICON";

    public Sprite MissionIcon = null!;
    public Texture? m_MissionTexture;

    /// <summary>Size of the sprite in the template; 0 until it is known.</summary>
    public float OldX, OldY;

    /// <summary>Where the picture in use comes from, and the key under which its atlas is kept.</summary>
    public string m_MissionIconPath = "";
    protected string m_resKey = "";

    protected virtual bool PixelPerfect => !DB.IsMirethvaleReel;

    /// <summary>The picture isn't fetched once the lobby's ration of pictures is used up.</summary>
    protected virtual bool IsRationed => true;

    /// <summary>Some have a picture already: of their template, or since they were made in a hidden list.</summary>
    protected void ShowPlaceholder()
    {
        if (MissionIcon.SpriteName.Contains("CommingSoon"))
            Atlases.SetCommonSoonIcon(MissionIcon, MissionIcon.SpriteName);
    }

    protected void RememberSize() => (OldX, OldY) = (MissionIcon.Width, MissionIcon.Height);

    protected void RestoreSize()
    {
        if (OldX != 0)
            MissionIcon.Size = new(OldX, OldY);
    }

    /// <summary>Shows a built-in picture, if there is one of that name.</summary>
    protected bool ShowBuiltIn(string path, string key, string spriteName)
    {
        if (Assets.Texture(path, optional: true) is not { } picture)
            return false;
        (m_MissionIconPath, m_resKey) = (path, key);
        Apply(picture, spriteName, Icon);
        return true;
    }

    /// <summary>The picture that the catalogue names, which may come packed.</summary>
    protected void ShowListed(MissionDB.MissionInfo record)
    {
        if (record.IconUrl == "")
            return;         // still to come
        string path = Stored(record.name, $"{record.IconType}") + (record.IconUrl.EndsWith(".ab") ? ".ab" : "");
        Files.AddDownLoadFileMap(path, PhoneHelper.GetDownLoadMapFileName(record.IconUrl));
        Files.ConvertABToLowerURL(ref record.IconUrl);
        ShowStored(path, record.IconUrl);
    }

    /// <summary>Shows the stored picture, or asks the server for it.</summary>
    protected void ShowStored(string path, string address)
    {
        m_MissionIconPath = path;
        if (Files.F_IsExitsFileInRes(path))
            SetPicFromRes(path, Icon, "");
        else if (!Files.DownloadIcon(address, path, LoadIconFinsh_CallBack) && !IsRationed)
            Files.F_DownLoadFile(address, path, LoadIconFinsh_CallBack);
    }

    public virtual void SetPicFromRes(string m_MissionIconPath, string m_IconId, string Add)
    {
        m_resKey = Add + m_MissionIconPath;
        m_MissionTexture = Files.F_LoadImgFromResFile(m_MissionIconPath);
        Apply(m_MissionTexture, Atlas.WholePicture, m_IconId);
    }

    protected virtual void Apply(Texture? picture, string spriteName, string tag) =>
        Atlases.F_ChangeImageAtlasFromResPack(MissionIcon, m_resKey, picture, spriteName, tag, PixelPerfect);

    /// <summary>A failed download leaves what shows.</summary>
    public void LoadIconFinsh_CallBack(string reply, XmlDocument? document)
    {
        if (this.Exists() && Files.F_IsExitsFileInRes(m_MissionIconPath))
            SetPicFromRes(m_MissionIconPath, Icon, "");
    }

    public void CleanPic()
    {
        if (MissionIcon.Atlas is null || MissionIcon.SpriteName.Contains("CommingSoon"))
            return;
        m_MissionTexture = null;
        Atlases.RemoveResCache(m_resKey);
        MissionIcon.Atlas = null;
    }

    protected static string BuiltIn(string machine, string kind) => $"MissionIcon/{kind}/{machine}_{kind}";

    protected static string Stored(string machine, string kind) => $"icon/{machine}_{kind}.png";

    /// <summary>The machine's small picture lies beside the one that the catalogue names.</summary>
    protected static string SmallAddress(string iconUrl) =>
        iconUrl.LastIndexOf('_') is >= 0 and int end ? iconUrl[..end] + "_1.png" : iconUrl;
}
