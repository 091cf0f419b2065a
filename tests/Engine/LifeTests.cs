using System.Runtime.CompilerServices;
using Engine;
using Engine.Animation;
using Engine.Widgets;

namespace Tests.Engine;

public sealed class LifeTests : IDisposable
{
    readonly Stage m_stage = new();
    readonly List<string> m_calls = [];

    public void Dispose() => m_stage.Dispose();

    sealed class Witness(List<string> calls, string name) : Component
    {
        public Action? Creating, Enabling, Framing, Ending;

        void Note(string call) => calls.Add($"{name}.{call}");

        protected override void OnCreate()
        {
            Note("create");
            Creating?.Invoke();
        }

        protected override void OnEnable()
        {
            Note("enable");
            Enabling?.Invoke();
        }

        protected override void OnStart() => Note("start");

        protected override void OnFrame()
        {
            Note("frame");
            Framing?.Invoke();
        }

        protected override void OnLateFrame() => Note("late");

        protected override void OnDisable() => Note("disable");

        protected override void OnDestroy()
        {
            Note("destroy");
            Ending?.Invoke();
        }
    }

    Witness Make(string name, Node? parent = null) => m_stage.Make(new Witness(m_calls, name), name, parent);

    string Calls()
    {
        string calls = string.Join(' ', m_calls);
        m_calls.Clear();
        return calls;
    }

    [Fact]
    public void A_component_lives_through_its_calls_in_order()
    {
        Witness a = Make("a");
        Assert.Equal("a.create a.enable", Calls());
        m_stage.Step(2);
        Assert.Equal("a.start a.frame a.late a.frame a.late", Calls());
        a.Enabled = false;
        m_stage.Step();
        a.Enabled = true;
        Assert.Equal("a.disable a.enable", Calls());
        a.Node.Destroy();
        Assert.False(a.Exists());
        Assert.Equal("", Calls());
        m_stage.Step();
        Assert.Equal("a.disable a.destroy", Calls());
    }

    [Fact]
    public void A_hidden_object_is_created_and_started_when_it_is_first_shown()
    {
        Node parent = m_stage.Node();
        parent.SetActive(false);
        Make("a", parent);
        m_stage.Step();
        Assert.Equal("", Calls());
        parent.SetActive(true);
        Assert.Equal("a.create a.enable", Calls());
        m_stage.Step();
        Assert.Equal("a.start a.frame a.late", Calls());
    }

    [Fact]
    public void A_scene_is_created_then_announced_then_started_and_the_old_one_is_gone_before()
    {
        Witness old = Make("old"), kept = Make("kept");
        old.Ending = () => m_stage.Node("left behind");
        m_stage.World.Keep(kept.Node);
        m_stage.Step();
        Calls();
        m_stage.World.SceneMaker = _ =>
        {
            Node a = new("a"), b = new("b");
            a.Add(new Witness(m_calls, "a") { Creating = () => m_calls.Add($"a finds {m_stage.World.Find("b")?.Name}") });
            b.Add(new Witness(m_calls, "b"));
            return [a, b];
        };
        m_stage.World.SceneLoaded += () => m_calls.Add("loaded");
        m_stage.World.SceneLoaded += () => throw new InvalidOperationException("one listener");

        SceneLoad load = m_stage.World.LoadScene("Next", hold: true);
        kept.StartRoutine(Wait());
        m_stage.Step(10);
        Assert.Equal((false, 0.9f), (load.Done, load.Progress));
        Calls();
        load.AllowActivation = true;
        m_stage.Step();

        Assert.Equal("old.disable old.destroy a.create a finds b a.enable b.create b.enable loaded cleaned a.start b.start " +
            "kept.frame a.frame b.frame kept.late a.late b.late", Calls());
        Assert.True(load.Done);
        Assert.False(old.Exists());
        Assert.Null(m_stage.World.Find("left behind"));

        IEnumerator<Wait> Wait()
        {
            yield return global::Engine.Wait.For(load);
            m_calls.Add("cleaned");
        }
    }

    [Fact]
    public void A_component_may_switch_itself_off_or_destroy_its_object_in_any_call()
    {
        Witness a = new(m_calls, "a"), b = new(m_calls, "b"), c = new(m_calls, "c");
        a.Creating = () => a.Enabled = false;
        b.Enabling = () => b.Node.SetActive(false);
        c.Framing = () => c.Node.Destroy();
        foreach (Witness witness in (Witness[])[a, b, c])
            m_stage.Make(witness);
        m_stage.Step(2);
        Assert.Equal("a.create b.create b.enable b.disable c.create c.enable c.start c.frame c.disable c.destroy", Calls());
        Assert.None(m_stage.Errors);
    }

    [Fact]
    public void Removing_a_component_skips_no_other()
    {
        Node node = m_stage.Node();
        node.SetActive(false);
        Witness a = node.Add(new Witness(m_calls, "a")), b = node.Add(new Witness(m_calls, "b"));
        a.Creating = a.Remove;
        node.SetActive(true);
        Assert.Equal("a.create a.destroy b.create b.enable", Calls());
        Assert.Same(b, Assert.Single(node.Components));
    }

    [Fact]
    public void An_error_ends_one_call_and_names_the_object()
    {
        Witness a = Make("a", m_stage.Node("Top"));
        Make("b");
        a.Framing = () => throw new InvalidOperationException("broken");
        m_stage.Step();
        Assert.Contains("a.late", m_calls);
        Assert.Contains("b.frame", m_calls);
        string error = Assert.Single(m_stage.Errors);
        Assert.Contains("Top/a", error);
        Assert.Contains("broken", error);
    }

    [Fact]
    public void Nothing_outlives_what_it_hangs_on()
    {
        Node parent = m_stage.Node("Parent");
        parent.Destroy();
        Witness late = Make("late");
        late.Node.SetParent(parent);
        Assert.False(late.Exists());
        Assert.Null(m_stage.World.Find("late"));
        Witness never = parent.Add(new Witness(m_calls, "never"));
        Assert.False(never.Exists());
        m_stage.Step();
        Assert.Equal("late.create late.enable late.disable late.destroy", Calls());
    }

    [Fact]
    public void Destroyed_after_seconds_also_when_who_asked_is_gone()
    {
        Node node = m_stage.Node();
        node.Destroy(0.1f);
        m_stage.Step(4);
        Assert.True(node.Exists());
        m_stage.Step();
        Assert.False(node.Exists());
    }

    [Fact]
    public void Nodes_are_found_by_name_path_and_tag_while_they_are_active()
    {
        Node first = m_stage.Node("Panel"), second = m_stage.Node("Panel");
        Node mini = m_stage.Node("Mini (1)", m_stage.Node("All", second));
        World world = m_stage.World;
        Assert.Same(first, world.Find("Panel"));
        Assert.Same(mini, world.Find("Panel/All/Mini (1)"));
        first.SetActive(false);
        Assert.Same(second, world.Find("Panel"));
        second.Name = "Board";
        Assert.Null(world.Find("Panel"));
        Assert.Same(mini, world.Find("Board/All/Mini (1)"));
        mini.Tag = "Control";
        Assert.Same(mini, world.FindTag("Control"));
        mini.Parent!.SetActive(false);
        Assert.Null(world.Find("Mini (1)"));
        Assert.Null(world.FindTag("Control"));
        Assert.Same(mini, second.Find("All/Mini (1)"));
        second.Destroy();
        Assert.Null(world.Find("Board"));
    }

    [Fact]
    public void A_replaced_scene_is_forgotten()
    {
        m_stage.World.SceneMaker = _ =>
        {
            var node = new Node("Scene");
            node.Add(new Button { Size = new(50, 50) });
            node.Add(new TweenPosition { Style = TweenStyle.Loop });
            return [node];
        };
        WeakReference old = Visit();
        m_stage.World.LoadScene("Other");
        m_stage.Step(3);
        m_stage.Draw();
        m_stage.World.Input.Move(default);
        m_stage.Step();
        GC.Collect();
        Assert.False(old.IsAlive);

        [MethodImpl(MethodImplOptions.NoInlining)]
        WeakReference Visit()
        {
            m_stage.World.LoadScene("First");
            m_stage.Step(3);
            m_stage.Click(default);
            return new(m_stage.World.Find("Scene"));
        }
    }

    [Fact]
    public void A_destroyed_node_that_somebody_holds_keeps_none_of_its_name()
    {
        Node held = m_stage.Node("Twin");
        WeakReference other = Live();
        GC.Collect();
        Assert.False(other.IsAlive);
        GC.KeepAlive(held);

        [MethodImpl(MethodImplOptions.NoInlining)]
        WeakReference Live()
        {
            Node brother = m_stage.Node("Twin");
            foreach (Node node in (Node[])[held, brother])
            {
                node.Destroy();
                m_stage.Step(2);
            }
            return new(brother);
        }
    }

    /// <summary>In the middle of a frame, by somebody who goes on to change them.</summary>
    [Theory]
    [InlineData(true, "0 20")]
    [InlineData(false, "0 0")]
    public void Rows_are_in_their_place_before_they_are_first_seen(bool isOn, string places)
    {
        Node rows = m_stage.Node();
        m_stage.Make(new Witness(m_calls, "maker")
        {
            Framing = () =>
            {
                if (rows.Children.Count > 0)
                    return;
                rows.Add(new Grid { CellSize = new(20, 0), Enabled = isOn });
                for (int i = 0; i < 3; i++)
                    m_stage.Coin(parent: rows);
                rows.Children[0].SetActive(false);
            },
        });
        m_stage.Step();
        Assert.Equal(places, string.Join(' ', rows.Children.Skip(1).Select(row => row.X)));
    }

    /// <summary>A folder of the network, on Windows.</summary>
    [Fact]
    public void A_disk_that_does_not_tell_its_room_has_enough()
    {
        m_stage.World.DataFolder = "/no/such/folder";
        Assert.Equal(long.MaxValue, m_stage.World.DiskSpace());
    }
}
