using Engine;
using Engine.Widgets;

namespace Tests.Engine;

public sealed class CallTests : IDisposable
{
    readonly Stage m_stage = new();

    public void Dispose() => m_stage.Dispose();

    enum Result { None, Yes }

    class Base : Component
    {
        public readonly List<string> Calls = [];

        void Hidden() => Calls.Add("hidden");
    }

    sealed class Receiver : Base
    {
        void None() => Calls.Add("none");

        void Number(int value) => Calls.Add($"number {value}");

        void Text(string text) => Calls.Add($"text {text}");

        void Answer(Result result) => Calls.Add($"answer {result}");

        void Money(long coins, bool fast = true) => Calls.Add($"money {coins} {fast}");

        void Fail() => throw new InvalidOperationException("inside");

        void Again()
        {
            Calls.Add("again");
            Invoke(nameof(Again), 0);
        }
    }

    [Theory]
    [InlineData("Hidden", null, "hidden")]
    [InlineData("None", Result.Yes, "none")]
    [InlineData("Number", "12", "number 12")]
    [InlineData("Number", null, "number 0")]
    [InlineData("Text", 3, "text 3")]
    [InlineData("Answer", Result.Yes, "answer Yes")]
    [InlineData("Answer", 1, "answer Yes")]
    [InlineData("Money", 5, "money 5 True")]
    public void A_method_takes_what_it_is_sent(string method, object? value, string call)
    {
        Receiver receiver = m_stage.Make(new Receiver());
        Assert.True(receiver.Node.Send(method, value));
        Assert.Equal([call], receiver.Calls);
        Assert.None(m_stage.Errors);
    }

    [Fact]
    public void No_receiver_is_no_error_and_a_failure_is_logged()
    {
        Receiver receiver = m_stage.Make(new Receiver());
        Assert.False(receiver.Node.Send("Nobody"));
        Assert.False(receiver.Node.Send(""));
        Assert.False(receiver.Node.Send("OnFrame"));        // the life cycle isn't for others
        Assert.None(m_stage.Errors);
        Assert.True(receiver.Node.Send("Fail"));
        Assert.Contains("inside", Assert.Single(m_stage.Errors));
        receiver.Node.Destroy();
        Assert.False(receiver.Node.Send("None"));
    }

    [Fact]
    public void Delayed_calls_come_once_each_and_die_with_their_component()
    {
        Receiver receiver = m_stage.Make(new Receiver());
        receiver.Invoke("Hidden", 0);
        receiver.Invoke("None", 0.1f);
        receiver.Invoke("None", 0.1f);
        receiver.Invoke("Number", 0.1f);
        receiver.CancelInvoke("Number");
        Assert.Empty(receiver.Calls);
        m_stage.Step();
        Assert.Equal(["hidden"], receiver.Calls);
        receiver.Node.SetActive(false);     // hidden objects are still called
        m_stage.Step(3);
        Assert.True(receiver.IsInvoking("None"));
        m_stage.Step();
        Assert.Equal(["hidden", "none", "none"], receiver.Calls);
        receiver.Invoke("None", 0.02f);
        receiver.Node.Destroy();
        m_stage.Step(2);
        Assert.Equal(3, receiver.Calls.Count);
    }

    [Fact]
    public void A_call_that_asks_for_itself_comes_once_a_frame()
    {
        Receiver receiver = m_stage.Make(new Receiver());
        receiver.Invoke("Again", 0);
        m_stage.Step(3);
        Assert.Equal(3, receiver.Calls.Count);
    }

    [Fact]
    public void Work_aside_comes_in_its_order_and_a_fault_ends_only_its_own()
    {
        using var disk = new ManualResetEventSlim();
        var log = new List<string>();
        m_stage.World.WorksAside = true;
        m_stage.World.Aside(disk.Wait);
        m_stage.World.Aside(() => throw new IOException("it is full"));
        m_stage.Make(new Receiver()).StartRoutine(Steps());
        m_stage.Step(3);
        Assert.Empty(log);

        disk.Set();
        m_stage.World.FinishAside();
        m_stage.Step();
        Assert.Equal(["written", "told"], log);
        Assert.Contains("it is full", Assert.Single(m_stage.Errors));

        IEnumerator<Wait> Steps()
        {
            yield return m_stage.World.Aside(() => log.Add("written"));
            log.Add("told");
        }
    }

    [Fact]
    public void Routines_step_wait_and_close_what_they_opened()
    {
        var log = new List<string>();
        Receiver receiver = m_stage.Make(new Receiver());
        receiver.StartRoutine(Steps());
        Assert.Equal(["first"], log);
        m_stage.Step();
        Assert.Equal("next", log[^1]);
        m_stage.Step(4);
        Assert.Equal("next", log[^1]);
        m_stage.Step();
        Assert.Equal("later", log[^1]);
        receiver.StopRoutine("Steps");
        Assert.Equal("closed", log[^1]);

        receiver.StartRoutine(Broken());
        m_stage.Step(2);
        Assert.Contains("condition", Assert.Single(m_stage.Errors));

        IEnumerator<Wait> Steps()
        {
            try
            {
                log.Add("first");
                yield return Wait.Frame;
                log.Add("next");
                yield return Wait.Seconds(0.1f);
                log.Add("later");
                yield return Wait.Until(() => false);
            }
            finally
            {
                log.Add("closed");
            }
        }

        IEnumerator<Wait> Broken()
        {
            yield return Wait.Until(() => throw new InvalidOperationException("condition"));
        }
    }

    [Fact]
    public void A_button_calls_its_target_or_the_nearest_above_that_has_the_method()
    {
        Receiver top = m_stage.Make(new Receiver()), other = m_stage.Make(new Receiver());
        Button button = m_stage.Make(new Button { Click = "Text", Value = "buy", Size = new(10, 10) }, parent: m_stage.Node("Middle", top.Node));
        m_stage.Click(default);
        Assert.Equal(["text buy"], top.Calls);
        button.Target = other.Node;
        m_stage.Click(default);
        Assert.Equal(["text buy"], other.Calls);
        other.Node.Destroy();
        m_stage.Click(default);
        Assert.Single(top.Calls);
        Assert.None(m_stage.Errors);
    }
}
