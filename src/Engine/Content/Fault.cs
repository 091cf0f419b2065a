namespace Engine.Content;

/// <summary>Something wrong in a piece of content, and where a person finds it.</summary>
public readonly record struct Fault(Place Place, string Text)
{
    public override string ToString() => $"{Place}: error: {Text}";
}
