using Game.Resources.ABFW;

namespace Game.Resources;

/// <summary>Opening packages: the one of the machine being entered or played, and beside it the card album's.</summary>
public partial class ResHelper
{
    const float SettleTime = 0.5f;

    List<string>? m_HasMissionResName;
    SingleABLoader? _LoadObj, _LoadObjAmazingCards;
    readonly PackTable m_ResPack = new();

    /// <summary>The machines that come with the game.</summary>
    public void InitHasMissionResInfo() => m_HasMissionResName = [.. Text(50010).Split(',')];

    public bool F_IsHasMissionRes(string MissionName) => m_HasMissionResName?.Contains(MissionName.ToLowerInvariant()) ?? false;

    public bool F_IsExitsResPackFile(string packName) => F_IsExitsFileInRes(PackFile(packName));

    /// <summary>A machine that needn't be fetched. A package of another size than the server tells is that of an older version.</summary>
    public bool HasPackage(MissionDB.MissionInfo machine) => F_IsHasMissionRes(machine.name)
        || F_IsExitsResPackFile(machine.name) && (machine.FileSize == 0 || new FileInfo(Locate(PackFile(machine.name))!).Length == machine.FileSize);

    static string PackFile(string machine) => $"ms3/{machine.ToLowerInvariant()}.ab";

    public bool F_IsExitsFileInFile(string packName) => F_IsExitsFileInStream($"ms3/{packName}.ab");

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
        string? file = Locate(path, F_IsHasMissionRes(name) ? DB.V_StreamPath : null);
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
        Log.Info("卸载AB包 : " + _LoadObj.ABName);
        _LoadObj.DisposeALL();
        _LoadObj = null;
    }

    public void DisposeAmazingCards()
    {
        _LoadObjAmazingCards?.DisposeALL();
        _LoadObjAmazingCards = null;
    }

    /// <summary>Opens a package beside the machine's, and tells a method of an object: "1" or "-1".</summary>
    /// <param name="isTestExits">Only see whether it opens.</param>
    public IEnumerator<Wait> GetTextureInResPack(string packName, string path, Node? callBackObj, string BackFun, bool isTestExits)
    {
        bool builtIn = F_IsHasMissionRes(packName);
        if (isTestExits && !builtIn)
        {
            callBackObj.OrNull()?.Send(BackFun, "1");
            yield return Wait.Frame;
        }
        string result = m_ResPack.Open(packName, Locate(path, builtIn ? DB.V_StreamPath : null), isTestExits);
        callBackObj.OrNull()?.Send(BackFun, result);
    }

    public bool F_IsLoadResPack(string name) => m_ResPack.Has(name);

    /// <summary>The machine's own package stays open: one that shows an event in a scene of its own comes back to it.</summary>
    public void F_CleanAllLoadResPack() => m_ResPack.Clear();

    /// <param name="packName">Only for the log.</param>
    public Texture? F_GetTextureInResPack(string packName, string ResName, bool isCacha = true, bool optional = false) =>
        Found(Package?.Texture(ResName), $"在资源包：{packName}中没有找到图片：{ResName}") ?? Assets.Miss<Texture>(ResName, optional || Package is null);

    /// <param name="packName">Only for the log.</param>
    public Clip? F_GetAudioClipInResPack(string packName, string ResName, bool isCacha = true, bool optional = false) =>
        Found(Package?.Clip(ResName), $"在资源包：{packName}中没有找到声效：{ResName}") ?? Assets.Miss<Clip>(ResName, optional || Package is null);

    /// <param name="packName">Only for the log.</param>
    public string? F_GetStringInResPack(string packName, string ResName) =>
        Found(Package?.Text(ResName), $"在资源包：{packName}中没有找到配置文件：{ResName}");

    /// <summary>The machine's package, while it is open.</summary>
    public Package? Package
    {
        get => _LoadObj?.Package;
        set => _LoadObj = value is null ? null : new(value);
    }

    internal static T? Found<T>(T? thing, string complaint) where T : class
    {
        if (thing is null)
            Log.Info(complaint);
        return thing;
    }

    /// <summary>A texture, clip or text of this name.</summary>
    public object? getObjFromResPack(string packName, string ResName, bool isCacha) =>
        Found(_LoadObj?.LoadAsset(ResName, isCacha), "___________要找的资源为空:" + ResName);

    public bool F_CheckTextureInResPack(string packName, string textureName)
    {
        bool found = Package?.Texture(textureName) != null;
        FunctionUtil.Log($"F_CheckTextureInResPack -> packName:{packName} +textureName:{textureName} isExist:{found}", "ffffff");
        return found;
    }

    public bool F_CheckTextureInMissionResPack(string textureName) => F_CheckTextureInResPack(Machine?.name ?? "", textureName);

    public bool CheckTextureExitInCurMission(string texName) => Machine != null && F_CheckTextureInMissionResPack(texName);

    /// <summary>A built-in template of the classic machines.</summary>
    public Template? LoadOldGamePre(string preName) => Assets.Template("_OldGamePres/" + preName);

    public Template? DynamicLoadPre(string preName) => Assets.Template("_DynamicLoad/" + preName);
}
