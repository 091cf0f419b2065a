using Game.Net;
using Game.Net.StandIns;

namespace Game.Social;

/// <summary>Another player's picture on a sprite: a built-in one, else the one from Facebook, which is fetched once.</summary>
public class Head : ViewBase
{
    /// <summary>The picture of a player who has none.</summary>
    public Texture? Unknown;

    /// <summary>The size of the picture that is asked for.</summary>
    public int Pixels = 64;

    readonly HashSet<string> m_asked = [];
    string m_FBID = "";

    Sprite Face => Node.Get<Sprite>()!;

    /// <param name="avatar">Comes from the server, so it is only taken as a number.</param>
    public void Show(string facebookId, string avatar = "0")
    {
        Texture? builtIn = Number(avatar) is not 0 and long number ? Assets.Texture($"Icon/{number}") : null;
        bool isLoggedOut = facebookId == Player.InformationFBID && !Player.V_IsFbLogin;     // the lobby doesn't show his face, either
        m_FBID = builtIn is null && facebookId != "0" && !isLoggedOut ? facebookId : "";
        if (m_FBID != "" && Atlases.F_IsImgInResDic(m_FBID, Atlas.WholePicture))
        {
            ShowKept(m_FBID, null);
            return;
        }
        Face.ShowPicture(builtIn ?? Unknown);
        if (m_FBID != "" && m_asked.Add(m_FBID))
            SandboxFacebook.Picture(FaceBookHelper.GetPictureURL(facebookId, Pixels, Pixels), (error, picture) => Take(facebookId, error, picture));
    }

    /// <summary>Shows the picture at an address, which is downloaded to a file unless that is there.</summary>
    public void ShowFile(string address, string file)
    {
        if (Files.F_IsExitsFileInRes(file))
            Load();
        else
            Files.F_DownLoadFile(address, file, (_, _) => Load());

        void Load()
        {
            if (this.Exists())
                Face.ShowPicture(Files.F_LoadImgFromResFile(file));
        }
    }

    void Take(string facebookId, string? error, Texture? picture)
    {
        Log.Info(error is null ? "头像加载完成" : "头像获取失败，错误信息为：" + error);
        if (error is null && this.Exists() && facebookId == m_FBID)     // the row may show somebody else by now
            ShowKept(facebookId, picture);
    }

    void ShowKept(string facebookId, Texture? picture)
    {
        var size = Face.Size;
        Atlases.F_ChangeImageFromTexture2d(Face, picture, facebookId, Atlas.WholePicture, "FBHead");
        Face.Size = size;
    }
}
