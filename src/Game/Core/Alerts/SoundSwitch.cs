namespace Game.Core.Alerts;

/// <summary>The one switch for music and effects that the settings offer.</summary>
static class SoundSwitch
{
    public static bool IsOn => Audio.V_BGSoundVolume > 0;

    public static void Set(bool on)
    {
        Settings.V_Sound = Settings.V_Effect = on ? 1 : 0;
        Audio.V_BGSoundVolume = Audio.V_EffSoundVolume = on ? 1 : 0;
        if (!on)
            Audio.F_StopAllNewAudioClip();
    }

    /// <summary>Other sound buttons on the screen follow.</summary>
    public static void Tell(bool on) => Send(EM_GAMEEVENT.ChangeSound, on ? "1" : "0");
}
