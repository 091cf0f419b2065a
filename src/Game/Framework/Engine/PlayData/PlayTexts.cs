namespace Game.Framework.Engine.PlayData;

/// <summary>The parts of a <see cref="PlayText"/>.</summary>
public readonly struct PlayTexts(string[] parts)
{
    public int Count => parts.Length;

    /// <summary>A part that has to be there.</summary>
    public PlayText this[int index] =>
        index < parts.Length ? new(parts[index]) : throw new FormatException($"Part {index + 1} is missing");

    /// <summary>A part that may be missing, but has to be right when it is there.</summary>
    public PlayText? Present(int index) => index < parts.Length ? new(parts[index]) : null;

    /// <summary>A part that may be missing or empty.</summary>
    public PlayText? Optional(int index) => index < parts.Length && parts[index] != "" ? new(parts[index]) : null;

    /// <summary>Everything from a section on.</summary>
    public string Rest(int index) => string.Join('_', parts[index..]);
}
