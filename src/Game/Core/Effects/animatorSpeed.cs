namespace Game.Core.Effects;

/// <summary>Hurries the animation of its object.</summary>
[Unused("for templates; none needs it now")]
public class animatorSpeed : Component
{
    protected override void OnStart()
    {
        if (Node.Get<StateAnimation>() is { } animation)
            animation.Speed = 20;
    }
}
