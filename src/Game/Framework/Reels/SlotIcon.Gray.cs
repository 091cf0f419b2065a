namespace Game.Framework.Reels;

/// <summary>Here: grey, so that others stand out.</summary>
public partial class SlotIcon
{
    const float GrayValue = 100 / 255f;

    /// <summary>A reset takes the grey away.</summary>
    public bool grayAutoReset = true;

    float _curTweenGrayValue = 1, _targetGray = 1, _tweenGrayStep;

    public void ShowGray(bool autoReset = true, bool isTween = false, float tweenDuration = 0.6f)
    {
        if (isTween)
        {
            TweenShowGray(tweenDuration);
            return;
        }
        grayAutoReset = autoReset;
        Tint(GrayValue);
    }

    public void HideGray(bool isTween = false, float tweenDuration = 0.6f)
    {
        if (isTween)
            TweenHideGray(tweenDuration);
        else
            Tint(1);
    }

    public void TweenShowGray(float duration) => Tween(1, GrayValue, duration);

    public void TweenHideGray(float duration) => Tween(GrayValue, 1, duration);

    /// <summary>Without colour, but as bright as before.</summary>
    public void ShowShaderGray(bool autoReset = true, bool isTween = false, float tweenDuration = 0.6f)
    {
        sp.Gray = true;
        grayAutoReset = autoReset;
    }

    public void HideShaderGray(bool isTween = false, float tweenDuration = 0.6f) => sp.Gray = false;

    void Tween(float from, float to, float seconds)
    {
        (_curTweenGrayValue, _targetGray) = (from, to);
        _tweenGrayStep = (to - from) / seconds;
        Enabled = true;
    }

    void Tint(float brightness)
    {
        _tweenGrayStep = 0;
        Shade(brightness);
    }

    void Shade(float brightness) => sp.Color = new(brightness, brightness, brightness);

    protected override void OnFrame()
    {
        if (_tweenGrayStep == 0)
        {
            Enabled = false;        // dozens of symbols have nothing to do in most frames
            return;
        }
        Shade(_curTweenGrayValue);
        _curTweenGrayValue += _tweenGrayStep * World.Delta;
        if (_tweenGrayStep < 0 ? _curTweenGrayValue < _targetGray : _curTweenGrayValue > _targetGray)
            Tint(_targetGray);
    }
}
