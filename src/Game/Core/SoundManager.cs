namespace Game.Core;

/// <summary>Sounds by name for code that has no way to the root; they play through its <see cref="GameSoundManager"/>.</summary>
public class SoundManager : Singleton<SoundManager>
{
    public AudioSourceItem? PlaySound(string clipName, bool isLoop = false, Clip? targetClip = null, bool needStopPreClip = true) =>
        Audio.PlaySound(clipName, isLoop, targetClip, needStopPreClip);

    public Clip? GetAudioClip(string clipName) => Audio.GetAudioClip(clipName);

    public Clip? SearchDefaultAudioClip(string clipName) => Audio.SearchDefaultAudioClip(clipName);

    public void StopSpinSound() => Audio.StopSpinSound();

    public void Clear() => Audio.Clear();

    public void CleanSounds() => Audio.CleanSounds();

    public void StopOldWinSound() => Audio.StopOldWinSound();

    public void StopAndReleaseSound(ref AudioSourceItem? player) => Audio.StopAndReleaseSound(ref player);
}
