namespace Game.Core.Alerts;

/// <summary>The one switch for music and effects that the settings offer.</summary>
static class SoundSwitch
{
    static GameSoundManager Sounds => ViewBase.m_ControlMgr.m_SoundMgr;

    public static bool IsOn => Sounds.V_BGSoundVolume > 0;

    public static void Set(bool on)
    {
        SettingDB settings = ViewBase.m_ControlMgr.m_DBMgr.m_SettingDB;
        settings.V_Sound = settings.V_Effect = on ? 1 : 0;
        Sounds.V_BGSoundVolume = Sounds.V_EffSoundVolume = on ? 1 : 0;
    }

    /// <summary>Other sound buttons on the screen follow.</summary>
    public static void Tell(bool on) => ViewBase.m_ControlMgr.m_EventMgr.SendEvent(EM_GAMEEVENT.ChangeSound, on ? "1" : "0");
}
