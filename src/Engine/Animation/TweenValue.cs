namespace Engine.Animation;

/// <summary>A number on its way, for code that shows it.</summary>
public sealed class TweenValue : Tween<float>
{
    public TweenValue() => To = 1;

    public float Value { get; private set; }

    public event Action<float>? Changed;

    protected override float Between(float part) => From + (To - From) * part;

    protected override void Show(float value)
    {
        Value = value;
        Changed?.Invoke(value);
    }
}
