using Game.Net;

namespace Game.Resources;

/// <summary>Atlases made while the game runs, from pictures that it loads. Each has a key; every scene change ends them all.</summary>
public partial class AtlasManager : ViewBase
{
    const string Missing = "没有找到指定资源，无法创建图像";

    readonly Dictionary<string, Atlas> m_resDic = [];

    /// <summary>How many use an atlas, for those that are released by their users.</summary>
    readonly Dictionary<string, int> m_resDicRefCountMap = [];

    /// <summary>Shows a picture and counts its use, which <see cref="RemoveResCache"/> takes back.</summary>
    /// <param name="tex">May be missing when the key is known.</param>
    /// <param name="tagname">What the picture belongs to.</param>
    public void F_ChangeImageAtlasFromResPack(Sprite? sprite, string? resKey, Texture? tex, string spriteName = Whole, string tagname = "",
        bool autoMakePixelPerfect = true)
    {
        if (!sprite.Exists() || string.IsNullOrEmpty(resKey) || CreatRes(resKey, tex, spriteName) is not { } atlas)
            return;
        m_resDicRefCountMap[resKey] = m_resDicRefCountMap.GetValueOrDefault(resKey) + 1;
        Show(sprite, atlas, spriteName, autoMakePixelPerfect);
    }

    public void RemoveResCache(string? key)
    {
        if (string.IsNullOrEmpty(key))
            return;
        if (m_resDicRefCountMap.TryGetValue(key, out int count) && count > 1)
        {
            m_resDicRefCountMap[key] = count - 1;
            return;
        }
        m_resDicRefCountMap.Remove(key);
        if (m_resDic.Remove(key, out Atlas? atlas))
            atlas.Destroy();
    }

    public void BatchReleaseCache(IEnumerable<string?> keys, bool autoCallGc = false)
    {
        foreach (string? key in keys)
            RemoveResCache(key);
    }

    /// <summary>A stored or built-in picture by its path without extension.</summary>
    public void F_ChangeImageAtlas(Sprite? Image, string ImagePath, string SpriteName = Whole, string TagetName = "") =>
        F_ChangeImageFromTexture2d(Image, F_IsImgInResDic(ImagePath, SpriteName) ? null : GetPngTexture(ImagePath), ImagePath, SpriteName, TagetName);

    public void F_ChangeImageFromTexture2d(Sprite? Image, Texture? TextureData, string ImageName, string SpriteName = Whole, string TagetName = "")
    {
        if (!Image.Exists() || ImageName == "" || CreatRes(ImageName, TextureData, SpriteName) is not { } atlas)
            Log.Info($"{Missing},图像路径：{ImageName}");
        else
            Show(Image, atlas, SpriteName, pixelPerfect: true);
    }

    /// <summary>A part of a stored or built-in picture, in its pixels from the top left.</summary>
    public void F_ChangePartImageAtlas(Sprite? Image, string ImagePath, string SpriteName, float ImageRect_m_XMin, float ImageRect_m_YMin,
        float ImageRect_m_Width, float ImageRect_m_Height, string TagetName = "")
    {
        var part = ((int)ImageRect_m_XMin, (int)ImageRect_m_YMin, (int)ImageRect_m_Width, (int)ImageRect_m_Height);
        if (Image.Exists() && CreatRes(ImagePath, GetPngTexture(ImagePath), SpriteName, part) is { } atlas)
            Show(Image, atlas, SpriteName, pixelPerfect: true);
    }

    /// <summary>A picture by its address, fetched anew and kept nowhere.</summary>
    public void F_ChangeImageAtlasFromWeb(Sprite Image, string Url) => StartRoutine(Fetch(Image, Url));

    IEnumerator<Wait> Fetch(Sprite image, string url)
    {
        using WebCall call = WebCall.Get(url);
        yield return Wait.Until(() => call.IsDone);
        if (call.Error is null && image.Exists() && Pictures.Read(url, call.Bytes) is { } picture)
            F_ChangeImageFromTexture2d(image, picture, "web/" + Path.GetFileNameWithoutExtension(url));
    }

    /// <summary>Another picture for the frames of an animation: an atlas with the sprites of <paramref name="AnimAtlas"/>.</summary>
    public Atlas? F_ChangeAnimFromTexture2d(Texture? TextureData, string ImageName, Atlas? AnimAtlas, string TagetName = "")
    {
        if (!TextureData.Exists() || ImageName == "" || !AnimAtlas.Exists())
        {
            Log.Info(Missing);
            return null;
        }
        return F_IsResInResDic(ImageName) ?? copyNewRes(ImageName, TextureData, AnimAtlas);
    }

    Atlas copyNewRes(string key, Texture texture, Atlas frames) => m_resDic[key] = frames.With(key, texture);

    /// <summary>Shows another picture in place of the sprite's own atlas texture, in its natural size.</summary>
    public void F_ChangeImageTexture(Sprite? Image, Texture? LoadPng)
    {
        if (!Image.Exists() || !LoadPng.Exists() || !Image.Atlas.Exists())
            return;
        Image.Atlas.Texture = LoadPng;
        Image.MakePixelPerfect();
    }

    public void F_ChangeImageTexture(Sprite? Image, string ImagePath) => F_ChangeImageTexture(Image, GetPngTexture(ImagePath));

    public void SetPropIcon(Sprite? sprite, string propName) => SetIcon(sprite, "resource_prop_", "Props/", propName, "prop", true);

    public void SetVipIcon(Sprite? sprite, string propName) => SetIcon(sprite, "resource_Vip_", "Vip/", propName, "vip", false);

    public void SetCommonSoonIcon(Sprite? sprite, string propName) =>
        SetIcon(sprite, "CommingSoonIcon_", "CommingSoonIcon/", propName, "CommingSoon", false);

    void SetIcon(Sprite? sprite, string key, string folder, string name, string spriteName, bool pixelPerfect) =>
        F_ChangeImageAtlasFromResPack(sprite, key + name, Assets.Texture(folder + name), spriteName, "", pixelPerfect);

    /// <summary>The name of a picture's only sprite.</summary>
    const string Whole = Atlas.WholePicture;

    public bool F_IsImgInResDic(string ImagePath, string spriteName) => F_IsResInResDic(ImagePath)?.Find(spriteName) != null;

    public Atlas? F_IsResInResDic(string ResName) => m_resDic.GetValueOrDefault(ResName).OrNull();

    /// <summary>The atlas of a key. One that doesn't know the sprite yet gets it, on the picture that it has or else on this one.</summary>
    /// <param name="part">Left, top, width and height of the sprite; null is the whole picture.</param>
    Atlas? CreatRes(string key, Texture? texture, string spriteName, (int X, int Y, int Width, int Height)? part = null)
    {
        Atlas? known = F_IsResInResDic(key);
        if (known?.Find(spriteName) != null)
            return known;
        if (!texture.Exists())
            return null;
        texture = known?.Texture ?? texture;
        var (x, y, width, height) = part ?? (0, 0, texture.Width, texture.Height);
        var sprite = new AtlasSprite(spriteName, x, y, width, height, default, default, (width, height), default);
        return m_resDic[key] = new Atlas(key, [.. known?.Sprites ?? [], sprite], 1, texture);
    }

    static void Show(Sprite sprite, Atlas atlas, string spriteName, bool pixelPerfect)
    {
        sprite.Atlas = atlas;
        sprite.SpriteName = spriteName;
        if (pixelPerfect)
            sprite.MakePixelPerfect();
    }

    /// <summary>A downloaded picture, one that came with the game as a file, or one of the built-in ones.</summary>
    public Texture? GetPngTexture(string PathName) =>
        Files.F_LoadImgFromResFile(PathName + ".png")
        ?? Files.F_LoadImgFromStreamFile(PathName + ".png")
        ?? Assets.Texture(PathName);

    public void F_RemoveAllAtlas()
    {
        foreach (Atlas atlas in m_resDic.Values)
            atlas.Destroy();
        m_resDic.Clear();
        m_resDicRefCountMap.Clear();
    }
}
