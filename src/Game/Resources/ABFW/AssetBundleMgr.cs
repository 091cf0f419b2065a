namespace Game.Resources.ABFW;

/// <summary>Loads packages with all that they depend on, scene by scene.</summary>
public class AssetBundleMgr : ViewBase
{
    static AssetBundleMgr? _Instance;

    readonly Dictionary<string, MultiABMgr> _DicAllScenes = [];

    public static AssetBundleMgr GetInstance()
    {
        if (!_Instance.Exists())
        {
            var node = new Node("_AssetBundleMgr");
            node.SetParent(null);
            _Instance = node.Add<AssetBundleMgr>();
        }
        return _Instance;
    }

    protected override void OnStart() => StartRoutine(ABManfestLoader.GetInstance().LoadMainifestFile());

    /// <param name="loadAllCompletehandle">Told once the package is open; only the first of a scene counts.</param>
    public IEnumerator<Wait> LoadAssetBundlePack(string scenesName, string abName, DelLoadComplete? loadAllCompletehandle)
    {
        if (scenesName == "" || abName == "")
            Log.Warning($"{nameof(AssetBundleMgr)}/LoadAssetBundlePack()/scenesName OR abName is null,请检查");
        yield return Wait.Until(() => ABManfestLoader.GetInstance().IsLoadFinish);
        if (ABManfestLoader.GetInstance().GetABManifest() is null)
        {
            Log.Warning($"{nameof(AssetBundleMgr)}/LoadAssetBundlePack()/_ManifestObj is null,请检查");
            yield return Wait.Frame;
        }
        if (!_DicAllScenes.TryGetValue(scenesName, out MultiABMgr? scene))
            _DicAllScenes[scenesName] = scene = new(scenesName, abName, loadAllCompletehandle);
        for (IEnumerator<Wait> steps = scene.LoadAssetBundle(abName); steps.MoveNext();)
            yield return steps.Current;
    }

    public object? LoadAsset(string scenesName, string abName, string assetName, bool isCache)
    {
        if (_DicAllScenes.TryGetValue(scenesName, out MultiABMgr? scene))
            return scene.LoadAsset(abName, assetName, isCache);
        Log.Warning($"{nameof(AssetBundleMgr)}/LoadAsset()/找不到场景名称，无法加载AB包中的资源，请检查{scenesName}");
        return null;
    }

    public void DisposeAllAssets(string scenesName)
    {
        if (_DicAllScenes.TryGetValue(scenesName, out MultiABMgr? scene))
            scene.DisposeAllAsset();
        else
            Log.Warning($"{nameof(AssetBundleMgr)}/LoadAsset()/找不到场景名称,无法释放资源，请检查{scenesName}");
    }
}
