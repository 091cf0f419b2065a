using System.Collections;
using System.Globalization;
using System.Numerics;

namespace Engine.Content;

/// <summary>Plain values written as text, the same in every country.</summary>
static class Values
{
    /// <exception cref="FormatException">The message says what was expected.</exception>
    public static object? Read(Type type, string text)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(string))
            return text;
        if (type == typeof(bool))
            return bool.TryParse(text, out bool flag) ? flag : throw Expected("true or false", text);
        if (type.IsEnum)
            return Enum.TryParse(type, text, ignoreCase: true, out object? value) ? value
                : throw Expected($"one of {string.Join(", ", Enum.GetNames(type))}", text);
        if (type == typeof(Color))
            return Color.TryParse(text, out Color color) ? color : throw Expected("a colour like ffee00", text);
        if (type == typeof(Vector2))
            return Numbers(text) switch { [var x, var y] => new Vector2(x, y), [var both] => new Vector2(both), _ => throw Expected("two numbers", text) };
        if (type == typeof(Vector3))
            return Vector3(text, 0);
        if (type == typeof(Borders))
            return Numbers(text) is [var l, var t, var r, var b] ? new Borders(l, t, r, b) : throw Expected("four numbers", text);
        if (type.IsPrimitive || type == typeof(decimal))
            try
            {
                return Convert.ChangeType(text, type, CultureInfo.InvariantCulture);
            }
            catch (Exception error) when (error is FormatException or OverflowException or InvalidCastException)
            {
                throw Expected($"a number ({type.Name})", text);
            }
        throw new FormatException($"a {type.Name} can't be written in content");
    }

    /// <param name="z">For what has only x and y.</param>
    public static Vector3 Vector3(string text, float z) => Numbers(text) switch
    {
        [var x, var y, var depth] => new(x, y, depth),
        [var x, var y] => new(x, y, z),
        _ => throw Expected("two or three numbers", text),
    };

    public static float[] Numbers(string text) => [.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Number)];

    public static float Number(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float number) ? number : throw Expected("a number", text);

    /// <summary>The type of the elements when it is an array or a list.</summary>
    public static Type? ElementOf(Type type) =>
        type.IsArray ? type.GetElementType()
        : type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0] : null;

    public static IList List(Type type, IReadOnlyList<object?> values)
    {
        if (type.IsArray)
        {
            Array array = Array.CreateInstance(type.GetElementType()!, values.Count);
            for (int i = 0; i < values.Count; i++)
                array.SetValue(values[i], i);
            return array;
        }
        var list = (IList)Activator.CreateInstance(type)!;
        foreach (object? value in values)
            list.Add(value);
        return list;
    }

    static FormatException Expected(string what, string text) => new($"'{text}' isn't {what}");
}
