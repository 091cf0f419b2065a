namespace Game.Classic.Reels;

/// <summary>The sounds of the reels. One clip sounds once at a time.</summary>
public abstract partial class ReelPanel
{
    /// <summary>Goes on as long as there is suspense.</summary>
    protected Clip? m_BonusScatterDelayAudio;

    Clip? m_LockWildAudio, m_FreeSpinWildAudio, m_RespinAudio;
    AudioSourceItem? m_suspense;

    protected virtual void LoadSounds()
    {
        if (Slots.V_LockWildSound != "")
            m_LockWildAudio = FindClip(Slots.V_LockWildSound);
        if (Slots.V_FreespinWildSound != "")
            m_FreeSpinWildAudio = FindClip(Slots.V_FreespinWildSound);
        if (Slots.V_Respin != "")
            m_RespinAudio = FindClip("RespinTrigger");
    }

    /// <summary>A clip of the machine's own.</summary>
    protected static Clip? FindClip(string name, bool optional = false) =>
        Files.F_GetAudioClipInResPack(Machine.name, name, optional: optional);

    protected static AudioSourceItem? Play(Clip? clip, bool loop = false) =>
        clip is null ? null : Audio.F_PlayNewAudioClip(clip, loop);

    public void PlayBonusScatterEff() => m_suspense = Play(m_BonusScatterDelayAudio, loop: true);

    public void StopBonusScatterEff() => m_suspense?.Stop();

    /// <summary>A reel stops with a special sound.</summary>
    /// <param name="type">Symbol and level, joined by "-".</param>
    public abstract void PlayNewSpeedEff(string type);

    public void PlayLockWildEff() => Play(m_LockWildAudio);

    public void PlayFreeSpinWildEff() => Play(m_FreeSpinWildAudio);

    public void PlayRespinSound() => Play(m_RespinAudio);
}
