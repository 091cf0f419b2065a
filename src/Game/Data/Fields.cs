using System.Globalization;
using System.Numerics;

namespace Game.Data;

/// <summary>
/// A text of the protocol cut at one separator. A missing or bad part is logged and reads as empty or 0; ask
/// <see cref="Has"/> or <see cref="Count"/> first where a part may be missing.
/// </summary>
public readonly struct Fields
{
    readonly string[] parts;
    readonly string source;

    /// <param name="source">Names the text in the log.</param>
    public Fields(string text, char separator, string source)
    {
        parts = text == "" ? [] : text.Split(separator);
        this.source = source;
    }

    public int Count => parts.Length;

    public string this[int index]
    {
        get
        {
            if (index < parts.Length)
                return parts[index];
            Log.Warning($"{source}: part {index + 1} is missing in \"{string.Join('_', parts)}\"");
            return "";
        }
    }

    /// <summary>True when the part is there and not empty.</summary>
    public bool Has(int index) => index < parts.Length && parts[index] != "";

    public int Int(int index) => Number<int>(index);

    public long Long(int index) => Number<long>(index);

    public float Float(int index) => Number<float>(index);

    public string[] All() => parts;

    /// <summary>Every part as a whole number; parts that aren't are left out.</summary>
    public List<int> Ints() => Numbers<int>();

    public List<long> Longs() => Numbers<long>();

    /// <summary>A part that is itself a list.</summary>
    public Fields Split(int index, char separator) => new(this[index], separator, source);

    /// <summary>Every part, cut again.</summary>
    public IEnumerable<Fields> Each(char separator)
    {
        foreach (var part in parts)
            yield return new(part, separator, source);
    }

    /// <summary>Reads a number. An empty text is none, any other text that isn't one is logged.</summary>
    internal static bool Number<T>(string text, string source, out T value) where T : struct, INumber<T>
    {
        value = default;
        if (text == "")
            return false;
        if (T.TryParse(text, CultureInfo.InvariantCulture, out value))
            return true;
        Log.Warning($"{source}: \"{text}\" is not a number of the kind {typeof(T).Name}");
        return false;
    }

    T Number<T>(int index) where T : struct, INumber<T>
    {
        Number(this[index], source, out T value);
        return value;
    }

    List<T> Numbers<T>() where T : struct, INumber<T>
    {
        var numbers = new List<T>(parts.Length);
        foreach (var part in parts)
            if (Number(part, source, out T value))
                numbers.Add(value);
        return numbers;
    }
}
