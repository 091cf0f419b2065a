using System.Numerics;
using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>One picture of many small frames in rows, each with its time and the sounds that began since the one before.</summary>
/// <param name="every">Seconds between two frames; without it as many frames are kept as one picture can show well.</param>
sealed class Film(World world, float? every) : IDisposable
{
    const int Width = 1600, Caption = 34, Line = 10, MostFrames = 30;

    /// <summary>Pixels that a frame's longer side should have before it is made small.</summary>
    public const int Fineness = 640;

    readonly List<(double Time, List<string> Sounds, Image Picture)> m_frames = [];
    readonly double m_start = world.Now;
    HashSet<PlayingSound> m_known = [.. world.Sounds.Playing];
    List<string> m_begun = [];
    float m_every = every ?? 0.1f;
    double m_next = world.Now;

    /// <summary>Looks at each step of the world.</summary>
    /// <param name="capture">What the window shows.</param>
    public void Look(Func<Image> capture)
    {
        m_begun.AddRange(world.Sounds.Playing.Where(sound => !m_known.Contains(sound)).Select(sound => sound.Clip.Name));
        m_known = [.. world.Sounds.Playing];
        if (world.Now < m_next - World.Delta / 2)
            return;
        Image picture = capture();
        Vector2 size = SizeOfFrame(picture);
        Raylib.ImageResize(ref picture, (int)size.X, (int)size.Y);
        m_frames.Add((world.Now - m_start, m_begun, picture));
        m_begun = [];
        if (every is null && m_frames.Count > MostFrames)
            ThinOut();
        m_next = m_start + m_frames[^1].Time + m_every;
    }

    static Vector2 SizeOfFrame(Image picture)
    {
        int columns = picture.Height > picture.Width ? 10 : 5;
        float width = Width / columns - 2;
        return new(width, MathF.Round(width * picture.Height / picture.Width));
    }

    /// <summary>Every second frame goes, its sounds stay.</summary>
    void ThinOut()
    {
        m_every *= 2;
        for (int i = m_frames.Count - 2; i > 0; i -= 2)
        {
            m_frames[i + 1].Sounds.InsertRange(0, m_frames[i].Sounds);
            Raylib.UnloadImage(m_frames[i].Picture);
            m_frames.RemoveAt(i);
        }
    }

    public void Save(string file)
    {
        // a machine on the way may turn the window: each row is as high as its highest frame
        var places = new List<Vector2>();
        Vector2 place = Vector2.Zero;
        int height = 0;
        foreach ((_, _, Image picture) in m_frames)
        {
            if (place.X + picture.Width > Width)
                (place, height) = (new(0, place.Y + height), 0);
            places.Add(place);
            place.X += picture.Width + 2;
            height = Math.Max(height, picture.Height + Caption);
        }
        Image sheet = Raylib.GenImageColor(Width, (int)place.Y + height, Raylib_cs.Color.Black);
        foreach (((double time, List<string> sounds, Image picture), Vector2 corner) in m_frames.Zip(places))
        {
            Raylib.ImageDraw(ref sheet, picture, new(0, 0, picture.Width, picture.Height), new(corner, picture.Width, picture.Height), Raylib_cs.Color.White);
            Vector2 text = corner + new Vector2(2, picture.Height + 2);
            foreach (string line in Lines($"{time:0.00} {string.Join(' ', sounds)}", picture.Width).Take(Caption / Line))
            {
                Raylib.ImageDrawText(ref sheet, line, (int)text.X, (int)text.Y, Line, Raylib_cs.Color.Yellow);
                text.Y += Line;
            }
        }
        bool saved = Raylib.ExportImage(sheet, file);
        Raylib.UnloadImage(sheet);
        if (!saved)
            throw new IOException($"the film {file} can't be written");
    }

    static IEnumerable<string> Lines(string text, int width)
    {
        string line = "";
        foreach (string word in text.Split(' '))
        {
            if (line.Length > 0 && Raylib.MeasureText($"{line} {word}", Line) > width)
            {
                yield return line;
                line = "";
            }
            line = $"{line} {word}".TrimStart();
        }
        yield return line;
    }

    public void Dispose()
    {
        foreach ((_, _, Image picture) in m_frames)
            Raylib.UnloadImage(picture);
        m_frames.Clear();
    }
}
