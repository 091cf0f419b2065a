using System.Runtime.InteropServices;
using System.Text;
using Art;
using Art.Sheets;
using Desktop.Drawing;
using SkiaSharp;

namespace Tests.Art;

public class SheetTests : IDisposable
{
    readonly string m_folder = Directory.CreateTempSubdirectory("art").FullName;

    public void Dispose() => Directory.Delete(m_folder, true);

    [Fact]
    public void Packed_boxes_lie_on_the_sheet_and_apart()
    {
        var random = new Random(7);
        List<SKSizeI> boxes = Enumerable.Range(0, 200).Select(_ => new SKSizeI(random.Next(1, 300), random.Next(1, 200))).ToList();

        var (places, sheet) = Packer.Pack(boxes);

        List<SKRectI> taken = places.Zip(boxes, SKRectI.Create).ToList();
        Assert.All(taken, box => Assert.True(new SKRectI(0, 0, sheet.Width, sheet.Height).Contains(box)));
        for (int i = 0; i < taken.Count; i++)
            for (int k = 0; k < i; k++)
                Assert.False(taken[i].IntersectsWith(taken[k]), $"{taken[i]} {taken[k]}");
        Assert.True(boxes.Sum(box => box.Width * box.Height) > .8 * sheet.Width * sheet.Height);
    }

    [Fact]
    public void A_folder_of_drawings_becomes_an_atlas_that_says_where_each_lies()
    {
        Write("Signs/dot.svg",
            """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 20"><rect x="10" y="4" width="8" height="6" fill="#f00"/></svg>""");
        Write("Signs/panel.svg",
            """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 20 20" data-slice="4" data-margin="2"><rect x="2" y="2" width="16" height="16"/></svg>""");

        Job job = Assert.Single(Studio.Plan(m_folder, "any"));
        IReadOnlyList<Entry> entries = job.Draw();

        Assert.Equal(["atlas/Signs.png", "atlas/Signs.atlas"], entries.Select(entry => entry.Path));
        List<string[]> lines = Encoding.UTF8.GetString(entries[1].Bytes).Split('\n').Select(line => line.Split('\t')).ToList();
        Assert.Equal("1.5", lines[0][3]);
        Assert.Equal(["dot", "12", "9", "trim=60,30,15,6"], [lines[1][0], .. lines[1][3..]]);
        Assert.Equal(["panel", "30", "30", "slice=6,6,6,6", "margin=3,3,3,3"], [lines[2][0], .. lines[2][3..]]);

        using var sheet = SKBitmap.Decode(entries[0].Bytes);
        Assert.Equal(new SKColor(255, 0, 0), sheet.GetPixel(int.Parse(lines[1][1]) + 5, int.Parse(lines[1][2]) + 5));
    }

    /// <summary>It would end in a straight line.</summary>
    [Theory]
    [InlineData("1", 26, 44)]
    [InlineData("REELS", 250, 54)]
    [InlineData("X10", 200, 100)]
    public void The_light_behind_a_golden_word_fades_out_on_all_sides(string word, int width, int height)
    {
        Write("words.xml", $"""
            <textures><picture name="word" width="400" height="300">
              <title words="{word}" width="{width}" height="{height}" x="200" y="150" arch="0" />
            </picture></textures>
            """);
        using var picture = SKBitmap.Decode(Studio.Plan(m_folder, "any")[0].Draw()[0].Bytes);

        int[] rows = [.. Enumerable.Range(0, picture.Height).Select(y => Enumerable.Range(0, picture.Width).Max(x => picture.GetPixel(x, y).Alpha))];
        int[] columns = [.. Enumerable.Range(0, picture.Width).Select(x => Enumerable.Range(0, picture.Height).Max(y => picture.GetPixel(x, y).Alpha))];
        Assert.All([rows, columns], line => Assert.True(line.First(alpha => alpha > 0) < 10 && line.Last(alpha => alpha > 0) < 10, string.Join(' ', line)));
    }

    [Fact]
    public void The_game_reads_drawn_pictures_fast_and_leaves_others_to_its_library()
    {
        Write("textures/sky.svg", """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 31 30"><circle cx="15" cy="15" r="9" fill="#48a"/></svg>""");
        byte[] sky = Studio.Plan(m_folder, "any")[0].Draw()[0].Bytes;
        using var codec = SKCodec.Create(new MemoryStream(sky));
        using var expected = new SKBitmap(codec.Info.WithColorType(SKColorType.Rgba8888).WithAlphaType(SKAlphaType.Unpremul));
        codec.GetPixels(expected.Info, expected.GetPixels());
        using SKData other = expected.Encode(SKEncodedImageFormat.Png, 100);

        Assert.Equal(MemoryMarshal.Cast<byte, uint>(expected.GetPixelSpan()).ToArray(), Read(sky));
        Assert.Null(Read(other.ToArray()));
        Assert.Null(Read(sky[..^40]));

        static uint[]? Read(byte[] encoded)
        {
            bool mayBeOurs = RowPng.ReadSize(encoded, out int width, out int height);
            var pixels = new uint[width * height];
            return mayBeOurs && RowPng.Read(encoded, width, pixels) ? pixels : null;
        }
    }

    [Fact]
    public void A_job_draws_the_same_bytes_again_and_changes_its_key_with_its_source()
    {
        Write("textures/sky.svg", """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 30 30"><circle cx="15" cy="15" r="9"/></svg>""");
        var (first, again) = (Studio.Plan(m_folder, "any")[0], Studio.Plan(m_folder, "any")[0]);
        Assert.Equal(first.Key, again.Key);
        Assert.Equal(first.Draw()[0].Bytes, again.Draw()[0].Bytes);

        Write("textures/sky.svg", """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 30 30"><circle cx="15" cy="15" r="8"/></svg>""");
        Assert.NotEqual(first.Key, Studio.Plan(m_folder, "any")[0].Key);
    }

    [Theory]
    [InlineData("<svg xmlns=\"http://www.w3.org/2000/svg\">\n<rect></svg>", 2)]
    [InlineData("<!-- too large -->\n<svg xmlns=\"http://www.w3.org/2000/svg\" data-zoom=\"twice\" />", 2)]
    public void A_broken_drawing_is_named_with_its_line_and_stops_no_other(string drawing, int line)
    {
        Write("Good/dot.svg", """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8"><circle cx="4" cy="4" r="3"/></svg>""");
        Write("Signs/broken.svg", drawing);

        IReadOnlyList<Job> jobs = Studio.Plan(m_folder, "any");
        Assert.Equal(2, jobs.Single(job => job.Id == "atlas/Good").Draw().Count);
        var fault = Assert.Throws<ArtFault>(() => jobs.Single(job => job.Id != "atlas/Good").Draw());

        Assert.StartsWith(Path.Combine(m_folder, "Signs", "broken.svg") + $"({line}): ", fault.Message);
    }

    void Write(string file, string text)
    {
        file = Path.Combine(m_folder, file);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
    }
}
