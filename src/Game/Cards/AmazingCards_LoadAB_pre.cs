using Game.Commerce;
using Game.Net;
using Game.Resources.ABFW;

namespace Game.Cards;

/// <summary>The album's pictures and sounds: a package for the season, and two loose pictures beside it.</summary>
public class AmazingCards_LoadAB_pre : ViewBase
{
    public const string Folder = "amazingcards";

    public static readonly string[] LoosePictures = ["AmazingCard_CardBox", "AmazingCards_Card"];

    public static AmazingCards_LoadAB_pre? Instance;

    /// <summary>Counts the loose pictures as they become ready.</summary>
    public int ABLoaderFinish;

    /// <summary>The season's package asked for last.</summary>
    public string PackName = "";

    SingleABLoader? singleABLoader;

    /// <summary>The package as popups outside the album's scene have opened it, and how many of them there are.</summary>
    SingleABLoader? m_lent;
    int m_borrowers;

    /// <summary>Card packs in replies count only while this is true: before it they couldn't be shown.</summary>
    public bool IsResoureceReadyOk => ABLoaderFinish > 1;

    static string Address => Player.AmazingCards_Enter_url;

    /// <summary>A new address gives the season a new file.</summary>
    public static string SeasonFile => $"{Folder}/{PhoneHelper.CalculateMD5Hash(Address)}.ab";

    public static string FileOf(string loosePicture) => $"{Folder}/{loosePicture}.png";

    protected override void OnCreate() => Instance = this;

    public void DownLoadImg()
    {
        string beside = Address[..(Address.LastIndexOf('/') + 1)];
        foreach (string picture in LoosePictures)
            ServerPicture.Fetch(this, [new($"{Folder}/", $"{beside}{picture}.png", $"{picture}.png")], DownFinsh_CallBack);
    }

    /// <summary>A picture that fails counts, too: the album does without it.</summary>
    public void DownFinsh_CallBack()
    {
        if (++ABLoaderFinish > 1)
            Send(EM_GAMEEVENT.AmazingCardRefresh);
    }

    public void LoadAb_CallBack(string packName)
    {
        PackName = packName;
        singleABLoader = Files.F_LoadResPack_AmazingCards(packName, $"{Folder}/{packName}.ab", ReadLoadFrished, true);
    }

    /// <param name="abName">Empty once the package is open, else the name of one that can't be read: it is fetched again.</param>
    public void ReadLoadFrished(string abName)
    {
        if (abName == "")
        {
            Send(EM_GAMEEVENT.AmazingCardRefresh);
            return;
        }
        ABLoaderFinish = 0;
        Files.F_DeleteFile(abName);
    }

    public void DisposeRes()
    {
        Files.DisposeAmazingCards();
        singleABLoader = null;
    }

    /// <summary>Opens the package for a popup in the lobby or a machine, whose cards would be blank without it.</summary>
    public void Borrow()
    {
        m_borrowers++;
        if ((m_lent ?? singleABLoader) is null && Files.F_IsExitsFileInRes(SeasonFile)
            && Package.Open(Path.Combine(DB.V_ResPath, SeasonFile), isChecked: false) is { } package)      // the album looks for damage
            m_lent = new(package);
    }

    public void GiveBack()
    {
        if (--m_borrowers > 0)
            return;
        m_lent?.DisposeALL();
        m_lent = null;
    }

    /// <summary>A texture, clip or text of the season; null when there is none.</summary>
    public object? GetObjFromResPack(string ResName, bool isCacha) => (m_lent ?? singleABLoader)?.LoadAsset(ResName, isCacha);

    /// <summary>Puts a picture of the season on a sprite, at the sprite's size; without one the sprite stays as it is.</summary>
    public void Show(Sprite sprite, string picture)
    {
        if (GetObjFromResPack(picture, true) is Texture texture)
            sprite.Whole = texture;
    }

    /// <summary>The name of a card, or with icon 0 that of its theme.</summary>
    public string NameOf(int season, int theme, int icon = 0) =>
        (GetObjFromResPack($"Names{season}", true) as string)?.Split('\n').ElementAtOrDefault(theme)?.Split('\t').ElementAtOrDefault(icon)?.Trim() ?? "";
}
