using Art.Scenery;
using Art.Sources;
using Art.Subjects;

namespace Art.Themes;

/// <summary>How a machine looks.</summary>
internal sealed record Theme
{
    private static readonly string[] Letters = ["A", "K", "Q", "J", "10", "9"];

    private static readonly Dictionary<string, double> Widths =
        new() { ["A"] = 166, ["K"] = 158, ["Q"] = 150, ["J"] = 132, ["10"] = 170, ["9"] = 126 };

    public required string Title { get; init; }

    /// <summary>Subjects of the picture symbols, the best first.</summary>
    public required string[] Symbols { get; init; }

    public required Special Wild { get; init; }

    public required Special Bonus { get; init; }

    public required Special Scatter { get; init; }

    /// <summary>Face of the letters: slab or cut.</summary>
    public string Face { get; init; } = "slab";

    /// <summary>The stones of A K Q J 10 9.</summary>
    public string[] Stones { get; init; } = ["ruby", "fire", "magenta", "emerald", "sapphire", "teal"];

    /// <summary>Subject and ground of the picture in the lobby.</summary>
    public required (string Subject, string Ground) Tile { get; init; }

    public (string Glow, string Plate) TitleLook { get; init; } = ("#FFB020", "#7A1030");

    public int Columns { get; init; } = 5;

    /// <summary>Colour of the strips behind the symbols, and of the bars above and below the machine.</summary>
    public string Reel { get; init; } = "#1D1463";

    public string Bar { get; init; } = "#24126E";

    public required Func<Drawing> Frame { get; init; }

    /// <summary>The background from far to near, each 1290 x 810.</summary>
    public required Func<Drawing>[] Layers { get; init; }

    public static Theme Read(Source theme)
    {
        theme.Allow("title", "symbols", "face", "stones", "columns", "reel", "bar");
        var known = new[] { "wild", "bonus", "scatter", "tile", "title", "frame", "background" };
        foreach (var child in theme.Children.Where(child => !known.Contains(child.Name)))
            throw child.Fault(new UnknownName("part of a theme", child.Name, known).Message);

        var (tile, title, frame) = (Part("tile"), theme.Child("title"), Part("frame"));
        tile.Allow("subject", "ground");
        frame.Allow("post", "beam", "gem");
        var columns = (int)theme.Number("columns", 5);
        var read = new Theme
        {
            Title = theme.Need("title"),
            Symbols = theme.List("symbols"),
            Wild = Special.Read(Part("wild")),
            Bonus = Special.Read(Part("bonus")),
            Scatter = Special.Read(Part("scatter")),
            Tile = (tile.Need("subject"), tile.Text("ground") ?? "violet"),
            Columns = columns,
            Frame = () => frame.Try(() => Frames.Frame(columns, 3, frame.Text("post") ?? "rope", frame.Text("beam") ?? "#C0244E", frame.Text("gem") ?? "teal",
                frame.Child("crest") is { } crest ? Sketch.Draw(crest) : null, frame.Child("bracket") is { } bracket ? Sketch.Draw(bracket) : null)),
            Layers = [.. Part("background").Children.Select(layer => (Func<Drawing>)(() => Sketch.Draw(layer)))],
        };
        read = read with
        {
            Face = theme.Text("face") ?? read.Face,
            Stones = theme.Text("stones") is null ? read.Stones : theme.List("stones"),
            Reel = theme.Text("reel") ?? read.Reel,
            Bar = theme.Text("bar") ?? read.Bar,
            TitleLook = (title?.Text("glow") ?? read.TitleLook.Glow, title?.Text("plate") ?? read.TitleLook.Plate),
        };
        // names are looked up now, so that a mistake is reported with its place
        theme.Try(() => read.Pictures().Count());
        return read;

        Source Part(string name) => theme.Child(name) ?? throw theme.Fault($"<{theme.Name}> needs <{name}>");
    }

    /// <summary>The symbols by their numbers: pictures from 1 on, then letters as far as 10; 11 is wild, 12 bonus, 13 scatter.</summary>
    public IEnumerable<(string Name, Drawing Drawing)> Pictures()
    {
        var plain = Symbols.Select(Catalogue.Draw).Concat(Letters.Zip(Stones, Letter)).ToList();
        return plain.Take(10).Select((drawing, i) => ($"{i + 1}", drawing))
            .Append(("11", Wild.Draw("WILD"))).Append(("12", Bonus.Draw("BONUS"))).Append(("13", Scatter.Draw("SCATTER")))
            .Concat(plain.Skip(10).Take(1).Select(drawing => ("14", drawing)));
    }

    public Drawing DrawTile() => Cells.Tile(Catalogue.Draw(Tile.Subject), Tile.Ground);

    /// <summary>640 x 150.</summary>
    public Drawing DrawTitle() => Craft.Letters.Title(Title.ToUpperInvariant(), 560, 84, 320, 72, glow: TitleLook.Glow, plate: TitleLook.Plate);

    private Drawing Letter(string letter, string stone) =>
        Figure(edge: 13.5, size: null, Jewel(Spell(letter, Widths[letter], 150, face: Face, gap: 30), stone));
}
