using System.Numerics;
using Engine;
using Engine.Widgets;

namespace Tests.Engine;

/// <summary>A world with plain pictures, letters of equal width, and the lines that it logs.</summary>
sealed class Stage : IDisposable
{
    static readonly Borders s_slice = new(10, 10, 10, 10), s_margin = new(4, 4, 4, 4);

    public Stage()
    {
        Log.Received += Note;
        World.FindFont = name => name == "Plain" ? Font : null;
    }

    public World World { get; } = new() { Random = new(1) };
    public List<string> Errors { get; } = [];
    public DrawList Seen { get; } = new();

    /// <summary>Two texture pixels for each layout pixel.</summary>
    public Atlas Atlas { get; } = new("Atlas",
    [
        new("Coin", 0, 0, 40, 40, default, default, (40, 40), default),
        new("Coin-down", 0, 0, 20, 20, default, default, (20, 20), default),
        new("Frame", 100, 0, 68, 68, s_slice, s_margin, (68, 68), default),
        new("Trimmed", 200, 0, 10, 20, default, default, (40, 40), (20, 10)),
    ], 2, new Texture("Atlas", 1000, 100, () => []));

    /// <summary>Letters 10 wide, lines 20 apart, at size 20.</summary>
    public Font Font { get; } = new("Plain", new Texture("Plain", 100, 100, () => []), 1)
    {
        Size = 20,
        Ascent = 15,
        Descent = 5,
        Line = 20,
        Glyphs = "abcdefghijklmnopqrstuvwxyz0123456789[]|".ToDictionary(letter => (int)letter, _ => new Glyph(0, 0, 8, 10, 1, -10, 10))
            .Append(new(' ', new Glyph(0, 0, 0, 0, 0, 0, 10))).ToDictionary(),
    };

    public void Dispose() => Log.Received -= Note;

    void Note(string text, string trace, LogLevel level)
    {
        if (level != LogLevel.Info)
            Errors.Add(text);
    }

    public Node Node(string name = "Node", Node? parent = null, Vector3 at = default)
    {
        var node = new Node(name) { Position = at };
        node.SetParent(parent);
        return node;
    }

    /// <summary>A node with one component.</summary>
    public T Make<T>(T component, string name = "Node", Node? parent = null, Vector3 at = default) where T : Component
    {
        Node node = Node(name, parent, at);
        return node.Add(component);
    }

    public Sprite Coin(string name = "Coin", Node? parent = null, Vector3 at = default) =>
        Make(new Sprite { Atlas = Atlas, SpriteName = "Coin", Size = new(20, 20) }, name, parent, at);

    public void Step(int frames = 1)
    {
        for (int i = 0; i < frames; i++)
            World.Step();
    }

    public void StepSeconds(double seconds) => Step((int)Math.Round(seconds * 50));

    /// <summary>The names of what is seen, from back to front.</summary>
    public string Draw()
    {
        World.Draw(Seen);
        return string.Join(' ', Seen.Widgets.Select(widget => widget.Node.Name));
    }

    public void Click(Vector2 place)
    {
        World.Input.Move(place);
        World.Input.Press();
        Step();
        World.Input.Release();
        Step();
    }
}
