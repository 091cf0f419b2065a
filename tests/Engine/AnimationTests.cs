using System.Xml.Linq;
using Engine;
using Engine.Animation;
using Engine.Widgets;

namespace Tests.Engine;

public sealed class AnimationTests : IDisposable
{
    readonly Stage m_stage = new();

    public void Dispose() => m_stage.Dispose();

    sealed class Listener : Component
    {
        public readonly List<string> Calls = [];
        public Action Done = () => { };

        void Step(int number) => Calls.Add($"{number}");

        void End()
        {
            Calls.Add("end");
            Done();
        }
    }

    [Fact]
    public void Frames_follow_their_names_and_a_single_run_stays_on_the_last()
    {
        Sprite sprite = m_stage.Coin();
        sprite.Atlas = new Atlas("Frames",
            [.. new[] { "b3", "b1", "a", "b2" }.Select(name => new AtlasSprite(name, 0, 0, 10, 10, default, default, (10, 10), default))],
            1, new Texture("Frames", 10, 10, () => []));
        Listener listener = sprite.Node.Add(new Listener());
        FrameAnimation frames = sprite.Node.Add(new FrameAnimation { Prefix = "b", Rate = 10, Loop = false, Finished = "End" });
        var seen = new List<string> { sprite.SpriteName };
        for (int i = 0; i < 30; i++)
        {
            m_stage.Step();
            if (seen[^1] != sprite.SpriteName)
                seen.Add(sprite.SpriteName);
        }
        Assert.Equal(["b1", "b2", "b3"], seen);
        Assert.Equal(["end"], listener.Calls);
        Assert.False(frames.IsPlaying);

        frames.Enabled = false;
        frames.ResetToStart();
        Assert.Equal("b1", sprite.SpriteName);
        frames.Enabled = true;
        m_stage.StepSeconds(0.14);
        Assert.Equal("b2", sprite.SpriteName);
        sprite.Node.SetActive(false);
        sprite.Node.SetActive(true);
        Assert.Equal("b1", sprite.SpriteName);
        m_stage.StepSeconds(1);
        Assert.Equal(["end", "end"], listener.Calls);
    }

    StateAnimation Make(out Listener listener, out Node arm)
    {
        var animation = new StateAnimation { State = "idle" };
        animation.Read(XElement.Parse("""
            <StateAnimation>
              <state name="idle" length="1" loop="true">
                <track node="Arm" set="Rotation" keys="0:0 0.5:90 1:0" />
                <call at="0" method="Step" value="1" />
                <call at="0.5" method="Step" value="2" />
              </state>
              <state name="jump" next="idle">
                <track set="Y" keys="0:0 0.2:80 0.4:0" />
                <call at="0.4" method="End" />
              </state>
              <state name="rest" length="1" />
              <when flag="tired" state="rest" />
              <when flag="tired" is="false" from="rest" state="idle" />
            </StateAnimation>
            """));
        Node node = new("Body");
        arm = new Node("Arm");
        arm.SetParent(node);
        listener = node.Add(new Listener());
        node.Add(animation);
        node.SetParent(null);
        return animation;
    }

    [Fact]
    public void A_state_moves_calls_and_goes_on_to_the_next()
    {
        StateAnimation animation = Make(out Listener listener, out Node arm);
        m_stage.StepSeconds(2.25);
        Assert.Equal(45, arm.Rotation.Z, 2f);
        Assert.Equal(["1", "2", "1", "2", "1"], listener.Calls);
        Assert.Equal(2.25f, animation.NormalizedTime, 0.03f);

        animation.Play("jump");
        m_stage.StepSeconds(0.2);
        Assert.Equal(80, animation.Node.Y, 0.1f);
        m_stage.StepSeconds(0.2);
        Assert.Equal(("idle", "end", 0), (animation.State, listener.Calls[^1], animation.Node.Y));
    }

    [Fact]
    public void Things_that_take_turns_are_never_shown_together()
    {
        Node node = new("Turns"), first = new("First"), second = new("Second");
        first.SetParent(node);
        second.SetParent(node);
        var animation = new StateAnimation { State = "turns" };
        animation.Read(XElement.Parse("""
            <StateAnimation>
              <state name="turns" length="3" loop="true">
                <track node="First" set="Active" keys="0:1 1:0" /><track node="Second" set="Active" keys="0:0 1:1" />
              </state>
            </StateAnimation>
            """));
        node.Add(animation);
        node.SetParent(null);
        m_stage.StepSeconds(0.9);
        Assert.Equal((true, false), (first.ActiveSelf, second.ActiveSelf));
        m_stage.StepSeconds(0.2);
        Assert.Equal((false, true), (first.ActiveSelf, second.ActiveSelf));
    }

    [Fact]
    public void Flags_choose_states_speed_holds_and_showing_begins_anew()
    {
        StateAnimation animation = Make(out _, out Node arm);
        m_stage.StepSeconds(0.5);
        animation.Speed = 0;
        m_stage.StepSeconds(1);
        Assert.Equal(90, arm.Rotation.Z, 0.1f);
        animation.Speed = 1;
        animation.SetFlag("tired", true);
        Assert.Equal("rest", animation.State);
        animation.SetFlag("tired", false);
        Assert.Equal("idle", animation.State);

        m_stage.StepSeconds(0.5);
        animation.Enabled = false;
        m_stage.StepSeconds(0.3);
        animation.Enabled = true;
        Assert.Equal(90, arm.Rotation.Z, 0.1f);
        animation.Node.SetActive(false);
        animation.Node.SetActive(true);
        Assert.Equal(0, arm.Rotation.Z);
        Assert.None(m_stage.Errors);
    }

    [Fact]
    public void A_call_that_plays_another_state_wins()
    {
        StateAnimation animation = Make(out Listener listener, out _);
        listener.Done = () => animation.Play("rest");
        m_stage.Step();
        animation.Play("jump");
        m_stage.StepSeconds(0.5);
        Assert.Equal("rest", animation.State);
        Assert.Single(listener.Calls, "end");
    }

    [Theory]
    [InlineData("""<state name="a"><track set="Colour" keys="0:0" /></state>""", "ScaleX")]
    [InlineData("""<state name="a"><track set="X" keys="0-0" /></state>""", "0-0")]
    [InlineData("""<state name="a" next="b" />""", "no state b")]
    [InlineData("""<state name="a" loop="true" />""", "length")]
    public void What_cannot_be_read_is_named(string content, string message) =>
        Assert.Contains(message, Assert.Throws<FormatException>(() => new StateAnimation().Read(XElement.Parse($"<x>{content}</x>"))).Message);

    [Fact]
    public void Particles_come_live_and_go()
    {
        Particles particles =
            m_stage.Make(new Particles { Atlas = m_stage.Atlas, Sprites = "Coin", Burst = 5, Rate = 50, Duration = 0.2f, Max = 12, Life = new(0.5f, 0.5f) });
        m_stage.Step();
        Assert.Equal(6, particles.Count);
        m_stage.StepSeconds(0.3);
        Assert.Equal(12, particles.Count);
        m_stage.Draw();
        Assert.Equal(12, m_stage.Seen.Count);
        m_stage.StepSeconds(0.5);
        Assert.Equal(0, particles.Count);
        particles.Node.SetActive(false);
        particles.Node.SetActive(true);
        m_stage.Step();
        Assert.Equal(6, particles.Count);
    }

    sealed class Heard : IAudio
    {
        public readonly List<string> Calls = [];
        int m_voices;

        public int Card { get; set; }

        public int Play(Clip clip, float volume, bool loop)
        {
            Calls.Add($"play {clip.Name} {volume} {loop}");
            return ++m_voices;
        }

        public void SetVolume(int voice, float volume) => Calls.Add($"volume {voice} {volume:0.##}");

        public void SetPaused(int voice, bool paused) => Calls.Add($"pause {voice} {paused}");

        public void Stop(int voice) => Calls.Add($"stop {voice}");
    }

    [Fact]
    public void A_sound_ends_by_the_clock_and_its_handle_then_touches_nothing()
    {
        var heard = new Heard();
        Sounds sounds = m_stage.World.Sounds;
        sounds.Output = heard;
        PlayingSound sound = sounds.Play(new Clip("Win", 0.5f, () => []))!;
        Assert.Null(sounds.Play(null));
        m_stage.StepSeconds(0.2);
        sound.Paused = true;
        m_stage.StepSeconds(1);
        sound.Paused = false;
        m_stage.StepSeconds(0.28);
        Assert.True(sound.IsPlaying);
        m_stage.Step();
        Assert.False(sound.IsPlaying);
        heard.Calls.Clear();
        sound.Volume = 0.5f;
        sound.Paused = true;
        sound.Fade(0, 1, stop: true);
        sound.Stop();
        m_stage.StepSeconds(2);
        Assert.Empty(heard.Calls);
    }

    [Fact]
    public void Music_loops_fades_and_stops()
    {
        var heard = new Heard();
        m_stage.World.Sounds.Output = heard;
        PlayingSound music = m_stage.World.Sounds.Play(new Clip("Music", 1, () => []), 0.8f, loop: true)!;
        m_stage.StepSeconds(3.5);
        Assert.True(music.IsPlaying);
        music.Fade(0, 0.1f, stop: true);
        m_stage.StepSeconds(0.2);
        Assert.False(music.IsPlaying);
        Assert.Equal(["play Music 0.8 True", "volume 1 0.64", "volume 1 0.48", "volume 1 0.32", "volume 1 0.16", "volume 1 0", "stop 1"], heard.Calls);
    }

    [Fact]
    public void Loops_begin_anew_on_the_next_sound_card()
    {
        var heard = new Heard();
        Sounds sounds = m_stage.World.Sounds;
        sounds.Output = heard;
        PlayingSound music = sounds.Play(new Clip("Music", 9, () => []), loop: true)!, held = sounds.Play(new Clip("Held", 9, () => []), loop: true)!;
        sounds.Play(new Clip("Win", 9, () => []));
        music.Volume = 0.5f;
        held.Paused = true;
        heard.Calls.Clear();
        heard.Card++;
        m_stage.StepSeconds(1);
        held.Paused = false;
        m_stage.StepSeconds(1);
        Assert.Equal(["stop 1", "play Music 0.5 True", "pause 2 False", "stop 2", "play Held 1 True"], heard.Calls);
    }
}
