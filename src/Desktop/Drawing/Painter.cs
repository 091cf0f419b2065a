using System.Numerics;
using System.Runtime.InteropServices;
using Engine;
using Raylib_cs;

namespace Desktop.Drawing;

/// <summary>Draws a list of quads. Neighbours with the same texture and clip go to the graphics card in one call.</summary>
public sealed unsafe class Painter : IDisposable
{
    const int Capacity = 16384;     // quads whose corners a 16-bit index can count

    struct Corner
    {
        public Vector2 Position, TexturePoint;
        public Vector4 Color;
    }

    /// <summary>Quads that are drawn together; from the top left of the window.</summary>
    readonly record struct Run(int Start, int Count, uint Texture, bool IsGray, bool Clipped, int Left, int Top, int Right, int Bottom);

    readonly TextureStore m_textures = new();
    readonly (Shader Shader, int HalfView) m_plain = Load(ShaderText.Pixels), m_gray = Load(ShaderText.GrayPixels);
    readonly uint m_array, m_cornerBuffer, m_indexBuffer;

    Corner[] m_corners = new Corner[4096], m_shownCorners = [];
    List<Run> m_runs = [], m_shownRuns = [];
    int m_count, m_shownCount;

    public Painter()
    {
        m_array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(m_array);
        m_cornerBuffer = Rlgl.LoadVertexBuffer(null, Capacity * 4 * sizeof(Corner), true);
        SetAttribute(0, 2, nameof(Corner.Position));
        SetAttribute(1, 2, nameof(Corner.TexturePoint));
        SetAttribute(2, 4, nameof(Corner.Color));

        int[] triangles = [0, 1, 2, 0, 2, 3];
        ushort[] indices = [.. Enumerable.Range(0, Capacity * 6).Select(i => (ushort)(i / 6 * 4 + triangles[i % 6]))];
        fixed (ushort* first = indices)
            m_indexBuffer = Rlgl.LoadVertexBufferElement(first, indices.Length * sizeof(ushort), false);
        Rlgl.DisableVertexArray();
    }

    static (Shader, int) Load(string pixels)
    {
        Shader shader = Raylib.LoadShaderFromMemory(ShaderText.Vertices, pixels);
        return (shader, Raylib.GetShaderLocation(shader, "halfView"));
    }

    static void SetAttribute(uint place, int parts, string field)
    {
        Rlgl.SetVertexAttribute(place, parts, Rlgl.FLOAT, false, sizeof(Corner), (int)Marshal.OffsetOf<Corner>(field));
        Rlgl.EnableVertexAttribute(place);
    }

    /// <summary>Pictures that are made ready before a list asks for them.</summary>
    public IReadOnlyList<Texture> Expected { set => m_textures.Expected = value; }

    /// <summary>Makes ready what <see cref="Draw"/> draws.</summary>
    /// <returns>Whether it differs from what was drawn last.</returns>
    public bool Prepare(DrawList list, Letterbox box)
    {
        m_textures.Load(list);
        m_count = list.Count * 4;
        if (m_corners.Length < m_count)
            m_corners = new Corner[list.Quads.Length * 4];
        ReadOnlySpan<Quad> quads = list.Quads.AsSpan(0, list.Count);
        for (int i = 0; i < quads.Length; i++)
            Write(quads[i], m_corners.AsSpan(i * 4, 4));

        m_runs.Clear();
        for (int start = 0, end; start < quads.Length; start = end)
        {
            ref readonly Quad first = ref quads[start];
            int limit = Math.Min(quads.Length, (start / Capacity + 1) * Capacity);
            for (end = start + 1; end < limit && quads[end].Texture == first.Texture && quads[end].Clip == first.Clip && quads[end].Look == first.Look;)
                end++;
            bool clipped = first.Clip > 0 || first.Clip == 0 && !box.IsAll;
            var run = new Run(start, end - start, m_textures.Find(first.Texture), first.Look == Look.Gray, clipped, 0, 0, 0, 0);
            m_runs.Add(run.Clipped ? Clip(run, list, first.Clip, box) : run);
        }
        return m_count != m_shownCount || !CollectionsMarshal.AsSpan(m_runs).SequenceEqual(CollectionsMarshal.AsSpan(m_shownRuns))
            || !MemoryMarshal.AsBytes(m_corners.AsSpan(0, m_count)).SequenceEqual(MemoryMarshal.AsBytes(m_shownCorners.AsSpan(0, m_count)));
    }

    static void Write(in Quad quad, Span<Corner> corners)
    {
        Engine.Color color = quad.Color;
        var tint = new Vector4(color.R * color.A, color.G * color.A, color.B * color.A, quad.Blend == Blend.Add ? 0 : color.A);
        corners[0] = new() { Position = quad.TopLeft, TexturePoint = new(quad.U0, quad.V0), Color = tint };
        corners[1] = new() { Position = quad.TopRight, TexturePoint = new(quad.U1, quad.V0), Color = tint };
        corners[2] = new() { Position = quad.BottomRight, TexturePoint = new(quad.U1, quad.V1), Color = tint };
        corners[3] = new() { Position = quad.BottomLeft, TexturePoint = new(quad.U0, quad.V1), Color = tint };
    }

    static Run Clip(Run run, DrawList list, int index, Letterbox box)
    {
        Area clip = index == 0 ? Area.Around(box.Screen) : list.Clips[index];
        Vector2 from = Vector2.Max(box.ToWindow(new(clip.Left, clip.Top)), Vector2.Zero), to = Vector2.Max(box.ToWindow(new(clip.Right, clip.Bottom)), from);
        return run with
        {
            Left = (int)MathF.Round(from.X),
            Top = (int)MathF.Round(from.Y),
            Right = (int)MathF.Round(to.X),
            Bottom = (int)MathF.Round(to.Y),
        };
    }

    /// <param name="screen">Pixels of the whole window.</param>
    public void Draw(Letterbox box, Vector2 screen)
    {
        int height = (int)screen.Y;
        Rlgl.DisableScissorTest();
        Rlgl.Viewport(0, 0, (int)screen.X, height);
        Rlgl.ClearColor(0, 0, 0, 255);
        Rlgl.ClearScreenBuffers();

        // around the game's screen, so that its pixels meet those of the window whatever is left beside it
        int width = (int)box.Size.X, tall = (int)box.Size.Y, beside = (int)box.Corner.X + 1, above = (int)box.Corner.Y + 1;
        Rlgl.Viewport(-1, height - tall - above - (int)box.Corner.Y, width + 2 * beside, tall + 2 * above);
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Vector2 halfView = box.Screen / 2 * new Vector2(1 + 2f * beside / width, 1 + 2f * above / tall);
        Rlgl.EnableVertexArray(m_array);
        Rlgl.ActiveTextureSlot(0);
        bool? isGray = null;
        foreach (Run run in m_runs)
        {
            if (run.Start % Capacity == 0)
                Upload(run.Start);
            if (run.Texture == 0)
                continue;
            if (run.Clipped)
            {
                Rlgl.EnableScissorTest();
                Rlgl.Scissor(run.Left, height - run.Bottom, run.Right - run.Left, run.Bottom - run.Top);
            }
            else
                Rlgl.DisableScissorTest();
            if (isGray != run.IsGray)
            {
                (Shader shader, int place) = run.IsGray ? m_gray : m_plain;
                Raylib.SetShaderValue(shader, place, halfView, ShaderUniformDataType.Vec2);
                Rlgl.EnableShader(shader.Id);
                isGray = run.IsGray;
            }
            Rlgl.EnableTexture(run.Texture);
            Rlgl.DrawVertexArrayElements(run.Start % Capacity * 6, run.Count * 6, null);
        }
        Rlgl.DisableScissorTest();
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();

        (m_corners, m_shownCorners) = (m_shownCorners, m_corners);
        (m_runs, m_shownRuns) = (m_shownRuns, m_runs);
        m_shownCount = m_count;
    }

    void Upload(int quad)
    {
        int count = Math.Min(m_count - quad * 4, Capacity * 4);
        fixed (Corner* first = &m_corners[quad * 4])
            Rlgl.UpdateVertexBuffer(m_cornerBuffer, first, count * sizeof(Corner), 0);
    }

    public void Dispose()
    {
        m_textures.Dispose();
        Rlgl.UnloadVertexArray(m_array);
        Rlgl.UnloadVertexBuffer(m_cornerBuffer);
        Rlgl.UnloadVertexBuffer(m_indexBuffer);
        Raylib.UnloadShader(m_plain.Shader);
        Raylib.UnloadShader(m_gray.Shader);
    }
}
