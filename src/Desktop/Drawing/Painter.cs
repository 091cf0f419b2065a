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
        public float Gray;
    }

    readonly Corner[] m_corners = new Corner[Capacity * 4];
    readonly TextureStore m_textures = new();
    readonly Shader m_shader = Raylib.LoadShaderFromMemory(ShaderText.Vertices, ShaderText.Pixels);
    readonly int m_halfLayout;
    readonly uint m_array, m_cornerBuffer, m_indexBuffer;

    public Painter()
    {
        m_halfLayout = Raylib.GetShaderLocation(m_shader, "halfLayout");
        m_array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(m_array);
        m_cornerBuffer = Rlgl.LoadVertexBuffer(null, m_corners.Length * sizeof(Corner), true);
        SetAttribute("position", 2, nameof(Corner.Position));
        SetAttribute("texturePoint", 2, nameof(Corner.TexturePoint));
        SetAttribute("color", 4, nameof(Corner.Color));
        SetAttribute("gray", 1, nameof(Corner.Gray));

        int[] triangles = [0, 1, 2, 0, 2, 3];
        ushort[] indices = [.. Enumerable.Range(0, Capacity * 6).Select(i => (ushort)(i / 6 * 4 + triangles[i % 6]))];
        fixed (ushort* first = indices)
            m_indexBuffer = Rlgl.LoadVertexBufferElement(first, indices.Length * sizeof(ushort), false);
        Rlgl.DisableVertexArray();
    }

    void SetAttribute(string name, int parts, string field)
    {
        uint place = (uint)Raylib.GetShaderLocationAttrib(m_shader, name);
        Rlgl.SetVertexAttribute(place, parts, Rlgl.FLOAT, false, sizeof(Corner), (int)Marshal.OffsetOf<Corner>(field));
        Rlgl.EnableVertexAttribute(place);
    }

    /// <param name="screen">Pixels of the whole window.</param>
    public void Draw(DrawList list, Letterbox box, Vector2 screen)
    {
        m_textures.Prepare(list);
        Rlgl.Viewport(0, 0, (int)screen.X, (int)screen.Y);
        Rlgl.DisableScissorTest();
        Rlgl.ClearColor(0, 0, 0, 255);
        Rlgl.ClearScreenBuffers();

        Rlgl.Viewport((int)box.Corner.X, (int)(screen.Y - box.Corner.Y - box.Size.Y), (int)box.Size.X, (int)box.Size.Y);
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Raylib.SetShaderValue(m_shader, m_halfLayout, box.Layout / 2, ShaderUniformDataType.Vec2);
        Rlgl.EnableShader(m_shader.Id);
        Rlgl.EnableVertexArray(m_array);
        Rlgl.ActiveTextureSlot(0);

        for (int first = 0; first < list.Count; first += Capacity)
            Draw(list, first, Math.Min(list.Count - first, Capacity), box, screen);

        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.DisableScissorTest();
    }

    void Draw(DrawList list, int first, int count, Letterbox box, Vector2 screen)
    {
        ReadOnlySpan<Quad> quads = list.Quads.AsSpan(first, count);
        for (int i = 0; i < quads.Length; i++)
            Write(quads[i], m_corners.AsSpan(i * 4, 4));
        fixed (Corner* corners = m_corners)
            Rlgl.UpdateVertexBuffer(m_cornerBuffer, corners, count * 4 * sizeof(Corner), 0);

        for (int start = 0, end; start < count; start = end)
        {
            Quad run = quads[start];
            for (end = start + 1; end < count && quads[end].Texture == run.Texture && quads[end].Clip == run.Clip;)
                end++;
            if (m_textures.Find(run.Texture) is not { } texture)
                continue;
            SetClip(list.Clips[run.Clip], run.Clip, box, screen);
            Rlgl.EnableTexture(texture);
            Rlgl.DrawVertexArrayElements(start * 6, (end - start) * 6, null);
        }
    }

    static void Write(in Quad quad, Span<Corner> corners)
    {
        Engine.Color color = quad.Color;
        var tint = new Vector4(color.R * color.A, color.G * color.A, color.B * color.A, quad.Blend == Blend.Add ? 0 : color.A);
        float gray = quad.Look == Look.Gray ? 1 : 0;
        corners[0] = new() { Position = quad.TopLeft, TexturePoint = new(quad.U0, quad.V0), Color = tint, Gray = gray };
        corners[1] = new() { Position = quad.TopRight, TexturePoint = new(quad.U1, quad.V0), Color = tint, Gray = gray };
        corners[2] = new() { Position = quad.BottomRight, TexturePoint = new(quad.U1, quad.V1), Color = tint, Gray = gray };
        corners[3] = new() { Position = quad.BottomLeft, TexturePoint = new(quad.U0, quad.V1), Color = tint, Gray = gray };
    }

    static void SetClip(Area clip, int index, Letterbox box, Vector2 screen)
    {
        if (index == 0)
        {
            Rlgl.DisableScissorTest();
            return;
        }
        Vector2 from = Vector2.Clamp(box.ToWindow(new(clip.Left, clip.Top)), Vector2.Zero, screen);
        Vector2 to = Vector2.Clamp(box.ToWindow(new(clip.Right, clip.Bottom)), from, screen);
        (int left, int top, int right, int bottom) =
            ((int)MathF.Round(from.X), (int)MathF.Round(from.Y), (int)MathF.Round(to.X), (int)MathF.Round(to.Y));
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(left, (int)screen.Y - bottom, right - left, bottom - top);
    }

    public void Dispose()
    {
        m_textures.Dispose();
        Rlgl.UnloadVertexArray(m_array);
        Rlgl.UnloadVertexBuffer(m_cornerBuffer);
        Rlgl.UnloadVertexBuffer(m_indexBuffer);
        Raylib.UnloadShader(m_shader);
    }
}
