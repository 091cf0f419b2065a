using Engine.Widgets;

namespace Engine.Animation;

/// <summary>Tints the widget on its node.</summary>
public sealed class TweenColor : Tween<Color>
{
    public TweenColor() => From = To = Color.White;

    protected override Color Between(float part) => Color.Mix(From, To, part);

    protected override void Show(Color value)
    {
        if (Node.Get<Widget>() is { } widget)
            widget.Color = value;
    }
}
