namespace Content;

/// <summary>A file inside a package.</summary>
public readonly record struct Entry(string Name, byte[] Bytes);
