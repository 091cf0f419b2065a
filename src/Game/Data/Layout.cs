using System.Numerics;

namespace Game.Data;

/// <summary>Places of buttons and labels on pictures that the server sends.</summary>
static class Layout
{
    /// <summary>Written as width, height, x, y; kept as x, y, width, height.</summary>
    public static Vector4 Rectangle(Reply element, string name)
    {
        Fields numbers = element.Split(name, ',');
        return new(numbers.Int(2), numbers.Int(3), numbers.Int(0), numbers.Int(1));
    }

    /// <summary>The first four numbers as they stand.</summary>
    public static Vector4 Numbers(Reply element, string name)
    {
        Fields numbers = element.Split(name, ',');
        return new(numbers.Float(0), numbers.Float(1), numbers.Float(2), numbers.Float(3));
    }
}
