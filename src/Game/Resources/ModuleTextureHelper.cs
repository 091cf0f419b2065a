namespace Game.Resources;

/// <summary>
/// Fills the pictures of an event's view from the event's module. Views share a module: the last one that goes closes it.
/// </summary>
public partial class ModuleTextureHelper : ViewBase
{
    public string moduleName = "";

    /// <summary>Names of pictures, one for each atlas; one that is missing or empty is the atlas's own name.</summary>
    public List<string> picNames = [];

    /// <summary>Atlases whose texture comes from the module.</summary>
    public List<Atlas> picMaterials = [];

    /// <summary>Modules that must be on the disk, too.</summary>
    public List<string> dependencyAB = [];

    readonly List<string> _keys = [];

    /// <summary>What was opened; meanwhile the server may have announced another file.</summary>
    string m_file = "";

    static ModulesResManager Modules => ModulesResManager.Instance;
    static Dictionary<string, List<Atlas>> _materialManager => Modules.ShownOn;
    static Dictionary<string, int> _materialCountManager => Modules.Users;

    /// <param name="callBack">Gets 1 once the pictures are there, 0 when they are not to be had this time.</param>
    public void LoadModuleRes(Action<int>? callBack)
    {
        bool complete = CheckDependencyABState();
        if (!Modules.BrisuDownloadDir.ContainsKey(moduleName) || !IsHere(moduleName))
        {
            callBack?.Invoke(0);
            return;
        }
        m_file = Modules.ChangeMD5PathRead(moduleName);
        Modules.LoadResPack(m_file, state =>
        {
            if (!this.Exists())
                return;
            bool good = state == 1 && complete;
            if (good)
                Refresh();
            callBack?.Invoke(good ? 1 : 0);
        });
    }

    public bool CheckDependencyABState() =>
        dependencyAB.Where(Modules.BrisuDownloadDir.ContainsKey).Aggregate(true, (all, module) => IsHere(module) && all);

    /// <summary>Fetches a module that is missing, for the next time.</summary>
    static bool IsHere(string module)
    {
        string address = Modules.BrisuDownloadDir[module];
        if (Modules.CheckModuleResState(module, address))
            return true;
        Modules.DownLoadModuleRes(module, Modules.ChangeMD5PathWrite(module), address,
            state => Log.Info($"【{module}】 {(state == 1 ? "下载完成" : "下载失败")} ... "));
        return false;
    }

    public void Refresh()
    {
        for (int i = 0; i < picMaterials.Count; i++)
        {
            string name = i < picNames.Count && picNames[i] != "" ? picNames[i] : picMaterials[i].Name;
            if (Modules.F_GetTextureInResPack(m_file, name) is not { } texture)
                continue;
            picMaterials[i].Texture = texture;
            string key = $"{m_file}_{name}";
            _keys.Add(key);
            CheckRecordedRefrence(key, picMaterials[i]);
        }
    }

    public void CheckRecordedRefrence(string key, Atlas picMaterial)
    {
        _materialManager.TryAdd(key, []);
        _materialManager[key].Add(picMaterial);
        _materialCountManager[key] = _materialCountManager.GetValueOrDefault(key) + 1;
    }

    public Clip? GetAudioClip(string ResName) => m_file == "" ? null : Modules.F_GetAudioClipInResPack(m_file, ResName);

    protected override void OnDestroy() => CheckRelease();

    public void CheckRelease()
    {
        bool cleared = false;
        foreach (string key in _keys)
            if (_materialCountManager.ContainsKey(key) && --_materialCountManager[key] < 1)
            {
                _materialManager.Remove(key, out List<Atlas>? atlases);
                atlases?.ForEach(atlas => atlas.Texture = null);
                _materialCountManager.Remove(key);
                cleared = true;
            }
        if (cleared)
            CheckReleaseModuleAB();
    }

    public void CheckReleaseModuleAB()
    {
        if (!_materialManager.Keys.Any(key => key.Contains(moduleName)))
            Modules.DisposeResPackByName(m_file);
    }
}
