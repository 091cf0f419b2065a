using System.Numerics;
using Engine.Widgets;

namespace Engine.Animation;

/// <summary>Changes the size of the widget on its node.</summary>
public sealed class TweenSize : Tween
{
    public Vector2 From { get; set; }
    public Vector2 To { get; set; }

    protected override void Apply(float part)
    {
        if (Node.Get<Widget>() is { } widget)
            widget.Size = Vector2.Lerp(From, To, part);
    }
}
