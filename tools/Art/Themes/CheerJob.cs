using System.Text;
using Art.Rendering;
using Art.Sheets;
using SkiaSharp;

namespace Art.Themes;

/// <summary>
/// A symbol that has won, in sixteen frames "01" to "16" which begin again without a jump: it sways and swells before
/// turning rays, light runs over it, sparkles come and go. A frame is 256 wide, the symbol in it 184 as on the reels.
/// </summary>
/// <param name="cell">Height of a cell of the reels, in parts of the usual one: all is as much smaller.</param>
/// <param name="rows">Cells that the symbol is tall.</param>
sealed class CheerJob(string id, Drawing symbol, double cell = 1, int rows = 1) : Job
{
    const int Frame = 256, Cell = 184, Count = 16, Columns = 4;
    const float Middle = Frame / 2f;

    /// <summary>Leaves of a figure what isn't shadow or glow.</summary>
    static readonly SKColorFilter s_solid =
        SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 4, -3]);

    static readonly Lazy<SKImage> s_light = new(() => Picture(Frame,
        Halo(Middle, Middle, 118, "#FFB02E", .8) + Rays(Middle, Middle, 126, 12, "#FFE9A0", .75)));

    static readonly Lazy<SKImage> s_spark = new(() => Picture(64, Sparkle(32, 32, 30)));

    readonly string m_svg = Document.Write(240, 240 * rows, symbol);

    /// <summary>What a frame is higher than wide.</summary>
    readonly int m_more = Cell * (rows - 1);

    int Height => Frame + m_more;

    public override string Id => id;

    protected internal override string Description => cell == 1 ? m_svg : $"{cell}{m_svg}";

    protected override IReadOnlyList<Entry> Make()
    {
        SKImage figure = SymbolPicture.Of(m_svg, cell);
        using SKBitmap sheet = Renderer.Blank(Frame * Columns, Height * Count / Columns);
        using var canvas = new SKCanvas(sheet);
        for (int i = 0; i < Count; i++)
        {
            canvas.Save();
            canvas.Translate(i % Columns * Frame, i / Columns * Height);
            canvas.ClipRect(SKRect.Create(Frame, Height));
            canvas.Translate(0, m_more / 2f);
            canvas.Scale((float)cell, (float)cell, Middle, Middle);
            Draw(canvas, (float)i / Count, figure);
            canvas.Restore();
        }
        var png = new Entry($"{id}.png", IndexedPng.Encode(sheet));
        return id.StartsWith("atlas/") ? [png, new Entry($"{id}.atlas", Encoding.UTF8.GetBytes(Places()))] : [png];
    }

    static SKImage Picture(double size, Drawing drawing)
    {
        using SKBitmap bitmap = Renderer.Draw(Document.Write(size, size, drawing), 1);
        return SKImage.FromBitmap(bitmap);
    }

    void Draw(SKCanvas canvas, float time, SKImage figure)
    {
        var smooth = new SKSamplingOptions(SKFilterMode.Linear);
        float wave = MathF.Sin(time * MathF.Tau);

        canvas.Save();
        canvas.RotateDegrees(time * 360 / 12, Middle, Middle);
        canvas.DrawImage(s_light.Value, 0, 0, smooth);
        canvas.Restore();

        canvas.Save();
        canvas.RotateDegrees(3 * wave / rows, Middle, Middle);
        float swell = 1 + (.04f + .06f * MathF.Sin(time * MathF.Tau * 2)) / rows;
        canvas.Scale(swell, swell, Middle, Middle);
        var box = SKRect.Create(Middle - Cell / 2f, Middle - Cell * rows / 2f, Cell, Cell * rows);
        canvas.DrawImage(figure, box, smooth);
        // light runs over the figure, not over its shadow, in the first half
        float x = box.Left - 70 + 2 * time * 324;
        using var shader = SKShader.CreateLinearGradient(new(x, 0), new(x + 60, 16),
            [SKColors.Transparent, new(255, 255, 255, 170), SKColors.Transparent], SKShaderTileMode.Clamp);
        using var light = new SKPaint { Shader = shader };
        using var solid = new SKPaint { BlendMode = SKBlendMode.DstIn, ColorFilter = s_solid };
        canvas.SaveLayer();
        canvas.DrawRect(box, light);
        canvas.DrawImage(figure, box, smooth, solid);
        canvas.Restore();
        canvas.Restore();

        (float X, float Y, float Size, float Delay)[] sparks = [(52, 66, 40, 0), (206, 58, 34, .3f), (214, 176, 42, .55f), (44, 190, 32, .8f),
            (128, 30, 28, .42f)];
        foreach (var (at, y, size, delay) in sparks)
        {
            float glow = MathF.Max(0, MathF.Sin((time + delay) * MathF.Tau));
            if (glow > .05f)
                canvas.DrawImage(s_spark.Value,
                    SKRect.Create(at - size * glow / 2, Middle + (y - Middle) * rows - size * glow / 2, size * glow, size * glow), smooth);
        }
    }

    string Places() => $"atlas\t{Frame * Columns}\t{Height * Count / Columns}\t1\n" + string.Concat(Enumerable.Range(0, Count)
        .Select(i => $"{i + 1:00}\t{i % Columns * Frame}\t{i / Columns * Height}\t{Frame}\t{Height}\n"));
}
