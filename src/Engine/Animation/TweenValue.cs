namespace Engine.Animation;

/// <summary>A number on its way, for code that shows it.</summary>
public sealed class TweenValue : Tween
{
    public float From { get; set; }
    public float To { get; set; } = 1;
    public float Value { get; private set; }

    public event Action<float>? Changed;

    protected override void Apply(float part)
    {
        Value = From + (To - From) * part;
        Changed?.Invoke(Value);
    }
}
