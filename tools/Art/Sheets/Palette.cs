namespace Art.Sheets;

/// <summary>The 256 colours that suit a picture best, found by cutting its colours into boxes. The first is clear.</summary>
sealed class Palette
{
    const int Size = 256;

    readonly int[] m_nearest = new int[1 << 19];
    readonly (double R, double G, double B, double A)[] m_colours;

    public Palette(ReadOnlySpan<uint> pixels)
    {
        var sums = new Dictionary<int, (double R, double G, double B, double A, int Count)>();
        foreach (uint pixel in pixels)
        {
            if (pixel >> 24 == 0)
                continue;
            int key = Key(pixel);
            var (r, g, b, a, count) = sums.GetValueOrDefault(key);
            sums[key] = (r + (pixel & 255), g + (pixel >> 8 & 255), b + (pixel >> 16 & 255), a + (pixel >> 24), count + 1);
        }
        var boxes = new List<Box> { new([.. sums.OrderBy(entry => entry.Key).Select(entry => entry.Value)
            .Select(sum => new Tone([sum.R / sum.Count, sum.G / sum.Count, sum.B / sum.Count, sum.A / sum.Count], sum.Count))]) };
        while (boxes.Count < Size - 1 && boxes.MaxBy(box => box.Spread) is { Spread: > 0 } widest)
        {
            boxes.Remove(widest);
            boxes.AddRange(widest.Split());
        }
        m_colours = [(0, 0, 0, 0), .. boxes.Where(box => box.Tones.Length > 0).Select(box => (box.Mean(0), box.Mean(1), box.Mean(2), box.Mean(3)))];
        Array.Fill(m_nearest, -1);
    }

    /// <summary>Red, green, blue and opacity of each colour.</summary>
    public IEnumerable<(byte R, byte G, byte B, byte A)> Colours =>
        m_colours.Select(colour => ((byte)Math.Round(colour.R), (byte)Math.Round(colour.G), (byte)Math.Round(colour.B), (byte)Math.Round(colour.A)));

    public byte Find(uint pixel)
    {
        if (pixel >> 24 == 0)
            return 0;
        ref var found = ref m_nearest[Key(pixel)];
        if (found < 0)
        {
            var (r, g, b, a, least) = (pixel & 255, pixel >> 8 & 255, pixel >> 16 & 255, pixel >> 24, double.MaxValue);
            for (int i = 0; i < m_colours.Length; i++)
            {
                var (dr, dg, db, da) = (m_colours[i].R - r, m_colours[i].G - g, m_colours[i].B - b, m_colours[i].A - a);
                // a colour that hardly shows matters little
                double distance = (dr * dr + dg * dg + db * db) * a / 255 + 2 * da * da;
                if (distance < least)
                    (found, least) = (i, distance);
            }
        }
        return (byte)found;
    }

    static int Key(uint pixel) => (int)((pixel >> 3 & 31) | (pixel >> 11 & 31) << 5 | (pixel >> 19 & 31) << 10 | (pixel >> 28) << 15);

    sealed record Tone(double[] Channels, int Count);

    sealed class Box
    {
        readonly int m_widest;

        public Box(Tone[] tones)
        {
            Tones = tones;
            double[] ranges = Enumerable.Range(0, 4).Select(i => tones.Length == 0
                ? 0 : tones.Max(tone => tone.Channels[i]) - tones.Min(tone => tone.Channels[i])).ToArray();
            m_widest = Array.IndexOf(ranges, ranges.Max());
            Spread = tones.Length < 2 ? 0 : ranges[m_widest] * Math.Sqrt(tones.Sum(tone => (double)tone.Count));
        }

        public Tone[] Tones { get; }

        public double Spread { get; }

        public double Mean(int channel) => Tones.Sum(tone => tone.Channels[channel] * tone.Count) / Tones.Sum(tone => (double)tone.Count);

        public Box[] Split()
        {
            Tone[] sorted = Tones.OrderBy(tone => tone.Channels[m_widest]).ToArray();
            double mean = Mean(m_widest);
            int cut = Math.Clamp(Array.FindIndex(sorted, tone => tone.Channels[m_widest] > mean), 1, sorted.Length - 1);
            return [new Box(sorted[..cut]), new Box(sorted[cut..])];
        }
    }
}
