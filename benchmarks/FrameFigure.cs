using System.Numerics;
using Desktop;
using Desktop.Drawing;
using Engine;
using Engine.Widgets;
using Game.Core;
using Game.Net;
using Raylib_cs;
using Sprite = Engine.Widgets.Sprite;

namespace Benchmarks;

/// <summary>Frames drawn through the engine against the same quads drawn bare.</summary>
static class FrameFigure
{
    /// <summary>400 sprites and 40 labels that move.</summary>
    public static double Measure()
    {
        var world = new World();
        Node scene = Fill(world);
        int frame = 0;
        return Compare(world, () => scene.X = frame++ % 10);
    }

    /// <summary>A machine with all its scenery: whole frames, with their steps, while its reels turn.</summary>
    public static double MeasureSpin()
    {
        using var table = new Table(Table.Classic);
        WebCall.Client = new HttpClient(new Unanswered());      // reels turn until they hear what they shall show
        ViewBase.m_ControlMgr.m_WebHelper.m_TimeOutWait = long.MaxValue;        // by the machine's clock, it would end while they are measured
        table.Pilot.Press("SPIN");
        table.Pilot.Wait(1);
        return Compare(table.World, table.World.Step);
    }

    sealed class Unanswered : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end) =>
            new TaskCompletionSource<HttpResponseMessage>().Task;
    }

    /// <param name="move">Changes the picture a little, as drawing the same again would be too easy.</param>
    static double Compare(World world, Action move)
    {
        // small, so that filling pixels counts for little
        using var window = new Window("Benchmark", new(128, 72));
        using var painter = new Painter();
        var list = new DrawList();
        var screen = new Vector2(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        Letterbox box = Letterbox.Fit(screen, world.ScreenSize);
        var layout = Matrix4x4.Transpose(Matrix4x4.CreateOrthographic(world.ScreenSize.X, world.ScreenSize.Y, -1, 1));

        void DrawWithEngine()
        {
            move();
            world.Draw(list);
            painter.Prepare(list, box);
            painter.Draw(box, screen);
            Finish();
        }

        DrawWithEngine();
        Quad[] quads = list.Quads[..list.Count];
        Dictionary<Texture, Texture2D> textures = quads.Select(quad => quad.Texture).Distinct().ToDictionary(texture => texture, Load);

        void DrawBare()
        {
            Rlgl.ClearScreenBuffers();
            Rlgl.SetMatrixProjection(layout);
            foreach (ref readonly Quad quad in quads.AsSpan())
            {
                Rlgl.SetTexture(textures[quad.Texture].Id);
                Rlgl.Begin(DrawMode.Quads);
                Rlgl.Color4f(quad.Color.R, quad.Color.G, quad.Color.B, quad.Color.A);
                Rlgl.TexCoord2f(quad.U0, quad.V0);
                Rlgl.Vertex2f(quad.TopLeft.X, quad.TopLeft.Y);
                Rlgl.TexCoord2f(quad.U0, quad.V1);
                Rlgl.Vertex2f(quad.BottomLeft.X, quad.BottomLeft.Y);
                Rlgl.TexCoord2f(quad.U1, quad.V1);
                Rlgl.Vertex2f(quad.BottomRight.X, quad.BottomRight.Y);
                Rlgl.TexCoord2f(quad.U1, quad.V0);
                Rlgl.Vertex2f(quad.TopRight.X, quad.TopRight.Y);
                Rlgl.End();
            }
            Rlgl.DrawRenderBatchActive();
            Finish();
        }

        DrawBare();
        return Clock.Compare(DrawWithEngine, DrawBare, times: 5);
    }

    /// <summary>Waits until the picture is there.</summary>
    static unsafe void Finish() => Raylib.MemFree(Rlgl.ReadScreenPixels(1, 1));

    static Texture2D Load(Texture texture)
    {
        Image image = Raylib.LoadImageFromMemory(".png", texture.Encoded);
        Texture2D loaded = Raylib.LoadTextureFromImage(image);
        Raylib.UnloadImage(image);
        Raylib.GenTextureMipmaps(ref loaded);
        Raylib.SetTextureFilter(loaded, TextureFilter.Trilinear);
        return loaded;
    }

    static Node Fill(World world)
    {
        var scene = new Node("Scene");
        scene.SetParent(world.Root);
        Texture picture = Picture("symbols"), letters = Picture("letters");
        var atlas = new Atlas("symbols", [.. Enumerable.Range(0, 16).Select(i =>
            new AtlasSprite($"{i}", i % 4 * 64, i / 4 * 64, 64, 64, default, default, (64, 64), default))], 1, picture);
        var font = new Engine.Widgets.Font("letters", letters, 1)
        {
            Glyphs = Enumerable.Range(' ', 90).ToDictionary(code => code, code => new Glyph(code % 16 * 16, code / 16 * 16, 16, 16, 0, -14, 15)),
        };
        for (int i = 0; i < 400; i++)
            Place(i, new Sprite { Atlas = atlas, SpriteName = $"{i % 16}", Size = new(50, 50) });
        for (int i = 0; i < 40; i++)
            Place(i * 10, new Label { Font = font, Text = $"{1_000_000 + i:n0}" });
        return scene;

        void Place(int i, Widget widget)
        {
            var node = new Node { Position = new(i % 25 * 50 - 600, i / 25 * 43 - 330, 0) };
            node.SetParent(scene);
            node.Add(widget);
        }
    }

    static Texture Picture(string name)
    {
        string file = Path.Combine(Path.GetTempPath(), $"{Guid.NewGuid()}.png");
        Image image = Raylib.GenImageChecked(256, 256, 8, 8, Raylib_cs.Color.Gold, Raylib_cs.Color.Blue);
        Raylib.ExportImage(image, file);
        Raylib.UnloadImage(image);
        byte[] bytes = File.ReadAllBytes(file);
        File.Delete(file);
        return new Texture(name, 256, 256, () => bytes);
    }
}
