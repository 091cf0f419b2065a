/*
 * Turns a text style into a texture of its characters and a tab-separated list that tells where
 * each lies and how far the pen moves. Make finds the letters, draws them in parallel as Pictures,
 * packs them, then copies each to its place while writing its row. Picture trims a drawing to its
 * visible pixels and remembers their offset from the pen. Kerning rows close the list.
 */
using System.Text;
using Art.Rendering;
using Art.Sheets;
using SkiaSharp;

namespace Art.Text;

/// <summary>
/// The characters of a text style on one texture. Where letters have an outline, their faces come once more by
/// themselves: painted after all letters of a text, they cover the outlines of their neighbours.
/// </summary>
sealed class StyleJob(TextStyle style, double scale) : Job
{
    /// <summary>
    /// Empty pixels on every side of a picture, so that neighbours on the sheet do not touch.
    /// </summary>
    const int Gap = 2;

    public override string Id => $"font/{style.Name}";

    protected internal override string Description
    {
        get
        {
            // Sums up the style in text: its settings, and the written drawings and advances of a
            // few sample characters. The coin is sampled only where "$" is drawn as one.
            var text = new StringBuilder($"{scale}|{style.Spacing}|{style.EvenFigures}|{style.Characters}\n");
            foreach (char letter in style.Coins ? "Ag8$" : "Ag8")
                if (style.Find(letter) is { } found)
                    text.Append(Document.Write(1, 1, style.Ground(found.Outline) + style.Top(found.Outline, letter))).Append(found.Advance);
            return text.ToString();
        }
    }

    protected override IReadOnlyList<Entry> Make()
    {
        ILettering lettering = style.Lettering;
        var letters = style.Characters.Select(character => (Character: character, Found: style.Find(character)))
            .Where(letter => letter.Found is not null).Select(letter =>
                (letter.Character, letter.Found!.Value.Outline, letter.Found.Value.Advance)).ToList();
        // The widest figure sets the width for all. DefaultIfEmpty yields 0 for a style without
        // figures, where Max alone would throw.
        double figure = letters.Where(letter => char.IsDigit(letter.Character)).Select(letter => letter.Advance).DefaultIfEmpty().Max();

        // AsOrdered keeps the pictures in the order of the characters in spite of the parallel
        // work, so the list comes out the same each time.
        List<Picture> pictures = letters.AsParallel().AsOrdered().SelectMany(letter =>
        {
            bool even = style.EvenFigures && char.IsDigit(letter.Character);
            double advance = ((even ? figure : letter.Advance) + style.Spacing) * scale;
            // A narrow figure is centred in the common width: with advances of 10 and 12 it moves
            // by 1.
            Outline outline = even ? letter.Outline.Moved((figure - letter.Advance) / 2) : letter.Outline;
            Drawing top = style.Top(outline, letter.Character), whole = style.Ground(outline) + top;
            // A second picture with the face alone is made only if something lies behind the
            // letter. A space has no contours and gets a single one.
            return !style.HasGround || outline.Contours.Length == 0 ? new[] { new Picture($"{(int)letter.Character}", outline, whole, advance, this) }
                : [new Picture($"{(int)letter.Character}", outline, whole, advance, this),
                    new Picture($"face\t{(int)letter.Character}", outline, top, advance, this)];
        }).ToList();

        // Places must come back in the order of the sizes, since Zip below matches them with the
        // pictures by position.
        var (places, size) = Packer.Pack([.. pictures.Select(one => new SKSizeI(one.Kept.Width + 2 * Gap, one.Kept.Height + 2 * Gap))]);
        using SKBitmap sheet = Renderer.Blank(size.Width, size.Height);
        using var canvas = new SKCanvas(sheet);
        var (_, ascent, descent) = lettering.Heights;
        // Size, ascent, descent and line height are written unscaled, while offsets, advances and
        // kerning are in texture pixels. Invariant formatting keeps the decimal point whatever the
        // machine's language.
        var list = new StringBuilder(FormattableString.Invariant(
            $"font\t{size.Width}\t{size.Height}\t{scale}\t{style.Size:0.##}\t{ascent:0.##}\t{descent:0.##}\t{(ascent + descent) * 1.02:0.##}\n"));
        foreach (var (picture, place) in pictures.Zip(places))
        {
            picture.Copy(canvas, place.X + Gap, place.Y + Gap);
            // The name of a face holds a tab itself, so its row has one field more in front. The
            // gap is added to the place, so the row points at the picture and not at its margin.
            list.Append(FormattableString.Invariant($"{picture.Name}\t{place.X + Gap}\t{place.Y + Gap}\t{picture.Kept.Width}\t{picture.Kept.Height}\t"))
                .Append(FormattableString.Invariant($"{picture.Left}\t{picture.Top}\t{picture.Advance:0.##}\n"));
            picture.Dispose();
        }
        // The number of pairs grows with the square of the characters, so only ASCII is kerned. A
        // coin is no glyph of the lettering and is left out.
        foreach (var (first, second, kern) in Kerning(letters.Select(letter => letter.Character).Where(one => char.IsAscii(one) && !style.IsCoin(one))))
            list.Append(FormattableString.Invariant($"kern\t{(int)first}\t{(int)second}\t{kern:0.##}\n"));
        return [new Entry($"{Id}.png", Png.Encode(sheet)), new Entry($"{Id}.font", Encoding.UTF8.GetBytes(list.ToString()))];
    }

    IEnumerable<(char First, char Second, double Kern)> Kerning(IEnumerable<char> characters)
    {
        List<char> all = characters.ToList();
        // Skips pairs of figures, and kerning under a quarter of a texture pixel.
        return from first in all
               from second in all
               where !(char.IsDigit(first) && char.IsDigit(second))
               let kern = style.Lettering.Kern(first, second) * scale
               where Math.Abs(kern) >= .25
               select (first, second, kern);
    }

    /// <summary>A drawn character, cut to what shows.</summary>
    sealed class Picture : IDisposable
    {
        readonly SKBitmap m_bitmap;

        public Picture(string name, Outline outline, Drawing drawing, double advance, StyleJob job)
        {
            (Name, Advance) = (name, advance);
            // A character without contours gets a one-pixel bitmap to dispose of; Kept, Left and
            // Top stay zero, so only its advance matters.
            if (outline.Contours.Length == 0)
            {
                m_bitmap = Renderer.Blank(1, 1);
                return;
            }
            // whole texture pixels, so that the pen stays exact
            Bounds box = outline.Bounds.Grown(job.Reach);
            // Edges are rounded outwards, so nothing is cut off: a left edge at -10.6 becomes -11.
            var (left, top) = (Math.Floor(box.Left * job.Scale), Math.Floor(box.Top * job.Scale));
            var (width, height) = (Math.Ceiling(box.Right * job.Scale) - left, Math.Ceiling(box.Foot * job.Scale) - top);
            // Scaling comes before the shift, because left and top are already in texture pixels.
            m_bitmap = Renderer.Draw(Document.Write(0, 0, width, height, drawing.At(0, 0, job.Scale).At(-left, -top)), 1);
            // Offsets count from the pen to the trimmed picture: with left at -11 and three empty
            // columns, Left is -8.
            Kept = Raster.Visible(m_bitmap);
            (Left, Top) = ((int)left + Kept.Left, (int)top + Kept.Top);
        }

        public string Name { get; }

        public SKRectI Kept { get; }

        public int Left { get; }

        public int Top { get; }

        public double Advance { get; }

        public void Copy(SKCanvas canvas, int x, int y)
        {
            using var image = SKImage.FromBitmap(m_bitmap);
            // Source and target have the same size, so nearest sampling copies pixels without
            // blurring them.
            canvas.DrawImage(image, Kept, SKRect.Create(x, y, Kept.Width, Kept.Height), new SKSamplingOptions(SKFilterMode.Nearest));
        }

        public void Dispose() => m_bitmap.Dispose();
    }

    /// <summary>
    /// Picture reaches the constructor's parameter through this property, as a nested class cannot
    /// read it from the job.
    /// </summary>
    double Scale => scale;

    /// <summary>How far outline and shadow reach beyond a letter.</summary>
    double Reach => style.Width + .1 * style.Size;
}
