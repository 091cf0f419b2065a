using System.Numerics;
using Engine;
using Engine.Animation;
using Engine.Widgets;

namespace Tests.Engine;

public sealed class DrawTests : IDisposable
{
    readonly Stage m_stage = new();

    public void Dispose() => m_stage.Dispose();

    /// <summary>The quads as "left,top,right,bottom u0,v0,u1,v1", in layout and texture pixels.</summary>
    string[] Quads()
    {
        m_stage.Draw();
        return [.. m_stage.Seen.Quads[..m_stage.Seen.Count].Select(quad =>
            FormattableString.Invariant($"{quad.TopLeft.X:0.#},{quad.TopLeft.Y:0.#},{quad.BottomRight.X:0.#},{quad.BottomRight.Y:0.#}") +
            FormattableString.Invariant($" {quad.U0 * quad.Texture.Width:0.#},{quad.V0 * quad.Texture.Height:0.#}") +
            FormattableString.Invariant($",{quad.U1 * quad.Texture.Width:0.#},{quad.V1 * quad.Texture.Height:0.#}"))];
    }

    [Fact]
    public void Z_then_depth_then_the_tree_decide_what_is_in_front()
    {
        Sprite a = m_stage.Coin("a"), b = m_stage.Coin("b", a.Node), c = m_stage.Coin("c");
        Assert.Equal("a b c", m_stage.Draw());
        a.Depth = 1;
        Assert.Equal("b c a", m_stage.Draw());
        c.Node.Z = -0.1f;
        Assert.Equal("b a c", m_stage.Draw());
        a.Node.Z = -5;
        b.Node.Z = 4.9f;    // as deep as c, by another way
        Assert.Equal("b c a", m_stage.Draw());
        b.Node.SetParent(null);
        Assert.Equal("b c a", m_stage.Draw());
        b.Enabled = false;
        a.Node.SetActive(false);
        Assert.Equal("c", m_stage.Draw());
    }

    [Fact]
    public void What_is_missing_shows_nothing()
    {
        Sprite coin = m_stage.Coin();
        coin.SpriteName = "Unknown";
        Assert.Equal("", m_stage.Draw());
        Assert.Equal(Vector2.Zero, coin.NaturalSize);
        coin.SpriteName = "Coin";
        Assert.Equal("Coin", m_stage.Draw());
        m_stage.Atlas.Texture!.Destroy();
        Assert.Equal("", m_stage.Draw());
        m_stage.Atlas.Texture = new Texture("New", 1000, 100, () => []);
        Assert.Equal("Coin", m_stage.Draw());
        m_stage.Atlas.Destroy();
        Assert.Equal("", m_stage.Draw());
    }

    sealed class Faulty : Widget
    {
        protected override void Draw(Brush brush) => throw new InvalidOperationException("no picture");
    }

    [Fact]
    public void A_widget_that_cannot_be_drawn_is_left_out_and_reported_once()
    {
        m_stage.Make(new Faulty(), "bad");
        m_stage.Coin("good");
        Assert.Equal("good", m_stage.Draw());
        Assert.Equal("good", m_stage.Draw());
        Assert.Contains("bad", Assert.Single(m_stage.Errors));
    }

    [Fact]
    public void What_pops_up_from_nothing_is_unseen_and_still_has_its_places()
    {
        Node popup = m_stage.Node(at: new(100, 50, 0));
        popup.Scale = new(0, 0, 1);
        Sprite coin = m_stage.Coin("coin", at: new(30, 0, 0));
        coin.Node.SetParent(popup, keepPlace: true);
        m_stage.Coin("inside", popup);
        m_stage.Coin("large", popup).Size = new(2000, 2000);
        Assert.Equal("coin", m_stage.Draw());
        Assert.Equal(30, coin.Node.WorldPosition.X, 0.1f);
    }

    [Fact]
    public void What_lies_outside_the_screen_or_its_panel_is_left_out()
    {
        ClipPanel panel = m_stage.Make(new ClipPanel { ClipSize = new(100, 100) }),
            inner = m_stage.Make(new ClipPanel { ClipCenter = new(50, 0), ClipSize = new(60, 60) }, parent: panel.Node);
        m_stage.Coin("in", inner.Node, new(40, 0, 0));
        m_stage.Coin("cut", inner.Node, new(70, 0, 0));
        Sprite moved = m_stage.Coin("moved", inner.Node, new(200, 0, 0));
        m_stage.Coin("far", at: new(700, 0, 0));
        Assert.Equal("in", m_stage.Draw());
        Assert.Equal(new Area(20, 30, 50, -30), m_stage.Seen.Clips[m_stage.Seen.Quads[0].Clip]);
        moved.Node.SetParent(null, keepPlace: true);
        panel.ClipSize = new(130, 100);
        Assert.Equal("in cut moved", m_stage.Draw());
    }

    [Fact]
    public void A_frame_keeps_its_corners_and_its_shadow_lies_outside()
    {
        Sprite frame = m_stage.Coin();
        frame.SpriteName = "Frame";
        frame.Size = new(200, 100);
        string[] quads = Quads();
        Assert.Equal(9, quads.Length);
        Assert.Equal("-102,52,-95,45 100,0,114,14", quads[0]);
        Assert.Equal("-95,45,95,-45 114,14,154,54", quads[4]);
        Assert.Equal("95,-45,102,-52 154,54,168,68", quads[8]);
        Assert.Equal(new(30, 30), frame.NaturalSize);
    }

    [Theory]
    [InlineData("Trimmed", 1, FillFrom.Left, false, "0,10,10,-10 200,0,210,20")]
    [InlineData("Trimmed", 1, FillFrom.Left, true, "-10,10,0,-10 210,0,200,20")]
    [InlineData("Coin", 0.25, FillFrom.Left, false, "-20,20,-10,-20 0,0,10,40")]
    [InlineData("Coin", 0.25, FillFrom.Right, false, "10,20,20,-20 30,0,40,40")]
    [InlineData("Coin", 0.5, FillFrom.Bottom, false, "-20,0,20,-20 0,20,40,40")]
    [InlineData("Coin", 0, FillFrom.Top, false, null)]
    public void A_part_of_a_picture_lies_where_it_would_in_the_whole(string name, float fill, FillFrom from, bool flip, string? quad)
    {
        Sprite sprite = m_stage.Coin();
        (sprite.SpriteName, sprite.Size, sprite.Fill, sprite.FillFrom, sprite.FlipX) = (name, new(40, 40), fill, from, flip);
        Assert.Equal(quad is null ? [] : [quad], Quads());
    }

    [Fact]
    public void Tiles_are_cut_at_the_edges_and_scroll()
    {
        Sprite sprite = m_stage.Coin();
        (sprite.Tiled, sprite.Size) = (true, new(50, 20));
        Assert.Equal(["-25,10,-5,-10 0,0,40,40", "-5,10,15,-10 0,0,40,40", "15,10,25,-10 0,0,20,40"], Quads());
        sprite.TileOffset = new(2.25f, 0);
        Assert.Equal(["-25,10,-20,-10 30,0,40,40", "-20,10,0,-10 0,0,40,40", "0,10,20,-10 0,0,40,40", "20,10,25,-10 0,0,10,40"], Quads());
    }

    [Fact]
    public void Fading_a_branch_fades_all_below_and_keeps_own_colours()
    {
        Sprite top = m_stage.Coin("top"), below = m_stage.Coin("below", top.Node);
        below.Color = new(2, 1, 1, 0.5f);
        top.Node.Alpha = 0.5f;
        m_stage.Draw();
        Assert.Equal([0.5f, 0.25f], m_stage.Seen.Quads[..2].Select(quad => quad.Color.A));
        Assert.Equal(2, m_stage.Seen.Quads[1].Color.R);
        top.Alpha = 1;
        Assert.Equal("top below", m_stage.Draw());
    }

    Label Text(string text, float width = 0, Align align = Align.Left) =>
        m_stage.Make(new Label { Style = "Plain", Text = text, Size = new(width, 0), Align = align });

    /// <summary>Where each letter begins: "line:x".</summary>
    string Letters()
    {
        m_stage.Draw();
        return string.Join(' ', m_stage.Seen.Quads[..m_stage.Seen.Count].Select(quad => $"{quad.TopLeft.Y:0}:{quad.TopLeft.X - 1:0}"));
    }

    [Fact]
    public void Text_begins_is_centred_or_ends_at_its_node()
    {
        Label label = Text("ab");
        Assert.Equal("5:0 5:10", Letters());
        label.Align = Align.Center;
        Assert.Equal("5:-10 5:0", Letters());
        label.Align = Align.Right;
        Assert.Equal("5:-20 5:-10", Letters());
        label.Size = new(100, 100);
        label.VerticalAlign = VerticalAlign.Top;
        Assert.Equal("45:30 45:40", Letters());
    }

    [Theory]
    [InlineData("aa bb cc", 60, 2)]
    [InlineData("aa bb cc", 50, 2)]     // the space at the end needs no room
    [InlineData("aa bb cc", 49, 3)]
    [InlineData("aaaaaaaa", 30, 3)]
    [InlineData("aa\r\nbb\n", 0, 3)]
    [InlineData("[ffee00]aa[-] bb", 50, 1)]
    [InlineData("", 50, 0)]
    public void Lines_are_counted_as_they_are_printed(string text, float width, int lines) => Assert.Equal(lines, Text(text, width).LineCount);

    [Theory]
    [InlineData("aaaa bb cc d", 115, 3)]
    [InlineData("aaaaaaa bb", 75, 2)]       // no word is torn for it
    [InlineData("aaaa bb ccc d e", 115, 2)] // two keep each other company
    public void The_last_word_isnt_left_alone(string text, float width, int letters)
    {
        Text(text, width);
        string[] all = Letters().Split(' ');
        Assert.Equal(letters, all.Count(letter => letter.Split(':')[0] == all[^1].Split(':')[0]));
    }

    [Fact]
    public void Marks_colour_text_and_what_is_no_mark_is_printed()
    {
        Label label = Text("a[ff0000]b[00ff00]c[-]d[-]e[x]");
        label.Color = new(0, 0, 1, 0.5f);
        m_stage.Draw();
        Assert.Equal([new(0, 0, 1, 0.5f), new(1, 0, 0, 0.5f), new(0, 1, 0, 0.5f), new(1, 0, 0, 0.5f), new(0, 0, 1, 0.5f)],
            m_stage.Seen.Quads[..5].Select(quad => quad.Color));
        Assert.Equal(8, label.CharacterCount);
        label.Typed = 2;
        Assert.Equal("5:0 5:10", Letters());
    }

    [Fact]
    public void Text_shrinks_into_its_box_or_loses_lines()
    {
        Label label = Text("aaaaaaaaaa", 50);
        (label.Wrap, label.Shrink) = (false, true);
        Assert.InRange(label.PrintedSize.X, 48, 50);
        label.Wrap = true;
        Assert.Equal(1, label.LineCount);       // an amount is never broken when it may become smaller
        (label.Size, label.Text) = (new(50, 30), "aa bb cc dd");
        Assert.InRange(label.PrintedSize.Y, 20, 30);
        (label.Shrink, label.MaxLines) = (false, 1);
        Assert.Equal((1, 20), (label.LineCount, label.PrintedSize.Y));
        Assert.Equal(4, Letters().Split(' ').Length);
        label.TextSize = 40;
        Assert.Equal(2, Letters().Split(' ').Length);
    }

    [Fact]
    public void Missing_characters_come_from_another_style_in_the_same_size()
    {
        var font = new Font("Caps", new Texture("Caps", 50, 50, () => []), 2)
        {
            Size = 40, Fallback = m_stage.Font, Glyphs = { ['A'] = new(0, 0, 40, 40, 0, -40, 40) },
        };
        Label label = Text("Aa€a");
        label.Font = font;
        Assert.Equal(20 + 20 + 20, label.PrintedSize.X);
        m_stage.Draw();
        Assert.Equal(["Caps", "Plain", "Plain"], m_stage.Seen.Quads[..3].Select(quad => quad.Texture.Name));
    }

    [Fact]
    public void A_sign_that_a_style_lacks_is_told_once()
    {
        Text("abc$");
        Text("$ 5");
        m_stage.World.Draw(m_stage.Seen);
        m_stage.World.Draw(m_stage.Seen);

        Assert.Equal(["There is no sign $ in style Plain"], m_stage.Errors);
    }

    [Fact]
    public void A_settled_frame_allocates_nothing()
    {
        for (int i = 0; i < 50; i++)
        {
            Sprite coin = m_stage.Coin(at: new(i, 0, 0));
            coin.Node.Add(new TweenRotation { To = new(0, 0, 360), Style = TweenStyle.Loop });
            coin.Node.Add(new TweenPosition { To = new(i, 0, -5), Style = TweenStyle.PingPong });
            coin.Node.Add(new FrameAnimation { Prefix = "Coin" });
        }
        Text("abc def");
        m_stage.Make(new Particles { Atlas = m_stage.Atlas, Sprites = "Coin", Life = new(0.2f, 0.5f) });
        m_stage.Make(new ScrollPanel { VerticalBar = m_stage.Make(new ScrollBar()) }).Node.Add(new Grid());
        m_stage.Make(new Slider()).Node.Add(new Button());
        Run();
        long before = GC.GetAllocatedBytesForCurrentThread();
        Run();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void Run()
        {
            for (int i = 0; i < 200; i++)
            {
                m_stage.World.Input.Move(new(i, 0));
                m_stage.World.Step();
                m_stage.World.Draw(m_stage.Seen);
            }
        }
    }
}
