using System.Globalization;
using System.Numerics;

namespace Game.Data;

/// <summary>
/// A list that the server has written as text, cut at its separator. An empty text reads as 0 and empty everywhere, so that it resets what
/// is read from it. In others a missing or bad part is logged and reads as 0 or empty: ask <see cref="Has"/> or <see cref="Count"/> first
/// where a part may be missing.
/// </summary>
public readonly struct Fields
{
    /// <summary>What the log has complained of last: one line is enough, however many parts it lacks.</summary>
    static string[]? s_tooShort;

    readonly string[]? cut;
    readonly string? source;

    /// <param name="source">Names the text in the log.</param>
    public Fields(string text, char separator, string source)
    {
        Text = text;
        cut = text == "" ? [] : text.Split(separator);
        this.source = source;
    }

    string[] parts => cut ?? [];

    /// <summary>The text as a whole.</summary>
    public string Text => field ?? "";

    public int Count => parts.Length;

    public bool Any => parts.Length > 0;

    public string this[int index]
    {
        get
        {
            if ((uint)index < parts.Length)
                return parts[index];
            if (parts.Length > 0 && parts != s_tooShort)
            {
                s_tooShort = parts;
                Log.Warning($"{source}: part {index + 1} is missing in \"{Text}\"");
            }
            return "";
        }
    }

    /// <summary>True when the part is there and not empty.</summary>
    public bool Has(int index) => (uint)index < parts.Length && parts[index] != "";

    public int Int(int index) => Number<int>(index);

    public long Long(int index) => Number<long>(index);

    public float Float(int index) => Number<float>(index);

    /// <summary>For coins that may have decimals: a float has only seven digits.</summary>
    public double Double(int index) => Number<double>(index);

    /// <summary>All parts as they are.</summary>
    public string[] Texts() => parts;

    /// <summary>All parts that are whole numbers.</summary>
    public List<int> Ints() => Numbers<int>();

    public List<long> Longs() => Numbers<long>();

    public List<float> Floats() => Numbers<float>();

    public List<double> Doubles() => Numbers<double>();

    /// <summary>A part that is a list in itself.</summary>
    public Fields Split(int index, char separator = ',') => new(this[index], separator, source ?? "");

    /// <summary>Every part, cut again.</summary>
    public IEnumerable<Fields> Each(char separator)
    {
        foreach (string part in parts)
            yield return new(part, separator, source!);
    }

    /// <summary>The same text, cut at another separator.</summary>
    public Fields By(char separator) => new(Text, separator, source ?? "");

    /// <summary>The texts of a list in a part: one empty text when the part is empty, null when there is nothing at all.</summary>
    public string[]? Array(int index, char separator = ',') => Any ? this[index].Split(separator) : null;

    /// <summary>Reads a number. An empty text is none; any other text that isn't one is logged.</summary>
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
        Number(this[index], source ?? "", out T value);
        return value;
    }

    List<T> Numbers<T>() where T : struct, INumber<T>
    {
        var numbers = new List<T>(parts.Length);
        foreach (string part in parts)
            if (Number(part, source!, out T value))
                numbers.Add(value);
        return numbers;
    }
}
