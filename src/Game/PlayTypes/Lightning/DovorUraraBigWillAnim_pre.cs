namespace Game.PlayTypes.Lightning;

/// <summary>A wild three cells tall behind a window, which shows its uppermost cell, two, or all.</summary>
public class DovorUraraBigWillAnim_pre : Component
{
    public ClipPanel panel = null!;

    /// <summary>Where the middle of the window is for one cell, two and three.</summary>
    public float Y_show1 = 366.6f, Y_show12 = 183.3f, Y_show123;

    float _curProgess;

    /// <param name="originallen">The cells to begin with; anything but 1 to 3 begins where it is.</param>
    public void ShowType(int showLen, int originallen, bool isTween, float tweenDuration, Action? tweenCallBack)
    {
        _curProgess = Progress(originallen) ?? _curProgess;
        float end = Progress(showLen) ?? 0;
        if (isTween)
            Node.Vary(_curProgess, end, tweenDuration, progress => Show(_curProgess = progress), end: tweenCallBack);
        else
            Show(end);
    }

    float? Progress(int cells) => cells switch { 1 => Y_show1, 2 => Y_show12, 3 => Y_show123, _ => null };

    void Show(float progress) => (panel.ClipCenter, panel.ClipSize) = (new(0, progress), new(185, 550));
}
