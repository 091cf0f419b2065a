namespace Game.Resources;

/// <summary>
/// Fills the pictures of an event's view from the event's module. Views share a module: the last one that goes closes it.
/// </summary>
public partial class ModuleTextureHelper : ViewBase
{
    /// <summary>All atlases that show a picture of a module, by the module's file and the picture's name.</summary>
    static readonly Dictionary<string, List<Atlas>> _materialManager = [];

    public string moduleName = "";

    /// <summary>Names of pictures, one for each atlas; one that is missing or empty is the atlas's own name.</summary>
    public List<string> picNames = [];

    /// <summary>Atlases whose texture comes from the module.</summary>
    public List<Atlas> picMaterials = [];

    /// <summary>Modules that must be on the disk, too.</summary>
    public List<string> dependencyAB = [];

    readonly List<(string Key, Atlas Atlas)> _keys = [];

    static ModulesResManager Modules => ModulesResManager.Instance;

    string ModuleFile => Modules.ChangeMD5PathRead(moduleName);

    /// <param name="callBack">Gets 1 once the pictures are there, 0 when they are not to be had this time.</param>
    public void LoadModuleRes(Action<int>? callBack)
    {
        bool complete = CheckDependencyABState();
        if (!Modules.BrisuDownloadDir.ContainsKey(moduleName) || !IsHere(moduleName))
        {
            callBack?.Invoke(0);
            return;
        }
        Modules.LoadResPack(ModuleFile, state =>
        {
            bool good = state == 1 && complete && this.Exists();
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
            Atlas atlas = picMaterials[i];
            string name = i < picNames.Count && picNames[i] != "" ? picNames[i] : atlas.Name;
            if (Modules.F_GetTextureInResPack(ModuleFile, name) is not { } texture)
                continue;
            atlas.Texture = texture;
            string key = $"{ModuleFile}_{name}";
            _keys.Add((key, atlas));
            (_materialManager.TryGetValue(key, out List<Atlas>? users) ? users : _materialManager[key] = []).Add(atlas);
        }
    }

    public Clip? GetAudioClip(string ResName) =>
        Modules.BrisuDownloadDir.ContainsKey(moduleName) ? Modules.F_GetAudioClipInResPack(ModuleFile, ResName) : null;

    protected override void OnDestroy()
    {
        bool cleared = false;
        foreach ((string key, Atlas atlas) in _keys)
        {
            if (!_materialManager.TryGetValue(key, out List<Atlas>? users) || !users.Remove(atlas) || users.Count > 0)
                continue;
            atlas.Texture = null;
            _materialManager.Remove(key);
            cleared = true;
        }
        if (cleared && !_materialManager.Keys.Any(key => key.Contains(moduleName)))
            Modules.DisposeResPackByName(ModuleFile);
    }
}
