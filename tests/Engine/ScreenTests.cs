using System.Numerics;
using Engine;
using Engine.Animation;
using Engine.Widgets;

namespace Tests.Engine;

/// <summary>The screen follows the window.</summary>
public sealed class ScreenTests : IDisposable
{
    readonly Stage m_stage = new();

    public void Dispose() => m_stage.Dispose();

    [Theory]
    [InlineData(false, 0, 0, 1280, 720)]            // no window
    [InlineData(false, 1920, 1080, 1280, 720)]
    [InlineData(false, 1280, 800, 1280, 800)]
    [InlineData(false, 1024, 768, 1280, 960)]
    [InlineData(false, 2340, 1080, 1560, 720)]
    [InlineData(false, 3840, 1080, 1728, 720)]      // longer than the screen may be
    [InlineData(true, 0, 0, 720, 1280)]
    [InlineData(true, 1080, 2340, 720, 1560)]
    [InlineData(true, 1920, 1080, 960, 1280)]       // a portrait machine on a monitor
    public void It_takes_the_shape_of_the_window_around_the_layout(bool portrait, int width, int height, float screenWidth, float screenHeight)
    {
        m_stage.World.Portrait = portrait;
        m_stage.World.Window = new(width, height);
        Assert.Equal(screenWidth, m_stage.World.ScreenSize.X, 0.01f);
        Assert.Equal(screenHeight, m_stage.World.ScreenSize.Y, 0.01f);
    }

    [Fact]
    public void What_keeps_to_an_edge_stays_there()
    {
        Node bar = m_stage.Node("Bar", at: new(0, 340, 0)), key = m_stage.Node("Key", bar, new(-600, 10, 0)), foot = m_stage.Node("Foot", bar, new(0, -680, 0));
        (bar.Edge, key.Edge, foot.Edge) = (Edges.Top, Edges.Left, Edges.Bottom);
        m_stage.World.Window = new(1024, 768);
        Assert.Equal((460, 470, -460), (bar.WorldPosition.Y, key.WorldPosition.Y, foot.WorldPosition.Y));
        m_stage.World.Window = new(2340, 1080);
        Assert.Equal((-740, 350), (key.WorldPosition.X, key.WorldPosition.Y));
        key.WorldPosition = new(5, 6, 0);
        Assert.Equal(new(5, 6, 0), key.WorldPosition);
    }

    [Fact]
    public void What_covers_the_layout_covers_the_window_and_the_rest_ends_at_the_screen()
    {
        m_stage.Make(new Sprite { Atlas = m_stage.Atlas, SpriteName = "Coin", Size = new(1290, 810) });
        m_stage.Make(new Sprite { Atlas = m_stage.Atlas, SpriteName = "Coin", Size = new(50, 50) }, at: new(900, 0, 0));
        m_stage.World.Window = new(3840, 1080);
        m_stage.World.Draw(m_stage.Seen);
        Assert.Equal(1, m_stage.Seen.Count);
        Assert.Equal((-1280, Quad.Beyond), (m_stage.Seen.Quads[0].TopLeft.X, m_stage.Seen.Quads[0].Clip));
    }

    [Theory]
    [InlineData(2340, 1080)]
    [InlineData(1024, 768)]
    public void Rain_falls_over_all_of_it_and_as_densely(int width, int height)
    {
        Particles rain = m_stage.Make(new Particles
        {
            Atlas = m_stage.Atlas, Sprites = "Coin", ParticleSize = new(2, 2), EndColor = Color.White,
            Size = new(1280, 0), Rate = 500, Max = 1000, Life = new(2, 2), Speed = new(360, 360), Direction = -90, Spread = 0
        }, at: new(0, 360, 0));
        rain.Node.Edge = Edges.Top;
        m_stage.World.Window = new(width, height);
        m_stage.StepSeconds(2);
        m_stage.Draw();
        Vector2 screen = m_stage.World.ScreenSize, half = screen / 2;
        Vector2[] drops = [.. m_stage.Seen.Quads[..m_stage.Seen.Count].ToArray().Select(quad => quad.TopLeft)];
        Assert.InRange(drops.Length, 950 * screen.X * screen.Y / (1280 * 720), 1000 * screen.X * screen.Y / (1280 * 720));
        Assert.True(drops.Min(drop => drop.X) < 20 - half.X && drops.Max(drop => drop.X) > half.X - 20, "it ends beside the edges");
        Assert.True(drops.Min(drop => drop.Y) < 20 - half.Y && drops.Max(drop => drop.Y) > half.Y - 20, "it ends above the foot");
    }
}
