namespace Art;

/// <summary>A file for the package, by its path there, like <c>atlas/Kit.png</c>.</summary>
public sealed record Entry(string Path, byte[] Bytes);
