namespace Game.Resources;

/// <summary>Packages opened beside the one that is played, to look whether they are sound or what is in them.</summary>
sealed class PackTable
{
    readonly Dictionary<string, Package> m_packs = [];

    public bool Has(string name) => m_packs.ContainsKey(name);

    /// <summary>Forgets the packages; what was taken from them stays.</summary>
    public void Clear()
    {
        foreach (Package package in m_packs.Values)
            package.Close(keep: true);
        m_packs.Clear();
    }

    /// <param name="onlyTest">Close it again; otherwise it takes the place of all others.</param>
    /// <returns>"1", or "-1" when the file is no sound package.</returns>
    public string Open(string name, string? file, bool onlyTest)
    {
        if (file is null || Package.Open(file) is not { } package)
        {
            Log.Warning($"加载资源包{name}失败，包路径为：{file}");
            return "-1";
        }
        if (onlyTest)
            package.Close(keep: false);
        else
        {
            Clear();
            m_packs[name] = package;
        }
        return "1";
    }
}
