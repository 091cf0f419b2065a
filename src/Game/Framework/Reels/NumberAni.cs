/*
 * Shows a number on a label and can count it up or down, with an optional callback after the
 * count's duration.
 */
namespace Game.Framework.Reels;

/// <inheritdoc/>
public class NumberAni : CountingLabel
{
    readonly Waits m_waits = new();

    protected override void OnDestroy() => m_waits.End();

    public long GetValue() => Target;

    public string GetLabel() => numLabel.Text;

    /// <summary>
    /// Moves Target along with the text, so after SetLabel(500) a count given only 800 as its end
    /// starts at 500.
    /// </summary>
    public void SetLabel(long value) => Show(Target = value);

    /// <summary>
    /// Changes the text alone; GetValue still returns the earlier Target.
    /// </summary>
    public void SetLabel(string value) => numLabel.Text = value;

    /// <param name="callBack">Called after the full time, whatever becomes of the count.</param>
    public void PlayNumChange(long fromValue, long toValue, float duration, Action? callBack = null)
    {
        Count(fromValue, toValue, duration);
        if (callBack != null)
            m_waits.After(duration, () => callBack());
    }

    public void PlayNumChange(long toValue, float duration, Action? callBack = null) => PlayNumChange(Target, toValue, duration, callBack);

    public void ShowGray(bool value) => numLabel.Color = value ? Color.White : new(100 / 255f, 100 / 255f, 100 / 255f);
}
