namespace Engine.Animation;

/// <summary>The shapes of <see cref="Ease"/>: from 0 at 0 to 1 at 1.</summary>
static class Easing
{
    const float Overshoot = 1.70158f;

    public static float At(this Ease ease, float t) => t <= 0 ? 0 : t >= 1 ? 1 : ease switch
    {
        Ease.InQuad => t * t,
        Ease.OutQuad => 1 - (1 - t) * (1 - t),
        Ease.InOutQuad => Both(Ease.InQuad, t),
        Ease.InCubic => t * t * t,
        Ease.OutCubic => Out(Ease.InCubic, t),
        Ease.InOutCubic => Both(Ease.InCubic, t),
        Ease.InQuart => t * t * t * t,
        Ease.OutQuart => Out(Ease.InQuart, t),
        Ease.InOutQuart => Both(Ease.InQuart, t),
        Ease.InSine => 1 - MathF.Cos(t * MathF.PI / 2),
        Ease.OutSine => MathF.Sin(t * MathF.PI / 2),
        Ease.InOutSine => (1 - MathF.Cos(t * MathF.PI)) / 2,
        Ease.InExpo => MathF.Pow(2, 10 * (t - 1)),
        Ease.OutExpo => Out(Ease.InExpo, t),
        Ease.InOutExpo => Both(Ease.InExpo, t),
        Ease.InBack => t * t * ((Overshoot + 1) * t - Overshoot),
        Ease.OutBack => Out(Ease.InBack, t),
        Ease.InOutBack => Both(Ease.InBack, t),
        Ease.InElastic => -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1.075f) * MathF.Tau / 0.3f),
        Ease.OutElastic => Out(Ease.InElastic, t),
        Ease.InOutElastic => Both(Ease.InElastic, t),
        Ease.InBounce => 1 - Bounce(1 - t),
        Ease.OutBounce => Bounce(t),
        Ease.InOutBounce => Both(Ease.InBounce, t),
        _ => t,
    };

    static float Out(Ease start, float t) => 1 - start.At(1 - t);

    static float Both(Ease start, float t) => t < 0.5f ? start.At(t * 2) / 2 : 1 - start.At(2 - t * 2) / 2;

    static float Bounce(float t)
    {
        const float Height = 7.5625f, Step = 2.75f;
        return t < 1 / Step ? Height * t * t
            : t < 2 / Step ? Height * (t -= 1.5f / Step) * t + 0.75f
            : t < 2.5f / Step ? Height * (t -= 2.25f / Step) * t + 0.9375f
            : Height * (t -= 2.625f / Step) * t + 0.984375f;
    }
}
