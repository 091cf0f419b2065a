using Engine;
using Raylib_cs;

namespace Desktop.Audio;

/// <summary>Plays a short sound, which is decoded once for all that play it.</summary>
sealed class EffectVoice(Clip clip, Sound effect) : Voice(clip)
{
    readonly Sound m_sound = Raylib.LoadSoundAlias(effect);
    bool m_paused;

    public override void Play() => Raylib.PlaySound(m_sound);

    public override void SetVolume(float volume) => Raylib.SetSoundVolume(m_sound, volume);

    public override void SetPaused(bool paused)
    {
        m_paused = paused;
        if (paused)
            Raylib.PauseSound(m_sound);
        else
            Raylib.ResumeSound(m_sound);
    }

    public override bool GoOn() => m_paused || Raylib.IsSoundPlaying(m_sound);

    public override void Dispose() => Raylib.UnloadSoundAlias(m_sound);
}
