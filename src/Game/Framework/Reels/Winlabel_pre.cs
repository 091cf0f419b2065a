using Game.Framework.Engine;

namespace Game.Framework.Reels;

/// <summary>A win that counts up with a glow and a sound, which end with it.</summary>
public class Winlabel_pre : CountingLabel
{
    public Node? labelEft;

    bool _showLabelEft;
    AudioSourceItem? _as;

    protected override void OnCreate()
    {
        base.OnCreate();
        HideLabelEft();
    }

    public void Show() => numLabel.Node.SetActive(true);

    public void Hide() => numLabel.Node.SetActive(false);

    public void SetLabel(float value) => Show((long)value);

    public void PlayNumChange(long fromValue, long toValue, float duration, bool showLabelEft)
    {
        Count(fromValue, toValue, duration);
        _showLabelEft = showLabelEft;
        if (showLabelEft)
            ShowLabelEft();
        Show();
    }

    public void ShowLabelEft() => labelEft?.SetActive(true);

    public void HideLabelEft() => labelEft?.SetActive(false);

    public override void StopPlayNumChange()
    {
        base.StopPlayNumChange();
        if (_showLabelEft)
            HideLabelEft();
        FunctionUtil.StopAndReleaseAudioSource(ref _as);
    }

    public void PlaySound(string clip) => _as = NewSlotCtrl.PlaySound(clip, needStopPreClip: false);
}
