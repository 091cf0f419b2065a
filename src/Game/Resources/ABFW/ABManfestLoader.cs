namespace Game.Resources.ABFW;

/// <summary>Reads once which packages depend on which.</summary>
public sealed class ABManfestLoader
{
    static ABManfestLoader? _Instance;

    readonly string _StrManifestPath = $"{PathTools.GetWWWPath()}/{PathTools.GetPlatfromName()}{ABDefine.ASSETBUNDLE_MANIFEST}.ab";
    Package? _ABReadManifest;

    /// <summary>By package those that it needs, in the order in which they are loaded.</summary>
    Dictionary<string, string[]>? _ManifestObj;

    public bool IsLoadFinish { get; private set; }

    public static ABManfestLoader GetInstance() => _Instance ??= new();

    public IEnumerator<Wait> LoadMainifestFile()
    {
        _ABReadManifest = Package.Open(_StrManifestPath);
        yield return Wait.Frame;
        if (_ABReadManifest is null)
        {
            Log.Warning($"{nameof(ABManfestLoader)}/LoadMainifestFile()/WWW下载出错，请检查！ __StrManifestPath={_StrManifestPath}");
            yield break;
        }
        _ManifestObj = _ABReadManifest.Text(ABDefine.ASSETBUNDLE_MANIFEST)?
            .Split('\n', StringSplitOptions.RemoveEmptyEntries)
            .Select(row => row.TrimEnd('\r').Split('\t'))
            .ToDictionary(row => row[0], row => row[1..]);
        IsLoadFinish = true;
    }

    public IReadOnlyDictionary<string, string[]>? GetABManifest()
    {
        if (!IsLoadFinish)
            Log.Warning($"{nameof(ABManfestLoader)}/GetABManifest()/_IsLoadFinish=false! Manifest没有加载完，请检查");
        else if (_ManifestObj is null)
            Log.Warning($"{nameof(ABManfestLoader)}/GetABManifest()/_ManifestObj=null! 请检查");
        return _ManifestObj;
    }

    /// <summary>Null for a package that isn't listed.</summary>
    public string[]? RetrivalDependce(string abName) => _ManifestObj?.GetValueOrDefault(abName);

    public void Dispose()
    {
        _ABReadManifest?.Close(keep: false);
        _Instance = null;
    }
}
