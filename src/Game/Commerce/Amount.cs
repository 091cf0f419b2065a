using System.Globalization;

namespace Game.Commerce;

static class Amount
{
    /// <summary>A whole number that the server wrote, with its thousands set apart. Empty when it is none.</summary>
    public static string Grouped(string? text) => long.TryParse(text, CultureInfo.InvariantCulture, out long number) ? $"{number:n0}" : "";
}
