using System.Xml;
using SkiaSharp;
using Svg.Skia;

namespace Art.Rendering;

/// <summary>SVG text to pixels.</summary>
static class Renderer
{
    /// <summary>Draws the whole view box with so many pixels for each of its units.</summary>
    public static SKBitmap Draw(string svg, double scale, Tint? tint = null)
    {
        using var drawing = new SKSvg();
        drawing.Settings.TypefaceProviders!.Insert(0, Inter.Font);
        using var reader = XmlReader.Create(new StringReader(svg), new XmlReaderSettings { DtdProcessing = DtdProcessing.Ignore });
        SKPicture picture = drawing.Load(reader) ?? throw new InvalidDataException("nothing to draw");

        SKRect area = picture.CullRect;
        SKBitmap bitmap = Blank((int)Math.Ceiling(area.Width * scale - .01), (int)Math.Ceiling(area.Height * scale - .01));
        using var canvas = new SKCanvas(bitmap);
        canvas.Scale((float)scale);
        canvas.Translate(-area.Left, -area.Top);
        using var paint = new SKPaint { ColorFilter = tint?.Filter };
        canvas.DrawPicture(picture, tint is null ? null : paint);
        return bitmap;
    }

    public static SKBitmap Blank(int width, int height)
    {
        var bitmap = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        bitmap.Erase(SKColors.Transparent);
        return bitmap;
    }
}
