namespace Game.Resources.ABFW;

/// <summary>The packages of one scene, each loaded after those it depends on, and all closed together.</summary>
public sealed class MultiABMgr(string scenesName, string abName, DelLoadComplete? loadAllABPackCompleteHandle)
{
    const float SettleTime = 0.5f;

    readonly Dictionary<string, SingleABLoader> _DicSingleABLoaderCache = [];
    readonly Dictionary<string, ABRelation> _DicABRelation = [];
    bool m_disposed;

    /// <summary>What a package needs and who needs it; null when it was never asked for.</summary>
    public ABRelation? Relation(string abName) => _DicABRelation.GetValueOrDefault(abName);

    public IEnumerator<Wait> LoadAssetBundle(string abName)
    {
        if (m_disposed)
            yield break;
        _DicABRelation.TryAdd(abName, new());
        foreach (string needed in ABManfestLoader.GetInstance().RetrivalDependce(abName) ?? [])
        {
            _DicABRelation[abName].AddDependence(needed);
            for (IEnumerator<Wait> steps = LoadReference(needed, abName); steps.MoveNext();)
                yield return steps.Current;
        }
        if (m_disposed)
            yield break;
        if (_DicSingleABLoaderCache.ContainsKey(abName))
        {
            CompleteLoadAB(abName);
            yield break;
        }
        var loader = new SingleABLoader(abName, failed => CompleteLoadAB(abName), $"{PathTools.GetWWWPath()}/{abName}", SettleTime);
        _DicSingleABLoaderCache[abName] = loader;
        for (IEnumerator<Wait> steps = loader.LoadAssetBundle(); steps.MoveNext();)
            yield return steps.Current;
    }

    /// <summary>A package that was asked for before only remembers who else needs it.</summary>
    public IEnumerator<Wait> LoadReference(string abName, string refABName)
    {
        bool known = !_DicABRelation.TryAdd(abName, new());
        _DicABRelation[abName].AddReference(refABName);
        return known ? Enumerable.Empty<Wait>().GetEnumerator() : LoadAssetBundle(abName);
    }

    /// <summary>The caller hears of the package that he asked for, not of those that it needs.</summary>
    void CompleteLoadAB(string name)
    {
        Log.Info($"{nameof(MultiABMgr)}/当前完成abName：{name}的加载");
        if (name == abName)
            loadAllABPackCompleteHandle?.Invoke(name);
    }

    public object? LoadAsset(string abName, string assetName, bool isCache)
    {
        if (_DicSingleABLoaderCache.TryGetValue(abName, out SingleABLoader? loader))
            return loader.LoadAsset(assetName, isCache);
        Log.Warning($"{nameof(MultiABMgr)}/LoadAsset()/找不到AB包，无法加载，请检查! abName ={abName} assetName{assetName}");
        return null;
    }

    /// <summary>Closes all; nothing more can be loaded here.</summary>
    public void DisposeAllAsset()
    {
        Log.Info($"{nameof(MultiABMgr)}: {scenesName}");
        m_disposed = true;
        foreach (SingleABLoader loader in _DicSingleABLoaderCache.Values)
            loader.DisposeALL();
        _DicSingleABLoaderCache.Clear();
        _DicABRelation.Clear();
    }
}
