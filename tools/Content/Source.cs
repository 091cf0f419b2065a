namespace Content;

/// <summary>Something that a package is made of.</summary>
/// <param name="Key">Where making takes long: changes whenever the entries would.</param>
public sealed record Source(string File, string? Key, Func<IEnumerable<Entry>> Make)
{
    /// <summary>About how long making takes, beside the others.</summary>
    public double Effort { get; init; }

    /// <summary>What its entry is called here; others may have the same under another name.</summary>
    public string? Name { get; init; }
}
