using System.Numerics;
using Engine;
using Engine.Animation;
using Engine.Widgets;

namespace Tests.Engine;

public sealed class TweenTests : IDisposable
{
    readonly Stage m_stage = new();
    readonly List<string> m_ends = [];

    public void Dispose() => m_stage.Dispose();

    sealed class Listener : Component
    {
        public Action Told = () => { };

        void MoveEnd() => Told();
    }

    /// <summary>Half a second from 0 to 100.</summary>
    TweenPosition Slide(bool enabled = true)
    {
        Node node = m_stage.Node();
        var tween = new TweenPosition { To = new(100, 0, 0), Duration = 0.5f, Finished = "MoveEnd", Enabled = enabled };
        node.Add(new Listener { Told = () => m_ends.Add($"{node.X}") });
        return node.Add(tween);
    }

    [Fact]
    public void An_enabled_tween_plays_by_itself_and_tells_of_its_end_once()
    {
        TweenPosition tween = Slide();
        tween.From = new(-100, 0, 0);
        m_stage.StepSeconds(0.2);
        Assert.InRange(tween.Node.X, -80, 0);
        m_stage.StepSeconds(2);
        Assert.Equal(["100"], m_ends);
        Assert.False(tween.Enabled);
    }

    [Theory]
    [InlineData(1280, 720, -700)]
    [InlineData(1720, 720, -920)]
    public void What_comes_from_an_edge_begins_as_far_beyond_that_of_the_screen(int width, int height, float start)
    {
        m_stage.World.Window = new(width, height);
        TweenPosition tween = Slide(enabled: false);
        tween.Node.SetParent(m_stage.Node(at: new(0, 50, 0)));
        tween.Node.Parent!.Scale = new(2);
        (tween.From, tween.FromEdge) = (new(-350, 0, 0), Edges.Left);
        tween.ResetToStart();
        Assert.Equal(start, tween.Node.WorldPosition.X, 0.01f);
        tween.PlayForward();
        m_stage.StepSeconds(1);
        Assert.Equal(["100"], m_ends);
    }

    [Fact]
    public void What_leans_to_the_right_turns_back_the_short_way()
    {
        Node node = m_stage.Node();
        node.Rotation = new(0, 0, -60);
        node.TurnTo(0, 1, Ease.Linear);
        m_stage.StepSeconds(0.5);
        Assert.Equal(-30, node.Tilt, 1.5f);
    }

    [Fact]
    public void A_timer_of_the_same_length_finds_the_tween_at_its_end()
    {
        TweenPosition tween = Slide(enabled: false);
        m_stage.Step();
        tween.PlayForward();
        m_stage.Step(24);
        Assert.Equal(100, tween.Node.X);
    }

    [Fact]
    public void It_plays_back_from_where_it_stands_and_tells_of_that_end_too()
    {
        TweenPosition tween = Slide(enabled: false);
        m_stage.Step(5);
        Assert.Equal(0, tween.Node.X);
        tween.PlayForward();
        m_stage.StepSeconds(0.2);
        float reached = tween.Node.X;
        tween.PlayReverse();
        m_stage.Step();
        Assert.InRange(tween.Node.X, reached - 10, reached);
        m_stage.StepSeconds(1);
        tween.PlayForward();
        m_stage.StepSeconds(1);
        Assert.Equal(["0", "100"], m_ends);
    }

    [Fact]
    public void An_end_call_may_start_the_tween_again_but_not_for_ever()
    {
        TweenPosition tween = Slide(enabled: false);
        int left = 3;
        tween.Node.Get<Listener>()!.Told = () =>
        {
            m_ends.Add($"{tween.Node.X}");
            if (left-- > 0)
            {
                tween.ResetToStart();
                tween.Enabled = true;
            }
            else
                tween.PlayReverse();
        };
        tween.PlayForward();
        m_stage.StepSeconds(5);
        Assert.Equal(["100", "100", "100", "100", "0"], m_ends);
    }

    [Theory]
    [InlineData(true, 0)]       // reset when it has been started backwards: from the far end
    [InlineData(false, 100)]    // reset when it rests: from the beginning, whatever it did before
    public void Reset_means_the_start_of_the_run(bool whileRunning, float end)
    {
        TweenPosition tween = Slide(enabled: false);
        tween.PlayForward();
        m_stage.StepSeconds(1);
        tween.PlayReverse();
        if (!whileRunning)
            m_stage.StepSeconds(1);
        tween.ResetToStart();
        Assert.Equal(100 - end, tween.Node.X);
        tween.Enabled = true;
        m_stage.StepSeconds(1);
        Assert.Equal(end, tween.Node.X);
    }

    [Fact]
    public void Switched_on_again_after_its_end_it_plays_once_more_unless_told_where_to()
    {
        TweenPosition tween = Slide();
        m_stage.StepSeconds(1);
        tween.Enabled = true;
        m_stage.StepSeconds(0.2);
        Assert.InRange(tween.Node.X, 20, 60);
        m_stage.StepSeconds(1);
        tween.Enabled = true;
        tween.PlayReverse();
        m_stage.StepSeconds(0.2);
        Assert.InRange(tween.Node.X, 40, 80);
    }

    [Fact]
    public void A_delayed_fade_hides_the_object_from_the_start()
    {
        Sprite coin = m_stage.Coin();
        coin.Node.Add(new TweenAlpha { From = 0, To = 1, Delay = 0.1f, Duration = 0.1f });
        Assert.Equal("", m_stage.Draw());
        m_stage.Step(4);
        Assert.Equal("", m_stage.Draw());
        m_stage.Step(8);
        Assert.Equal(1, coin.Alpha);
        Assert.Equal("Coin", m_stage.Draw());
    }

    [Fact]
    public void Hiding_and_showing_restarts_what_plays_by_itself()
    {
        TweenPosition tween = Slide();
        tween.Style = TweenStyle.PingPong;
        m_stage.StepSeconds(0.7);
        tween.Node.SetActive(false);
        m_stage.StepSeconds(0.3);
        tween.Node.SetActive(true);
        Assert.Equal(0, tween.Node.X);
        m_stage.StepSeconds(10);
        Assert.Empty(m_ends);
    }

    [Fact]
    public void Loops_and_returns_keep_their_pace()
    {
        TweenPosition loop = Slide(), swing = Slide();
        loop.Style = TweenStyle.Loop;
        swing.Style = TweenStyle.PingPong;
        m_stage.StepSeconds(10.24);     // 0.26 s into a run, with the frame that counts for the start
        Assert.Equal(52, loop.Node.X, 0.1f);
        Assert.Equal(52, swing.Node.X, 0.1f);
        m_stage.StepSeconds(0.1);
        Assert.Equal(72, loop.Node.X, 0.1f);
    }

    [Fact]
    public void A_swing_on_its_way_back_is_reset_to_its_beginning()
    {
        TweenPosition swing = Slide();
        swing.Style = TweenStyle.PingPong;
        m_stage.StepSeconds(1.5);
        swing.ResetToStart();
        swing.Enabled = false;
        Assert.Equal(0, swing.Node.X);
    }

    [Fact]
    public void Moves_stand_exactly_at_their_end_go_on_while_hidden_and_die_with_their_object()
    {
        Node node = m_stage.Node();
        var seen = new List<float>();
        node.Vary(0, 0.1f, 0.3f, seen.Add, Ease.OutBack, () => m_ends.Add("end"));
        node.SetActive(false);
        m_stage.StepSeconds(1);
        Assert.Equal(0.1f, seen[^1]);
        Assert.Contains(seen, value => value > 0.1f);
        Assert.Equal(["end"], m_ends);

        Node other = m_stage.Node();
        other.MoveTo(new(10, 20, 0), 0.5f, end: () => m_ends.Add("never"));
        m_stage.Step(5);
        other.Destroy();
        m_stage.StepSeconds(1);
        Assert.Single(m_ends);
    }

    [Fact]
    public void A_path_passes_its_points_and_a_shake_returns()
    {
        Node node = m_stage.Node();
        var places = new List<Vector3>();
        node.MoveAlong([new(100, 100, 0), new(200, 0, 0)], 1, Ease.Linear, () => places.Add(node.Position));
        for (int i = 0; i < 60; i++)
        {
            m_stage.Step();
            places.Add(node.Position);
        }
        Assert.Equal(new(200, 0, 0), places[^1]);
        Assert.True(places.Min(place => Vector3.Distance(place, new(100, 100, 0))) < 5);

        node.Shake(0.6f, new(25, 25));
        float furthest = 0;
        for (int i = 0; i < 40; i++)
        {
            m_stage.Step();
            furthest = Math.Max(furthest, Math.Abs(node.X - 200));
        }
        Assert.InRange(furthest, 3, 25);
        Assert.Equal(new(200, 0, 0), node.Position);
    }

    [Fact]
    public void Every_easing_begins_at_zero_ends_at_one_and_is_smooth()
    {
        foreach (Ease ease in Enum.GetValues<Ease>())
        {
            Node node = m_stage.Node();
            var seen = new List<float> { 0 };
            node.Vary(0, 1, 10, seen.Add, ease);
            m_stage.StepSeconds(10);
            Assert.Equal(1, seen[^1]);
            Assert.True(seen.Zip(seen.Skip(1), (a, b) => Math.Abs(a - b)).Max() < 0.06f, $"{ease} jumps");
        }
    }
}
