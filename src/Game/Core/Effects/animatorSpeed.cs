namespace Game.Core.Effects;

/// <summary>Hurries the animation of its object.</summary>
public class animatorSpeed : Component
{
    protected override void OnStart()
    {
        if (Node.Get<StateAnimation>() is { } animation)
            animation.Speed = 20;
    }
}
