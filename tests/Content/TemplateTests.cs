/*
 * Loads templates and a scene from packages made of short XML texts and checks the nodes, fields
 * and log lines that result. The package under test is kept in m_package and added to Assets,
 * where Templates finds it; Dispose takes it out again so that later tests don't see it. Greeter
 * is the component that the XML fills, and it notes in OnCreate what had been set by then. The
 * collected log lets a test demand silence or an exact number of errors.
 */
using System.Numerics;
using Engine;
using Engine.Content;
using Engine.Widgets;

namespace Tests.Content;

public sealed class Greeter : Component
{
    public Node? m_window;
    public Label? title;
    public Label[] lines = [];
    public List<int> prices = [];
    public float Speed { get; set; } = 1;
    public string Seen { get; private set; } = "";

    /// <summary>
    /// A field that was set after creation would leave a gap here, so Seen proves the order. With
    /// the label HELLO, the node Frame and a speed of 2.5 it reads "HELLO Frame 2.5".
    /// </summary>
    protected override void OnCreate() => Seen = $"{title?.Text} {m_window?.Name} {Speed}";
}

public sealed class TemplateTests : IDisposable
{
    readonly World m_world = new();
    readonly List<string> m_log = [];
    Package? m_package;

    public TemplateTests()
    {
        // Lets templates name Greeter as an element. It runs before each test, so the same
        // assembly is added repeatedly.
        ComponentTypes.Add(typeof(Greeter).Assembly);
        Log.Received += Note;
    }

    public void Dispose()
    {
        Log.Received -= Note;
        // Stays null in a test that fails before it has added its package.
        if (m_package != null)
            Assets.Remove(m_package);
    }

    void Note(string text, string trace, LogLevel level) => m_log.Add(text);

    /// <summary>
    /// Call it once in a test: m_package holds only the last package, and Dispose would leave an
    /// earlier one in Assets.
    /// </summary>
    void Given(params (string Path, string Xml)[] templates) =>
        Assets.Add(m_package = PackageOf.Texts([.. templates.Select(one => ($"template/{one.Path}.xml", one.Xml))]));

    [Fact]
    public void Fields_are_set_and_nodes_found_before_the_component_is_created()
    {
        Given(("Popups/Hello", """
            <object at="3 -4" z="-2">
              <Greeter m_window="Frame" title="Title" lines="Title, Frame/Second" prices="1,20" Speed="2.5" />
              <object name="Frame" active="false">
                <label name="Second" />
              </object>
              <label name="Title" text="HELLO" color="ff0000" depth="7" size="200 40" align="left" />
            </object>
            """));

        Node node = Templates.Create("Popups/Hello")!;

        // The name comes from the last part of the path, with (Clone) behind it.
        Assert.Equal("Hello(Clone)", node.Name);
        Assert.Equal(new Vector3(3, -4, -2), node.Position);
        var greeter = node.Get<Greeter>()!;
        Assert.Equal("HELLO Frame 2.5", greeter.Seen);
        // An entry may be a path, as Frame/Second is, and is found even though Frame is inactive.
        // The order of the attribute is kept.
        Assert.Equal(["Title", "Second"], greeter.lines.Select(line => line.Node.Name));
        Assert.Equal([1, 20], greeter.prices);
        Assert.False(greeter.m_window!.ActiveSelf);
        Assert.Equal((new Color(1, 0, 0), 7, Align.Left, new Vector2(200, 40)),
            (greeter.title!.Color, greeter.title.Depth, greeter.title.Align, greeter.title.Size));
        Assert.None(m_log);
    }

    [Fact]
    public void A_used_template_takes_parameters_children_and_changes()
    {
        Given(
            ("Kit/Window", """
                <object>
                  <parameters size="400 300" title="" />
                  <parameters if="size=small" size="100 80" />
                  <label name="Title" if="title" text="{title}" at="0 {size.y/2 - 10}" />
                  <object name="Inside"><slot /></object>
                  <label name="Foot" text="{0} left" />
                </object>
                """),
            ("Kit/Tall", """<use template="Kit/Window" size="200 600"><label name="Extra" /><slot /></use>"""),
            ("Popup", """
                <object>
                  <use template="Kit/Tall" at="5 6" title="WIN">
                    <Greeter title="Tall/Mine" />
                    <label name="Mine" />
                    <set node="Title" text="BIG {title}" />
                    <set node="Foot" active="false" />
                  </use>
                  <use template="Kit/Window" name="Plain">
                    <use template="Kit/Window" name="Within" title="SMALL" />
                  </use>
                </object>
                """.Replace("BIG {title}", "BIG WIN")));

        Node popup = Templates.Create("Popup")!;

        // A use without a name is called after the last part of its template's path, so Kit/Tall
        // becomes Tall.
        Node tall = popup.Find("Tall")!;
        Assert.Equal(new Vector3(5, 6, 0), tall.Position);
        // Kit/Tall passes the size 200 600 in place of the default, so {size.y/2 - 10} gives 600 /
        // 2 - 10 = 290.
        Assert.Equal(new Vector3(0, 290, 0), tall.Find("Title")!.Position);
        Assert.Equal("BIG WIN", tall.Find<Label>("Title")!.Text);
        // Kit/Tall hands Kit/Window its own label first and then its slot, so what Popup passes in
        // lands in Inside behind Extra.
        Assert.Equal(["Extra", "Mine"], tall.Find("Inside")!.Children.Select(child => child.Name));
        Assert.False(tall.Find("Foot")!.ActiveSelf);
        // {0} names no parameter but stays as written and logs nothing, unlike an unknown name
        // such as {title} in the test of mistakes.
        Assert.Equal("{0} left", tall.Find<Label>("Foot")!.Text);
        // A component passed to a use sits on the used node itself, while a passed label becomes a
        // child in the slot.
        Assert.Same(tall.Find<Label>("Inside/Mine"), tall.Get<Greeter>()!.title);
        // Plain is given no title, so the condition on the label leaves it out.
        Assert.Null(popup.Find("Plain/Title"));
        Assert.Equal("SMALL", popup.Find<Label>("Plain/Inside/Within/Title")!.Text);
        Assert.None(m_log);
    }

    [Fact]
    public void What_a_template_uses_may_change_with_the_packages()
    {
        Given(("Game", "<object><use template=\"Charm\" /></object>"), ("Charm", "<object name=\"Lamp\" />"));
        Assert.NotNull(Templates.Create("Game")!.Find("Lamp"));

        Package machine = PackageOf.Texts(("template/Charm.xml", "<object name=\"Clover\" />"));
        // The package added last wins for Charm, even though Game has already been created once
        // with the other.
        Assets.Add(machine);
        Node there = Templates.Create("Game")!;
        // m_package doesn't hold this one, so Dispose would not remove it. What was made from it
        // must live on.
        Assets.Remove(machine);

        Assert.NotNull(there.Find("Clover"));
        Assert.NotNull(Templates.Create("Game")!.Find("Lamp"));
    }

    [Fact]
    public void Each_mistake_is_one_line_with_its_place_and_the_rest_loads()
    {
        // The expected messages carry line numbers of this text, so a line added or moved here
        // changes them. An attribute counts by its own line: title of the first Greeter is on 3,
        // its Speed on 4.
        Given(("Bad", """
            <object>
              <NoSuch_pre />
              <Greeter title="Nobody"
                 Speed="fast" colour="1" />
              <label name="Good" at="1 2 3 4" text="{title}" size="10 10" />
              <use template="Kit/Nowhere" />
              <use template="Bad" />
              <Greeter title="Twin" />
              <object><label name="Twin" /></object>
              <object name="Other"><label name="Twin" /></object>
            </object>
            """), ("Torn", "<object>\n  <label>"));

        Node node = Templates.Create("Bad")!;
        Assert.Null(Templates.Create("Torn"));
        Assert.Null(Templates.Create("Absent"));

        // The label has a wrong position and a wrong text, yet its good attribute is still
        // applied.
        Assert.Equal(new Vector2(10, 10), node.Find<Label>("Good")!.Size);
        string[] expected =
        [
            "Bad.xml(2): error: unknown element <NoSuch_pre>", "Bad.xml(4): error: Greeter has no field colour", "Bad.xml(5): error: text: no parameter title",
            "Bad.xml(5): error: at: '1 2 3 4'", "Bad.xml(6): error: unknown template Kit/Nowhere", "Bad.xml(7): error: Bad uses itself",
            "Bad.xml(3): error: Greeter.title: no node Nobody", "Bad.xml(4): error: Greeter.Speed: 'fast'",
            "Bad.xml(8): error: Greeter.title: Twin may be the one in Node or in Other", "Torn.xml(2)", "no template Torn",
            "no template Absent",
        ];
        // The count rules out extra lines, while the search below leaves their order open. Torn
        // gives two lines, one for the XML and one for the missing template.
        Assert.Equal(expected.Length, m_log.Count);
        foreach (string line in expected)
            Assert.Contains(m_log, text => text.Contains(line));
    }

    [Fact]
    public void A_scene_stands_with_all_its_references()
    {
        Assets.Add(m_package = PackageOf.Texts(("scene/Hall.xml", """
            <scene>
              <object name="Manager" tag="ControlManager"><Greeter m_window="Panel" title="Panel/Name" /></object>
              <object name="Panel"><label name="Name" text="HALL" /></object>
            </scene>
            """)));
        Assets.Serve(m_world);

        m_world.LoadScene("Hall");
        // References are checked only after some steps of the world, not straight after LoadScene.
        for (int i = 0; i < 3; i++)
            m_world.Step();

        // Manager stands before Panel in the XML, so this text also proves that components are
        // created after later nodes exist. The 1 is the default of Speed.
        Assert.Equal("HALL Panel 1", m_world.FindTag("ControlManager")!.Get<Greeter>()!.Seen);
        Assert.None(m_log);
    }
}
