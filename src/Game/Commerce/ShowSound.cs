namespace Game.Commerce;

/// <summary>Sounds once, when its object is first seen.</summary>
public class ShowSound : ViewBase
{
    public Clip? clip;

    protected override void OnStart() => Audio.F_PlayNewAudioClip(clip);
}
