using SkiaSharp;

namespace Art.Sheets;

/// <summary>Finds room for rectangles on one sheet, close to the top and without overlap.</summary>
public static class Packer
{
    const int Largest = 4096;
    const int Wanted = 2048;

    /// <summary>The places of the boxes and the size of a sheet that holds them, as small as a few trials find.</summary>
    public static (SKPointI[] Places, SKSizeI Sheet) Pack(IReadOnlyList<SKSizeI> boxes)
    {
        int widest = boxes.Max(box => box.Width);
        var best = Enumerable.Range(1, Largest / 128).Select(step => step * 128)
            .Where(width => width >= widest)
            .Select(width => Place(boxes, width))
            .OrderBy(trial => trial.Sheet.Width > Wanted || trial.Sheet.Height > Wanted)
            .ThenBy(trial => (long)trial.Sheet.Width * trial.Sheet.Height)
            .FirstOrDefault();
        return best.Places is not null && best.Sheet.Height <= Largest * 2 ? best
            : throw new InvalidDataException($"{boxes.Count} pictures don't fit on a sheet of {Largest} pixels");
    }

    /// <summary>
    /// Tall boxes first, each where it lies high and covers little free room; the skyline is the first free y of every
    /// column.
    /// </summary>
    static (SKPointI[] Places, SKSizeI Sheet) Place(IReadOnlyList<SKSizeI> boxes, int width)
    {
        var skyline = new int[width];
        var places = new SKPointI[boxes.Count];
        foreach (int i in Enumerable.Range(0, boxes.Count).OrderByDescending(i => boxes[i].Height))
        {
            var (wide, tall) = (boxes[i].Width, boxes[i].Height);
            var (place, least) = (default(SKPointI), double.MaxValue);
            for (int x = 0; x + wide <= width;)
            {
                var (top, sum) = (0, 0);
                foreach (int free in skyline.AsSpan(x, wide))
                {
                    top = Math.Max(top, free);
                    sum += free;
                }
                double cost = 2 * top - (double)sum / wide;
                if (cost < least)
                    (place, least) = (new SKPointI(x, top), cost);
                // the next place worth a trial is where this roof ends
                int roof = skyline[x];
                while (x + wide <= width && skyline[x] == roof)
                    x++;
            }
            places[i] = place;
            Array.Fill(skyline, place.Y + tall, place.X, wide);
        }
        return (places, new SKSizeI(width, (skyline.Max() + 3) / 4 * 4));
    }
}
