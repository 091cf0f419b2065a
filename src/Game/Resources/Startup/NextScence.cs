namespace Game.Resources.Startup;

/// <summary>Leads to another scene when a button or the end of a motion asks for it.</summary>
[Unused("for templates; none needs it now")]
public class NextScence : ViewBase
{
    public string ChangeScence = "";
    public bool IfPlaySound;
    public Clip? LoadingSound;

    protected override void OnStart()
    {
        safeUseDB();
        if (IfPlaySound)
            PlaySound();
    }

    public void PlaySound() => Audio.F_PlayNewAudioClip(LoadingSound);

    public void playAction() => DB.F_ChangeScence(ChangeScence);
}
