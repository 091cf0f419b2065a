using Engine.Scripting;
using Engine.Widgets;

namespace Tests.Engine;

public sealed class ScriptTests : IDisposable
{
    readonly Stage m_stage = new();
    readonly List<string> m_clicks = [];
    readonly Script m_script;

    public ScriptTests()
    {
        m_script = new Script(new Pilot(m_stage.World, m_stage.World.Step) { RealPatience = 0 });
        Button("Yes", "yes please", at: -100);
        Button("No", "no", at: 100);
    }

    public void Dispose() => m_stage.Dispose();

    TouchArea Button(string name, string text, float at, float z = 0)
    {
        TouchArea area = m_stage.Make(new TouchArea { Size = new(150, 50) }, name, at: new(at, 0, z));
        area.Clicked += () => m_clicks.Add(name);
        m_stage.Make(new Label { Style = "Plain", Text = text }, "Text", area.Node);
        return area;
    }

    void Run(string script) => m_script.Run(script.Split('\n'));

    [Fact]
    public void Presses_by_name_text_and_pattern()
    {
        Run("""
            # both of them
            press No
            press "yes please"   # the blank is part of it
            press yes*
            quit
            press Nothing
            """);

        Assert.Equal(["No", "Yes", "Yes"], m_clicks);
    }

    [Fact]
    public void Waits_for_what_is_on_its_way()
    {
        TouchArea curtain = Button("Curtain", "", at: 100, z: -5);
        curtain.Node.Destroy(seconds: 3);

        Run("press No");

        Assert.Equal(["No"], m_clicks);
        Assert.InRange(m_stage.World.Now, 3, 3.2);
    }

    [Theory]
    [InlineData("press Maybe", "there is no \"Maybe\"")]
    [InlineData("press Hidden", "\"Hidden\" is covered by No")]
    [InlineData("until gold 2", "the screen says: yes please | no")]
    [InlineData("gone yes* 1", "\"yes*\" is still there")]
    [InlineData("drag Yes 10", "it needs: drag NAME|TEXT RIGHT UP [SECONDS]")]
    [InlineData("dance", "unknown step")]
    public void A_failure_names_its_line_and_reason(string step, string reason)
    {
        Button("Hidden", "", at: 100, z: 5);

        string message = Assert.Throws<PilotException>(() => Run($"wait 0.1\n\n{step}\npress Yes")).Message;

        Assert.Contains($"line 3, {step}:", message);
        Assert.Contains(reason, message);
        Assert.Empty(m_clicks);
    }
}
