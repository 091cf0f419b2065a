using Game.Resources.ABFW;

namespace Game.Resources;

/// <summary>Opening packages: the one of the machine being entered or played, and beside it the card album's.</summary>
public partial class ResHelper
{
    const float SettleTime = 0.5f;

    List<string>? m_HasMissionResName;
    SingleABLoader? _LoadObj, _LoadObjAmazingCards;

    // ---------------------------------------------------------------- what is there

    /// <summary>The machines that come with the game.</summary>
    public void InitHasMissionResInfo() =>
        m_HasMissionResName = [.. m_ControlMgr.m_DBMgr.F_GetStrById(50010).Split(',')];

    public bool F_IsHasMissionRes(string MissionName) => m_HasMissionResName?.Contains(MissionName.ToLowerInvariant()) ?? false;

    public bool F_IsExitsResPackFile(string packName) => F_IsExitsFileInRes($"ms3/{packName.ToLowerInvariant()}.ab");

    public bool F_IsExitsFileInFile(string packName) => F_IsExitsFileInStream($"ms3/{packName}.ab");

    // ---------------------------------------------------------------- open and close

    public SingleABLoader? F_LoadResPack(string name, string path, DelLoadComplete LoadComplete, bool isAmazingCardsAB)
    {
        if (!isAmazingCardsAB)
        {
            DisposeResPack();
            path = path.ToLowerInvariant();
        }
        SingleABLoader loader = Open(name, path, LoadComplete, isAmazingCardsAB ? null : package => Assets.Add(package));
        if (isAmazingCardsAB)
            return loader;
        _LoadObj = loader;
        return null;
    }

    public SingleABLoader F_LoadResPack_AmazingCards(string name, string path, DelLoadComplete LoadComplete, bool isAmazingCardsAB) =>
        _LoadObjAmazingCards = Open(name, isAmazingCardsAB ? path : path.ToLowerInvariant(), LoadComplete, null);

    SingleABLoader Open(string name, string path, DelLoadComplete complete, Action<Package>? opened)
    {
        Log.Info("开始加载AB包:" + name);
        string? file = Locate(path, F_IsHasMissionRes(name) ? m_ControlMgr.m_DBMgr.V_StreamPath : null);
        SingleABLoader loader = null!;
        loader = new SingleABLoader(path, result =>
        {
            if (loader.Package is { } package)
                opened?.Invoke(package);
            complete(result);
        }, file ?? "", SettleTime);
        StartRoutine(loader.LoadAssetBundle());
        return loader;
    }

    /// <summary>Closes the machine's package with everything taken from it.</summary>
    public void DisposeResPack()
    {
        if (_LoadObj is null)
            return;
        Log.Info("卸载AB包");
        _LoadObj.DisposeALL();
        _LoadObj = null;
    }

    public void DisposeAmazingCards()
    {
        _LoadObjAmazingCards?.DisposeALL();
        _LoadObjAmazingCards = null;
    }

    /// <summary>Machines are opened one at a time: the open one is all there is to close.</summary>
    public void F_CleanAllLoadResPack() => DisposeResPack();

    // ---------------------------------------------------------------- look-up

    /// <param name="packName">Only for the log.</param>
    public Texture? F_GetTextureInResPack(string packName, string ResName, bool isCacha = true) =>
        Found(Package?.Texture(ResName), packName, "中没有找到图片：" + ResName);

    /// <param name="packName">Only for the log.</param>
    public Clip? F_GetAudioClipInResPack(string packName, string ResName, bool isCacha = true) =>
        Found(Package?.Clip(ResName), packName, "中没有找到声效：" + ResName);

    /// <param name="packName">Only for the log.</param>
    public string? F_GetStringInResPack(string packName, string ResName) =>
        Found(Package?.Text(ResName), packName, "中没有找到配置文件：" + ResName);

    /// <summary>The machine's package, while it is open.</summary>
    public Package? Package
    {
        get => _LoadObj?.Package;
        set => _LoadObj = value is null ? null : new(value);
    }

    static T? Found<T>(T? thing, string packName, string complaint) where T : class
    {
        if (thing is null)
            Log.Info("在资源包：" + packName + complaint);
        return thing;
    }

    public bool F_CheckTextureInResPack(string packName, string textureName) => Package?.Texture(textureName) != null;

    public bool F_CheckTextureInMissionResPack(string textureName) => F_CheckTextureInResPack(m_ControlMgr.m_DBMgr.PackName, textureName);

    public bool CheckTextureExitInCurMission(string texName) =>
        m_ControlMgr.m_DBMgr.m_slotsDB.V_NowMission != null && F_CheckTextureInMissionResPack(texName);

    /// <summary>A built-in template of the classic machines.</summary>
    public Template? LoadOldGamePre(string preName) => Assets.Template("_OldGamePres/" + preName);

    public Template? DynamicLoadPre(string preName) => Assets.Template("_DynamicLoad/" + preName);
}
