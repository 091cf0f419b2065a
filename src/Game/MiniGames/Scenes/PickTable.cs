using System.Numerics;

namespace Game.MiniGames.Scenes;

/// <summary>The free attributes that describe a part of a data-driven game.</summary>
public readonly struct PickTable(Dictionary<string, string>? entries)
{
    /// <summary>Screens up to this width for each unit of height are narrow.</summary>
    const float NarrowRatio = 1.65f;

    public static bool IsNarrow => FunctionUtil.Screen_W_H_Ratio() <= NarrowRatio;

    public string this[string name] => entries?.GetValueOrDefault(name) ?? "";

    public bool Has(string name) => this[name] != "";

    public Fields List(string name) => new(this[name], ',', name);

    /// <summary>What an entry says of the game's last stage.</summary>
    public Fields LastStage(string name) => new(this[name].Split('|')[^1], ',', name);

    /// <summary>On narrow screens, the entry with an A behind its name comes first.</summary>
    public Vector2 Point(string name)
    {
        Fields point = List(IsNarrow && Has(name + "A") ? name + "A" : name);
        return new(point.Float(0), point.Float(1));
    }

    public Color Tint(string name) =>
        List(name) is { Any: true } parts ? new(parts.Float(0) / 255, parts.Float(1) / 255, parts.Float(2) / 255) : Color.White;

    /// <summary>Gives a label the colour and the size that stand under a name, as far as there are any.</summary>
    public void Dress(Label label, string name)
    {
        label.Color = Tint(name + "Color");
        if (Has(name + "Size"))
            label.TextSize = Point(name + "Size").Y;
    }
}
