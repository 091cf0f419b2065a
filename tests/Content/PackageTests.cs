/*
 * Builds a small package in memory, opens it from bytes or from a file, and checks what can be
 * read from it, what stays after closing and what happens on damage. xUnit makes a new instance
 * for each test, so the temporary folder and the collected log lines belong to that test alone.
 * The constructor starts collecting and Dispose stops it, which lets a test count the errors that
 * opening or reading caused.
 */
using System.Buffers.Binary;
using System.IO.Compression;
using Engine;
using Engine.Content;

namespace Tests.Content;

public sealed class PackageTests : IDisposable
{
    readonly string m_folder = Directory.CreateTempSubdirectory("package-").FullName;
    readonly List<string> m_log = [];

    public PackageTests() => Log.Received += Note;

    public void Dispose()
    {
        Log.Received -= Note;
        Directory.Delete(m_folder, recursive: true);
    }

    void Note(string text, string trace, LogLevel level) => m_log.Add(text);

    /// <summary>
    /// Holds no pixels, just the letters PNG at offset 1 and the big-endian width and height at 16
    /// and 20, where a PNG header has them.
    /// </summary>
    static byte[] Png(int width, int height)
    {
        var bytes = new byte[40];
        "PNG"u8.CopyTo(bytes.AsSpan(1));
        BinaryPrimitives.WriteInt32BigEndian(bytes.AsSpan(16), width);
        BinaryPrimitives.WriteInt32BigEndian(bytes.AsSpan(20), height);
        return bytes;
    }

    /// <summary>
    /// The sample count goes big-endian over the four zeros at offset 4. After it come 2 channels
    /// and the rate 0x00AC44 = 44100, so 66150 samples last 1.5 seconds.
    /// </summary>
    static byte[] Sound(int samples)
    {
        byte[] bytes = [.. "qoaf"u8, 0, 0, 0, 0, 2, 0, 0xAC, 0x44, 9, 9];
        BinaryPrimitives.WriteInt32BigEndian(bytes.AsSpan(4), samples);
        return bytes;
    }

    /// <summary>
    /// Built anew on each read, so a test may overwrite the bytes it got.
    /// </summary>
    static byte[] Whole => PackageOf.Bytes(
        ("texture/Sky.png", Png(640, 360)),
        ("sound/Win.qoa", Sound(66150)),
        ("text/Pay/Table.txt", "A\t5"u8.ToArray()),
        ("atlas/Symbols.png", Png(64, 32)),
        ("atlas/Symbols.atlas", "atlas\t64\t32\t2\nCrown\t2\t3\t20\t10\tslice=1,2,3,4.5\tmargin=5,6,7,8\ttrim=24,16,1,2\n"u8.ToArray()),
        ("font/Win.png", Png(8, 8)),
        ("font/Win.font", "font\t8\t8\t2\t40\t31\t8\t48.5\n65\t1\t2\t3\t4\t-1.5\t-6\t7.25\nkern\t65\t86\t-2\n"u8.ToArray()));

    [Fact]
    public void Things_are_found_by_kind_and_name_and_carry_what_the_game_measures()
    {
        string file = Path.Combine(m_folder, "machine.ab");
        File.WriteAllBytes(file, Whole);
        Package package = Package.Open(file)!;

        Assert.Equal(["Pay/Table"], package.Names("text"));
        Assert.Equal("A\t5", package.Text("Pay/Table"));
        Assert.Equal((640, 360), (package.Texture("Sky")!.Width, package.Texture("Sky")!.Height));
        Assert.Equal(1.5f, package.Clip("Win")!.Seconds);
        Assert.Equal(new AtlasSprite("Crown", 2, 3, 20, 10, new(1, 2, 3, 4.5f), new(5, 6, 7, 8), (24, 16), (1, 2)),
            package.Atlas("Symbols")!.Find("Crown"));
        // 65 and 86 in the font table are the character codes of A and V.
        Assert.Equal((40, 48.5f, new(1, 2, 3, 4, -1.5f, -6, 7.25f), -2),
            (package.Font("Win")!.Size, package.Font("Win")!.Line, package.Font("Win")!.Glyphs['A'], package.Font("Win")!.Kerning[('A', 'V')]));
        Assert.Same(package.Texture("Sky"), package.Texture("Sky"));
        // Names are matched by case and within their kind, and asking for an absent one logs
        // nothing.
        Assert.Null(package.Texture("sky"));
        Assert.Null(package.Text("Sky"));
        Assert.None(m_log);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Closing_keeps_or_destroys_what_was_handed_out(bool keep)
    {
        Package package = Package.Open("machine.ab", Whole)!;
        Texture sky = package.Texture("Sky")!;
        Atlas symbols = package.Atlas("Symbols")!;

        package.Close(keep);

        Assert.Equal((keep, keep, keep), (sky.Exists(), symbols.Exists(), symbols.Texture.Exists()));
        // 40 is the length of the array that Png makes.
        Assert.Equal(keep ? 40 : 0, sky.Encoded.Length);
        Assert.Null(package.Texture("Sky"));
    }

    [Fact]
    public void Broken_packages_are_one_error_each()
    {
        string torn = Path.Combine(m_folder, "torn.ab");
        File.WriteAllBytes(torn, Whole[..^300]);

        Assert.Null(Package.Open(torn));
        Assert.Null(Package.Open(Path.Combine(m_folder, "absent.ab")));
        Assert.Null(Package.Open("empty.ab", []));

        Assert.Equal(3, m_log.Count);
        Assert.Contains("torn.ab", m_log[0]);
        Assert.Contains("absent.ab", m_log[1]);
        Assert.Contains("empty.ab", m_log[2]);
    }

    [Fact]
    public void No_damage_throws()
    {
        // The fixed seed makes a failure repeatable. Next(1, 5) excludes 5, so a round writes one
        // to four bytes.
        var random = new Random(77);
        for (int round = 0; round < 2000; round++)
        {
            byte[] bytes = Whole;
            for (int changes = random.Next(1, 5); changes > 0; changes--)
                bytes[random.Next(bytes.Length)] = (byte)random.Next(256);
            // Refusing to open is a fair outcome here; just an exception fails the test.
            if (Package.Open("machine.ab", bytes) is not { } package)
                continue;
            _ = package.Texture("Sky")?.Encoded;
            _ = package.Clip("Win")?.Seconds;
            package.Text("Pay/Table");
            package.Atlas("Symbols");
            package.Font("Win");
            package.Close(keep: true);
        }
    }

    [Fact]
    public void A_damaged_piece_is_missing_and_the_rest_stays()
    {
        Package package = Package.Open("machine.ab", PackageOf.Bytes(
            ("texture/Sky.png", "no picture"u8.ToArray()), ("atlas/Symbols.atlas", "atlas\t1\n"u8.ToArray()), ("sound/Win.qoa", Sound(10))))!;

        Assert.Null(package.Texture("Sky"));
        // The second request adds no log line: one for the picture and one for the atlas make the
        // 2 below.
        Assert.Null(package.Texture("Sky"));
        Assert.Null(package.Atlas("Symbols"));
        Assert.NotNull(package.Clip("Win"));
        Assert.Equal(2, m_log.Count);
    }

    [Fact]
    public void A_package_without_its_end_is_not_whole()
    {
        string file = Path.Combine(m_folder, "cut.ab");
        // The archive writes its directory when it is disposed, so this using must end before the
        // file is checked.
        using (ZipArchive zip = ZipFile.Open(file, ZipArchiveMode.Create))
            zip.CreateEntry("text/A.txt").Open().Dispose();
        Assert.True(Package.IsWhole(file));

        // A zip closes with an end record of at least 22 bytes, so losing 9 leaves that record
        // incomplete.
        File.WriteAllBytes(file, File.ReadAllBytes(file)[..^9]);

        Assert.False(Package.IsWhole(file) || Package.IsWhole(file + "!"));
    }
}
