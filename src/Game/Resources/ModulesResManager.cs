using Game.Resources.ABFW;

namespace Game.Resources;

/// <summary>Pictures and sounds of the timed events: packages that the server announces while an event runs.</summary>
public partial class ModulesResManager : Singleton<ModulesResManager>
{
    /// <summary>Download address of each module that the server has announced.</summary>
    public Dictionary<string, string> BrisuDownloadDir = [];

    /// <summary>Open modules by their files.</summary>
    readonly Dictionary<string, SingleABLoader> _abMap = [];

    static ResHelper Files => ViewBase.m_ControlMgr.m_ResHelper;

    public void Init() { }

    public void BrisuDownloadDirAdd(string key, string value) => BrisuDownloadDir[key] = value;

    /// <summary>An event with a scene of its own has a second module beside the first.</summary>
    public void AddWithScene(string key, string address)
    {
        string name = address.Replace(".ab", "");
        BrisuDownloadDirAdd(key, name + ".ab");
        BrisuDownloadDirAdd(key + "_scence", name + "_scence.ab");
    }

    // ---------------------------------------------------------------- files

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
        bool good = call.Error is null && Files.F_SaveAB(path, call.Bytes);
        callBack?.Invoke(good ? 1 : 0);
    }

    // ---------------------------------------------------------------- open modules

    /// <param name="moduleName">The module's file.</param>
    /// <param name="callBack">Gets 1, or 0 when the file is damaged; it is then fetched again.</param>
    public void LoadResPack(string moduleName, Action<int>? callBack)
    {
        if (_abMap.ContainsKey(moduleName))
        {
            callBack?.Invoke(1);
            return;
        }
        var loader = new SingleABLoader(moduleName, failed =>
        {
            if (failed != "")
            {
                _abMap.Remove(moduleName);
                Files.F_DeleteFile(moduleName);
            }
            callBack?.Invoke(failed == "" ? 1 : 0);
        }, Path.Combine(ViewBase.m_ControlMgr.m_DBMgr.V_ResPath, moduleName), 0);
        _abMap[moduleName] = loader;
        StartRoutine(loader.LoadAssetBundle());
    }

    public Texture? F_GetTextureInResPack(string moduleName, string ResName) => Get(moduleName)?.Texture(ResName);

    public Clip? F_GetAudioClipInResPack(string moduleName, string ResName) => Get(moduleName)?.Clip(ResName);

    public string? F_GetStringInResPack(string moduleName, string ResName) => Get(moduleName)?.Text(ResName);

    Package? Get(string moduleName) => _abMap.GetValueOrDefault(moduleName)?.Package;

    public void DisposeResPackByName(string moduleName, bool autoUnloadUnusedAssets = true)
    {
        if (_abMap.Remove(moduleName, out SingleABLoader? loader))
            loader.DisposeALL();
    }

    public void DisposeAllAB()
    {
        foreach (string module in _abMap.Keys.ToArray())
            DisposeResPackByName(module);
    }
}
