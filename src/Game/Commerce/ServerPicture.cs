using Game.Net;

namespace Game.Commerce;

/// <summary>A picture that the server names by its address. It is fetched once and kept.</summary>
public sealed class ServerPicture
{
    /// <summary>Seconds until one that doesn't come counts as come: the queue says nothing of what it refuses or drops.</summary>
    const float Patience = 10;

    readonly string m_address;

    /// <param name="folder">With its slash.</param>
    /// <param name="file">What it is kept as, unless by the digest of its address.</param>
    public ServerPicture(string folder, string address, string? file = null)
    {
        m_address = address;
        Name = folder + (file ?? PhoneHelper.CalculateMD5Hash(address));
        Files.AddDownLoadFileMap(Name, PhoneHelper.GetDownLoadMapFileName(address));
    }

    public string Name { get; }

    public bool IsStored => Files.HasPicture(Name);

    /// <summary>Fetches all of them unless all are stored. One that fails to come counts as come.</summary>
    /// <param name="then">Left out when <paramref name="view"/> is gone by then.</param>
    public static void Fetch(Component view, ServerPicture[] pictures, Action then)
    {
        if (pictures.All(picture => picture.IsStored))
        {
            Log.Info("文件都存在直接显示：" + pictures[0].Name);
            foreach (ServerPicture picture in pictures)
                Files.Renew(picture.Name);
            then();
            return;
        }
        bool isOver = false;
        int missing = pictures.Length;
        foreach (ServerPicture picture in pictures)
            Files.F_DownLoadFile(picture.m_address, picture.Name, (_, _) =>
            {
                if (--missing == 0)
                    End();
            });
        TimerUtil.Instance.StartTimer(Patience, End);

        void End()
        {
            if (isOver || !view.Exists())
                return;
            isOver = true;
            then();
        }
    }

    /// <summary>False when there is no such picture; the sprite then keeps its look.</summary>
    public bool Show(Sprite sprite, string tag = "", bool inItsOwnSize = true)
    {
        Texture? texture = Files.F_LoadImgFromResFile(Name);
        Atlases.F_ChangeImageAtlasFromResPack(sprite, Name, texture, Atlas.WholePicture, tag, inItsOwnSize);
        return texture != null;
    }

    /// <summary>Shows it for as long as a popup is open.</summary>
    public bool ShowInPopup(Sprite sprite, string tag = "active", bool inItsOwnSize = true)
    {
        bool shown = Show(sprite, tag, inItsOwnSize);
        sprite.Node.Add(new Releases(Name));
        return shown;
    }

    /// <summary>Goes with the sprite: a popup that lies below another keeps its picture when that one closes.</summary>
    sealed class Releases(string name) : Component
    {
        protected override void OnDestroy() => ViewBase.m_ControlMgr?.m_AtlasMgr.BatchReleaseCache([name]);
    }
}
