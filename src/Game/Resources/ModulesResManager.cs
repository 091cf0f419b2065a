using Game.Net;
using Game.Resources.ABFW;

namespace Game.Resources;

/// <summary>Pictures and sounds of the timed events: packages that the server announces while an event runs.</summary>
public partial class ModulesResManager : Singleton<ModulesResManager>
{
    /// <summary>Download address of each module that the server has announced.</summary>
    public Dictionary<string, string> BrisuDownloadDir = [];

    /// <summary>The atlases that show a picture of a module, by the module's file and the picture's name.</summary>
    internal readonly Dictionary<string, List<Atlas>> ShownOn = [];

    /// <summary>How many views still use it.</summary>
    internal readonly Dictionary<string, int> Users = [];

    /// <summary>Open modules by their files.</summary>
    readonly Dictionary<string, SingleABLoader> _abMap = [];

    /// <summary>Those who wait for a module that is opening.</summary>
    readonly Dictionary<string, Action<int>?> m_waiting = [];

    readonly PackTable m_ResPack = new();

    public void Init() { }

    public void BrisuDownloadDirAdd(string key, string value) => BrisuDownloadDir[key] = value;

    /// <summary>An event with a scene of its own has a second module beside the first.</summary>
    public void AddWithScene(string key, string address)
    {
        string name = address.Replace(".ab", "");
        BrisuDownloadDirAdd(key, name + ".ab");
        BrisuDownloadDirAdd(key + "_scence", name + "_scence.ab");
    }

    /// <summary>A new address gives the module a new file.</summary>
    static string FileName(string address) => PhoneHelper.CalculateMD5Hash(address) + ".ab";

    public string ChangeMD5PathWrite(string moduleName) => FileName(BrisuDownloadDir[moduleName]);

    /// <summary>The module's file below the data folder, by which it is opened and asked.</summary>
    public string ChangeMD5PathRead(string moduleName) => $"{moduleName}/{ChangeMD5PathWrite(moduleName)}";

    public bool CheckModuleResState(string moduleName, string downUrl) => Files.F_IsExitsFileInRes($"{moduleName}/{FileName(downUrl)}");

    /// <param name="callBack">Gets 1, or 0 after a failure.</param>
    public void DownLoadModuleRes(string folder, string fileName, string downUrl, Action<int>? callBack) =>
        StartRoutine(Fetch($"{folder}/{fileName}", downUrl, callBack));

    IEnumerator<Wait> Fetch(string path, string url, Action<int>? callBack)
    {
        FunctionUtil.Log("开始下载 -> ：" + url, "ffff00");
        using WebCall call = WebCall.Get(url);
        yield return Wait.Until(() => call.IsDone);
        FunctionUtil.Log(call.Error is null ? "下载成功：" : "下载失败：" + call.Error, "ffff00");
        bool good = false;
        yield return World.Aside(() => good = call.Error is null && Files.F_SaveAB(path, call.Bytes));
        callBack?.Invoke(good ? 1 : 0);
    }

    /// <param name="moduleName">The module's file.</param>
    /// <param name="callBack">Gets 1, or 0 when the file is damaged; it is then fetched again.</param>
    public void LoadResPack(string moduleName, Action<int>? callBack)
    {
        if (Get(moduleName) != null)
        {
            FunctionUtil.Log($" 模块资源 【{moduleName}】已存在 -> 从缓存加载成功");
            callBack?.Invoke(1);
            return;
        }
        if (!m_waiting.TryAdd(moduleName, callBack))
        {
            m_waiting[moduleName] += callBack;
            return;
        }
        _abMap[moduleName] = new SingleABLoader(moduleName, failed => Opened(moduleName, failed == ""),
            Path.Combine(DB.V_ResPath, moduleName), 0);
        StartRoutine(_abMap[moduleName].LoadAssetBundle());
    }

    void Opened(string moduleName, bool good)
    {
        if (good)
            FunctionUtil.Log($" 模块资源 【{moduleName}】 -> 加载成功");
        else
        {
            _abMap.Remove(moduleName);
            Files.F_DeleteFile(moduleName);
        }
        m_waiting.Remove(moduleName, out Action<int>? waiting);
        waiting?.Invoke(good ? 1 : 0);
    }

    public void LoadModuleRes(string moduleName, Action<int>? callBack) => LoadResPack(moduleName, callBack);

    public Texture? F_GetTextureInResPack(string moduleName, string ResName) =>
        ResHelper.Found(Get(moduleName)?.Texture(ResName), "在资源包中没有找到图片：" + ResName)
            ?? Assets.Miss<Texture>($"{moduleName}/{ResName}", optional: Get(moduleName) is null);

    public Clip? F_GetAudioClipInResPack(string moduleName, string ResName) =>
        ResHelper.Found(Get(moduleName)?.Clip(ResName), "中没有找到声效：" + ResName)
            ?? Assets.Miss<Clip>($"{moduleName}/{ResName}", optional: Get(moduleName) is null);

    public string? F_GetStringInResPack(string moduleName, string ResName) =>
        ResHelper.Found(Get(moduleName)?.Text(ResName), "在资源包中没有找到配置文件：" + ResName);

    /// <summary>A texture, clip or text of this name.</summary>
    public object? getObjFromResPack(string moduleName, string ResName) => _abMap.GetValueOrDefault(moduleName)?.LoadAsset(ResName, false);

    Package? Get(string moduleName) => _abMap.GetValueOrDefault(moduleName)?.Package;

    public void DisposeResPackByName(string moduleName, bool autoUnloadUnusedAssets = true)
    {
        m_waiting.Remove(moduleName);
        if (!_abMap.Remove(moduleName, out SingleABLoader? loader))
            return;
        loader.DisposeALL();
        FunctionUtil.Log($" 模块资源 【{moduleName}】 -> 卸载成功");
    }

    public void DisposeAllAB()
    {
        foreach (string module in _abMap.Keys.ToArray())
            DisposeResPackByName(module);
    }

    /// <summary>Opens a package that came with the game, and tells a method of an object: "1" or "-1".</summary>
    public IEnumerator<Wait> GetTextureInResPack(string packName, string path, Node? callBackObj, string BackFun, bool isTestExits)
    {
        callBackObj?.Send(BackFun, m_ResPack.Open(packName, Path.Combine(DB.V_StreamPath, path), isTestExits));
        yield break;
    }

    public bool F_IsLoadResPack(string name) => m_ResPack.Has(name);

    public void F_CleanAllLoadResPack() => m_ResPack.Clear();
}
