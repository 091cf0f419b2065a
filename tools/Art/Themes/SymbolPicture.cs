using System.Collections.Concurrent;
using Art.Rendering;
using SkiaSharp;

namespace Art.Themes;

/// <summary>Symbols as pixels. Sheets, free spins, wins and other machines show the same ones, so each is drawn once.</summary>
internal static class SymbolPicture
{
    /// <summary>Width of a symbol on the sheet of a machine whose cells have the usual height.</summary>
    private const double Size = 184 * Slot.SheetScale;

    private static readonly ConcurrentDictionary<(string, double), Lazy<SKImage>> Drawn = [];

    /// <param name="svg">A drawing of 240 x 240.</param>
    /// <param name="cell">Its size, in parts of the usual one.</param>
    public static SKImage Of(string svg, double cell = 1) => Drawn.GetOrAdd((svg, cell), _ => new(() =>
    {
        using var bitmap = Renderer.Draw(svg, cell * Size / 240);
        bitmap.SetImmutable();
        return SKImage.FromBitmap(bitmap);
    })).Value;
}
