namespace Engine.Animation;

/// <summary>A motion between two values of one kind.</summary>
public abstract class Tween<T> : Tween where T : struct, IEquatable<T>
{
    public T From { get; set; }
    public T To { get; set; }

    /// <summary>Where it begins on a screen of this shape.</summary>
    protected virtual T Start => From;

    protected sealed override bool HasWay => !Start.Equals(To);

    /// <summary>Both ends are exact: others compare with them.</summary>
    protected sealed override void Apply(float part) => Show(part == 0 ? Start : part == 1 ? To : Between(part));

    protected abstract T Between(float part);

    protected abstract void Show(T value);
}
