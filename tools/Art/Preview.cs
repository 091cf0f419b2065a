using Art.Rendering;
using Art.Scenery;
using Art.Sheets;
using Art.Subjects;
using Art.Themes;

namespace Art;

/// <summary>Pictures for those who draw: how a subject or a machine will look.</summary>
public static class Preview
{
    /// <summary>Subjects in their cells, large and at the 120 pixels at which they must be told apart.</summary>
    public static byte[] Subjects(IReadOnlyCollection<string> names)
    {
        const int cell = 250, small = 125;
        int columns = Math.Min(names.Count, 8);
        int rows = (names.Count + columns - 1) / columns;
        Drawing drawing = Each(names.Index(), (i, name) =>
        {
            Drawing picture = Cells.Quiet("violet") + Catalogue.Draw(name);
            return (picture.At(5, 5) + picture.At(5, cell + 5, .5) + Words(name, small + 62, cell + 70, 15, "#DAD3FF")).At(cell * (i % columns),
                (cell + small + 10) * (i / columns));
        });
        return Draw(cell * columns, (cell + small + 10) * rows, drawing);
    }

    /// <summary>A machine in play.</summary>
    /// <param name="folder">Its package folder.</param>
    public static byte[] Machine(string folder)
    {
        Theme theme = Theme.OfMachine(folder);
        Dictionary<string, Drawing> symbols = theme.Pictures().ToDictionary(picture => picture.Name, picture => picture.Drawing);
        string[] cells = ["9", "2", "1", "4", "7", "3", "11", "14", "10", "13", "1", "8", "12", "2", "5"];
        const int cell = Frames.Cell, left = 180, top = 98;
        return Draw(1280, 720, Drawing.Sum(theme.Layers.Select(layer => layer())).At(-5, -45)
            + Frames.Reels(theme.Columns, 3, theme.Reel).At(left, top)
            + Each(cells.Index(), (i, name) => i % 5 >= theme.Columns
                ? Drawing.None : symbols.GetValueOrDefault(name, symbols["6"]).At(left + cell * (i % 5), top + cell * (i / 5), cell / 240.0))
            + theme.Frame().At(left, top) + Frames.Bar(1280, 44, theme.Bar, goldBelow: true).At(0, -2) + Frames.Bar(1280, 70, theme.Bar).At(0, 652)
            + theme.DrawTitle().At(482, -19, .494));
    }

    static byte[] Draw(double width, double height, Drawing drawing)
    {
        using var bitmap = Renderer.Draw(Document.Write(width, height, Rect(0, 0, width, height, 0, "#2A1C78") + drawing), 1);
        return Png.Encode(bitmap);
    }
}
