namespace Game.Classic.FeatureBars.Prizes;

/// <summary>A bar whose respins the console starts by itself: it has marks for them, and announces each.</summary>
public abstract class RespinGameBar : FeatureBar
{
    public MarkRow jihuo = null!;
    public Node ReSpinTitle = null!;

    /// <summary>The console calls this when a respin is due.</summary>
    public virtual void Openjihuo()
    {
        Play("RespinjihuoAudio");
        GameConsole.ResetSpinMusic();
    }

    protected void ShowTitle(float seconds)
    {
        Play("RespinTitleAudio");
        ReSpinTitle.SetActive(false);
        ReSpinTitle.SetActive(true);
        CancelInvoke(nameof(EndRezezoReSpinTitle));
        Invoke(nameof(EndRezezoReSpinTitle), seconds);
    }

    void EndRezezoReSpinTitle() => ReSpinTitle.SetActive(false);
}
