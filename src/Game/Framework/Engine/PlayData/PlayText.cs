namespace Game.Framework.Engine.PlayData;

/// <summary>
/// A piece of what a play type is told. Stricter than <see cref="Fields"/>: a part that is missing or no number throws,
/// because half a record would pass for a whole one.
/// </summary>
public readonly record struct PlayText(string Text)
{
    public int Int() => int.Parse(Text);

    public long Long() => long.Parse(Text);

    public float Float() => float.Parse(Text);

    public double Double() => double.Parse(Text);

    public PlayTexts Cut(char separator) => new(Text.Split(separator));

    public List<string> Texts(char separator = ',') => [.. Text.Split(separator)];

    public List<int> Ints(char separator = ',') => Text.Split(separator).Select(int.Parse).ToList();

    public List<long> Longs(char separator = ',') => Text.Split(separator).Select(long.Parse).ToList();

    /// <summary>A list whose items have parts of their own.</summary>
    public IEnumerable<PlayTexts> Items(char separator, char between = ',') =>
        Text.Split(between).Select(item => new PlayTexts(item.Split(separator)));

    /// <summary>The items of a list without the empty ones.</summary>
    public IEnumerable<PlayTexts> FilledItems(char separator, char between = ',') =>
        Text.Split(between, StringSplitOptions.RemoveEmptyEntries).Select(item => new PlayTexts(item.Split(separator)));
}
