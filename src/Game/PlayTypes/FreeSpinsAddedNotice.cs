namespace Game.PlayTypes;

/// <summary>Says that free spins were added.</summary>
public abstract class FreeSpinsAddedNotice() : RespinNotice("FreespinReTriggerClip")
{
    public Label timeSp = null!;

    /// <summary>The words for one, and for several.</summary>
    public Node bg1 = null!, bg2 = null!;

    protected override float? Height => ReelsHeight + 100;

    protected override void ShowAlert(string Parameter)
    {
        base.ShowAlert(Parameter);
        SetTimeSp(1);
    }

    public void SetTimeSp(int spins)
    {
        timeSp.Text = $"+{spins}";
        bg1.SetActive(spins < 2);
        bg2.SetActive(spins >= 2);
    }
}
