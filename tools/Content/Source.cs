namespace Content;

/// <summary>Something that a package is made of.</summary>
/// <param name="Key">Where making takes long: changes whenever the entries would.</param>
public sealed record Source(string File, string? Key, Func<IEnumerable<Entry>> Make)
{
    /// <summary>The entries to take, where not all are wanted.</summary>
    public IReadOnlySet<string>? Only { get; init; }
}
