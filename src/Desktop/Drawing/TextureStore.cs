using System.Collections.Concurrent;
using System.Runtime.InteropServices;
using Engine;
using Raylib_cs;

namespace Desktop.Drawing;

/// <summary>
/// Textures on the graphics card: brought there before they are first drawn, freed when they are destroyed or haven't been seen for long.
/// </summary>
sealed unsafe class TextureStore : IDisposable
{
    const long LongestUnseen = 120_000;     // milliseconds

    sealed class Copy
    {
        public uint Id;
        public long Seen;
    }

    /// <summary>Large blocks, like decoded pictures, shall go back to the system when they are freed; Linux would keep them.</summary>
    static TextureStore()
    {
        const int mmapThreshold = -3;
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libc.so.6", out nint library))
            return;
        if (NativeLibrary.TryGetExport(library, "mallopt", out nint mallopt))
            _ = ((delegate* unmanaged<int, int, int>)mallopt)(mmapThreshold, 256 * 1024);
    }

    readonly Dictionary<Texture, Copy> m_copies = [];
    readonly List<Texture> m_missing = [];
    (Texture Texture, Task<Pixels?> Pixels)? m_ahead;       // being decoded before it is needed

    /// <summary>Textures that may be needed soon: they are brought there one after the other, beside what is drawn, and kept.</summary>
    public IReadOnlyList<Texture> Expected { get; set; } = [];

    /// <summary>The graphics card's number of a texture; 0 when it is destroyed or its picture can't be read.</summary>
    public uint Find(Texture texture) => !texture.IsDestroyed && m_copies.TryGetValue(texture, out Copy? copy) ? copy.Id : 0;

    /// <summary>Loads what the list needs, so that nothing pops up late. The slow part, decoding, is shared by all cores.</summary>
    public void Load(DrawList list)
    {
        long now = Environment.TickCount64;
        Texture? last = null;
        foreach (ref readonly Quad quad in list.Quads.AsSpan(0, list.Count))
        {
            if (quad.Texture == last)
                continue;
            last = quad.Texture;
            if (m_copies.TryGetValue(last, out Copy? copy))
                copy.Seen = now;
            else if (!last.IsDestroyed && !m_missing.Contains(last))
                m_missing.Add(last);
        }
        FreeUnused(now);
        if (m_missing.Count > 0)
            LoadMissing(now);
        else
            LoadExpected(now);
    }

    void LoadExpected(long now)
    {
        if (m_ahead is { Pixels.IsCompleted: false })
            return;
        if (m_ahead is { } ahead)
            Keep(ahead.Texture, ahead.Pixels.Result, now);
        m_ahead = null;
        foreach (Texture texture in Expected)
            if (m_copies.TryGetValue(texture, out Copy? copy))
                copy.Seen = now;
            else if (m_ahead is null && !texture.IsDestroyed)
                m_ahead = (texture, Task.Run(() => Decode(texture)));
    }

    void LoadMissing(long now)
    {
        var decoded = new ConcurrentQueue<(Texture, Pixels?)>();
        Parallel.ForEach(m_missing, texture =>
            decoded.Enqueue((texture, m_ahead?.Texture == texture ? m_ahead.Value.Pixels.Result : Decode(texture))));
        if (m_ahead is { } ahead && m_missing.Contains(ahead.Texture))
            m_ahead = null;
        foreach ((Texture texture, Pixels? pixels) in decoded)
            Keep(texture, pixels, now);
        m_missing.Clear();
    }

    void Keep(Texture texture, Pixels? pixels, long now)
    {
        using (pixels)
            m_copies[texture] = new() { Id = pixels is null ? 0 : Upload(pixels), Seen = now };
    }

    static Pixels? Decode(Texture texture)
    {
        try
        {
            return Pixels.Decode(texture.Encoded);
        }
        catch (Exception error)
        {
            if (!texture.IsDestroyed)       // its package may have closed meanwhile
                Log.Error($"{texture.Place} can't be shown: {error.Message}");
            return null;
        }
    }

    static uint Upload(Pixels pixels)
    {
        uint id = Rlgl.LoadTexture(pixels.Data, pixels.Width, pixels.Height, PixelFormat.UncompressedR8G8B8A8, pixels.Levels);
        Rlgl.TextureParameters(id, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_MIP_LINEAR);
        Rlgl.TextureParameters(id, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(id, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.TextureParameters(id, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_CLAMP);
        return id;
    }

    void FreeUnused(long now)
    {
        foreach ((Texture texture, Copy copy) in m_copies)      // removing on the way is allowed
            if (texture.IsDestroyed || now - copy.Seen > LongestUnseen || (copy.Seen != now && IsReadAnew(texture)))
            {
                Free(copy);
                m_copies.Remove(texture);
            }
    }

    /// <summary>Downloaded pictures are read again by each scene that shows them.</summary>
    bool IsReadAnew(Texture texture)
    {
        foreach (Texture missing in m_missing)
            if (missing.Place == texture.Place)
                return true;
        return false;
    }

    static void Free(Copy copy)
    {
        if (copy.Id != 0)
            Rlgl.UnloadTexture(copy.Id);
    }

    public void Dispose()
    {
        foreach (Copy copy in m_copies.Values)
            Free(copy);
        m_copies.Clear();
    }
}
