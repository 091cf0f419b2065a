using Engine.Widgets;

namespace Engine.Animation;

/// <summary>Tints the widget on its node.</summary>
public sealed class TweenColor : Tween
{
    public Color From { get; set; } = Color.White;
    public Color To { get; set; } = Color.White;

    protected override void Apply(float part)
    {
        if (Node.Get<Widget>() is { } widget)
            widget.Color = Color.Mix(From, To, part);
    }
}
