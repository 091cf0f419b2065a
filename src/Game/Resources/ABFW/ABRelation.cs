namespace Game.Resources.ABFW;

/// <summary>The packages that one package needs, and those that need it.</summary>
public sealed class ABRelation
{
    readonly List<string> _LisAllDependenceAB = [], _LisAllReferenceAB = [];

    public void AddDependence(string abName) => Add(_LisAllDependenceAB, abName);

    /// <returns>True when none is left.</returns>
    public bool RemoveDependece(string abName) => Remove(_LisAllDependenceAB, abName);

    public List<string> GetAllDependence() => _LisAllDependenceAB;

    public void AddReference(string abName) => Add(_LisAllReferenceAB, abName);

    /// <returns>True when none is left.</returns>
    public bool RemoveReference(string abName) => Remove(_LisAllReferenceAB, abName);

    public List<string> GetAllReference() => _LisAllReferenceAB;

    static void Add(List<string> names, string name)
    {
        if (!names.Contains(name))
            names.Add(name);
    }

    static bool Remove(List<string> names, string name)
    {
        names.Remove(name);
        return names.Count == 0;
    }
}
