using System.Numerics;
using Engine.Widgets;

namespace Engine.Animation;

/// <summary>Changes the size of the widget on its node.</summary>
public sealed class TweenSize : Tween<Vector2>
{
    protected override Vector2 Between(float part) => Vector2.Lerp(From, To, part);

    protected override void Show(Vector2 value)
    {
        if (Node.Get<Widget>() is { } widget)
            widget.Size = value;
    }
}
