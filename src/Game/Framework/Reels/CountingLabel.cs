namespace Game.Framework.Reels;

/// <summary>A label of a template that counts evenly from one value to another, also down; in code it is a <see cref="Counter"/>.</summary>
public abstract class CountingLabel : Component
{
    public Label numLabel = null!;

    long _fromValue;
    float _duration, _costTime;

    public bool isPlayingNumChangeTween { get; private set; }

    /// <summary>The amount that shows when the count stands.</summary>
    protected long Target { get; set; }

    protected override void OnCreate() => numLabel.Text = "";

    protected void Count(long fromValue, long toValue, float duration)
    {
        (_fromValue, Target) = (fromValue, toValue);
        (_duration, _costTime) = (duration, 0);
        isPlayingNumChangeTween = true;
        Show(duration > 0 ? fromValue : toValue);
    }

    protected override void OnFrame()
    {
        if (!isPlayingNumChangeTween)
            return;
        _costTime += World.Delta;
        if (_costTime >= _duration)
            StopPlayNumChange();
        else
            Show(_fromValue + (long)(_costTime / _duration * (Target - _fromValue)));
    }

    public virtual void StopPlayNumChange()
    {
        isPlayingNumChangeTween = false;
        Show(Target);
    }

    protected void Show(long value) => numLabel.Text = value.ToString("n0");
}
