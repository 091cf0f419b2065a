namespace Game.Core;

/// <summary>Sounds by name for code that has no way to the root; they play through its <see cref="GameSoundManager"/>.</summary>
public class SoundManager : Singleton<SoundManager>
{
    static GameSoundManager Player => m_ControlMgr.m_SoundMgr;

    public AudioSourceItem? PlaySound(string clipName, bool isLoop = false, Clip? targetClip = null, bool needStopPreClip = true) =>
        Player.PlaySound(clipName, isLoop, targetClip, needStopPreClip);

    public Clip? GetAudioClip(string clipName) => Player.GetAudioClip(clipName);

    public Clip? SearchDefaultAudioClip(string clipName) => Player.SearchDefaultAudioClip(clipName);

    public void StopSpinSound() => Player.StopSpinSound();

    public void Clear() => Player.Clear();

    public void CleanSounds() => Player.CleanSounds();

    public void StopOldWinSound() => Player.StopOldWinSound();

    public void StopAndReleaseSound(ref AudioSourceItem? player) => Player.StopAndReleaseSound(ref player);
}
