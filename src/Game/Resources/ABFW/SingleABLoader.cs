namespace Game.Resources.ABFW;

/// <summary>Opens one package from a file and answers questions for what is in it.</summary>
/// <param name="delay">Seconds between opening and use.</param>
public sealed class SingleABLoader(string abName, DelLoadComplete? LoadComplete, string path, float delay)
{
    AssetLoader? _AssetLoader;

    /// <summary>Closed, maybe while it was still opening.</summary>
    bool m_closed;

    /// <summary>A loader for a package that is open already.</summary>
    public SingleABLoader(Package package) : this(package.Name, null, "", 0) => _AssetLoader = new(package);

    public string ABName { get; } = abName;

    /// <summary>The package, once it is open.</summary>
    public Package? Package => _AssetLoader?.Package;

    /// <summary>A routine for the owner to run.</summary>
    public IEnumerator<Wait> LoadAssetBundle()
    {
        Log.Info("加载资源包路径为：" + path);
        Package? package = null;
        Wait opened = World.Current.Aside(() => package = Package.Open(path));      // reads all of it
        yield return Wait.Seconds(delay);
        yield return opened;
        if (m_closed)
        {
            package?.Close(keep: false);
            yield break;
        }
        if (package is null)
        {
            Log.Warning($"{nameof(SingleABLoader)}/LoadAssetBundle()/WWW下载出错了，请检查！ AssetBundle URL:{path}");
            LoadComplete?.Invoke(ABName);
            yield break;
        }
        _AssetLoader = new AssetLoader(package);
        LoadComplete?.Invoke("");
    }

    public object? LoadAsset(string assetName, bool isCacha)
    {
        if (_AssetLoader != null && assetName != "")
            return _AssetLoader.LoadAsset(assetName, isCacha);
        Log.Warning($"{nameof(SingleABLoader)}/LoadAsset()/参数_AssetLoader!=null,请检查{assetName}");
        return null;
    }

    /// <summary>Closes the package; what was taken from it stays.</summary>
    public void Dispose() => Forget()?.Dispose();

    /// <summary>Closes the package with everything taken from it.</summary>
    public void DisposeALL() => Forget()?.DisposeALL();

    public List<string>? RetrivaAllAssetName() => _AssetLoader?.RetrivaAllAssetName();

    AssetLoader? Forget()
    {
        AssetLoader? loader = _AssetLoader;
        _AssetLoader = null;
        m_closed = true;
        return loader;
    }
}
