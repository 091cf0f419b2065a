using System.Collections.Concurrent;
using Engine;
using Raylib_cs;

namespace Desktop.Drawing;

/// <summary>Textures on the graphics card: brought there before they are first drawn, freed when they are destroyed.</summary>
sealed unsafe class TextureStore : IDisposable
{
    readonly Dictionary<Texture, uint> m_loaded = [];
    readonly List<Texture> m_missing = [];

    /// <summary>0 when there is nothing to show: destroyed, or its picture can't be read.</summary>
    public uint Find(Texture texture) => texture.IsDestroyed ? 0 : m_loaded.GetValueOrDefault(texture);

    /// <summary>Loads what the list needs, so that nothing pops up late. The slow part, decoding, is shared by all cores.</summary>
    public void Load(DrawList list)
    {
        ReleaseDestroyed();
        Texture? last = null;
        foreach (ref readonly Quad quad in list.Quads.AsSpan(0, list.Count))
        {
            if (quad.Texture == last)
                continue;
            last = quad.Texture;
            if (!last.IsDestroyed && m_loaded.TryAdd(last, 0))
                m_missing.Add(last);
        }
        if (m_missing.Count == 0)
            return;

        var decoded = new ConcurrentQueue<(Texture, Pixels)>();
        Parallel.ForEach(m_missing, texture =>
        {
            try
            {
                decoded.Enqueue((texture, Pixels.Decode(texture.Encoded)));
            }
            catch (Exception error)
            {
                Log.Error($"Picture {texture.Name}", error);
            }
        });
        foreach ((Texture texture, Pixels pixels) in decoded)
            using (pixels)
                m_loaded[texture] = Upload(pixels);
        m_missing.Clear();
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

    void ReleaseDestroyed()
    {
        foreach ((Texture texture, uint id) in m_loaded)        // removing while going through it is allowed
            if (texture.IsDestroyed)
            {
                Free(id);
                m_loaded.Remove(texture);
            }
    }

    static void Free(uint id)
    {
        if (id != 0)
            Rlgl.UnloadTexture(id);
    }

    public void Dispose()
    {
        foreach (uint id in m_loaded.Values)
            Free(id);
        m_loaded.Clear();
    }
}
