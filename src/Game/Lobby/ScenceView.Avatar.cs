using Game.Net.Phone;

namespace Game.Lobby;

/// <summary>The player's picture: one of the built-in ones, or the one from Facebook.</summary>
public partial class ScenceView
{
    /// <summary>Stored setting: the picture shown last, "0" for the Facebook one.</summary>
    const string ShownAvatar = "PlayIconNum";

    public Sprite? HeadIcon;

    /// <summary>Around a Facebook picture.</summary>
    public Node? FBkuang;

    /// <summary>Where the Facebook picture is kept, one file for each account.</summary>
    public string PathFile = "PlayerIcon/FBIcon.png";

    string FacebookPicture => PathFile.Replace(".png", $"_{Player.InformationFBID}.png");

    bool AvatarIsNews => !World.Settings.Has(ShownAvatar) || World.Settings.Text(ShownAvatar) != Player.InfoAvatar || Player.InformationFBID != "0";

    public void SetIcon()
    {
        if (Player.InfoAvatar == "0")
            SetInfo();
        else
            ChangeIcon(Player.InfoAvatar);
    }

    public void SetInfo()
    {
        if (!Player.V_IsFbLogin || Player.InformationFBID == "0")
            ChangeIcon("0");
        else if (m_ControlMgr.m_ResHelper.F_IsExitsFileInRes(FacebookPicture))
            ChangeFBIcon();
        else
        {
            ChangeIcon("0");
            FetchFacebookPicture();
        }
    }

    void FetchFacebookPicture()
    {
        string file = FacebookPicture;
        SandboxFacebook.Picture(FaceBookHelper.GetPictureURL(Player.InformationFBID, 512, 512), (error, picture) =>
        {
            if (error != null)
            {
                Log.Info("头像获取失败，错误信息为：" + error);
                return;
            }
            m_ControlMgr.m_ResHelper.F_SaveImgFromTexture(file, picture);
            if (this.Exists())
                ChangeFBIcon();
        });
    }

    /// <param name="name">Comes from the server, so it is only taken as a number.</param>
    public void ChangeIcon(string name)
    {
        if (int.TryParse(name, out _) && Assets.Texture("Icon/" + name) is { } picture)
            ShowAvatar(picture);
        if (name != "0")
            CoinsIconOpen(false);
        RememberAvatar(name);
    }

    public void ChangeFBIcon()
    {
        if (m_ControlMgr.m_ResHelper.F_LoadImgFromResFile(FacebookPicture) is { } picture)
            ShowAvatar(picture);
        CoinsIconOpen(false);
        RememberAvatar("0");
    }

    void ShowAvatar(Texture picture)
    {
        if (!HeadIcon.Exists())
            return;
        HeadIcon.Whole = picture;
        HeadIcon.Size = new(185, 185);
    }

    void RememberAvatar(string name)
    {
        World.Settings.Set(ShownAvatar, name);
        World.Settings.Save();
    }

    public void CoinsIconOpen(bool open) => FBkuang?.SetActive(open);
}
