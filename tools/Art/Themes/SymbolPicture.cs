using System.Collections.Concurrent;
using Art.Rendering;
using SkiaSharp;

namespace Art.Themes;

/// <summary>Symbols as pixels. Sheets, free spins, wins and other machines show the same ones, so each is drawn once.</summary>
static class SymbolPicture
{
    /// <summary>Width of a symbol on the sheet of a machine whose cells have the usual height.</summary>
    const double Size = 184 * Slot.SheetScale;

    static readonly ConcurrentDictionary<(string, double), Lazy<SKImage>> s_drawn = [];

    /// <param name="svg">A drawing of 240 x 240.</param>
    /// <param name="cell">Its size, in parts of the usual one.</param>
    public static SKImage Of(string svg, double cell = 1) => s_drawn.GetOrAdd((svg, cell), _ => new(() =>
    {
        using SKBitmap bitmap = Renderer.Draw(svg, cell * Size / 240);
        bitmap.SetImmutable();
        return SKImage.FromBitmap(bitmap);
    })).Value;
}
