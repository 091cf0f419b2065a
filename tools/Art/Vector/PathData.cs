namespace Art.Vector;

/// <summary>What a path element draws: an outline, or path data written by hand.</summary>
public readonly record struct PathData(string Text)
{
    public static implicit operator PathData(string text) => new(text);

    public static implicit operator PathData(Outline outline) => new(outline.Data);
}
