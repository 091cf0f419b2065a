namespace Game.Resources.ABFW;

/// <summary>Looks things up in an open package and remembers those that are asked for often.</summary>
public sealed class AssetLoader(Package package)
{
    readonly Dictionary<string, object> _Ht = [];

    public Package Package => package;

    /// <summary>A texture, clip or text of this name, in this order.</summary>
    public object? LoadAsset(string assetName, bool isCache)
    {
        if (_Ht.TryGetValue(assetName, out object? known))
            return known;
        object? asset = (object?)package.Texture(assetName) ?? (object?)package.Clip(assetName) ?? package.Text(assetName);
        if (asset != null && isCache)
            _Ht[assetName] = asset;
        return asset;
    }

    /// <summary>Closes the package; what was taken from it stays.</summary>
    public void Dispose() => Close(keep: true);

    /// <summary>Closes the package with everything taken from it.</summary>
    public void DisposeALL() => Close(keep: false);

    void Close(bool keep)
    {
        Assets.Remove(package);
        package.Close(keep);
        _Ht.Clear();
    }

    public List<string> RetrivaAllAssetName() =>
        [.. new[] { "texture", "sound", "text", "atlas", "template" }.SelectMany(package.Names)];
}
