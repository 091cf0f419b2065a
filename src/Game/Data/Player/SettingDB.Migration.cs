namespace Game.Data.Player;

/// <summary>Older versions kept the settings in small files; what they hold moves into the stored settings once.</summary>
public partial class SettingDB
{
    public string m_savePath = "", m_BetPath = "";

    public void LoadMissionInfo() { }

    public void LoadUseBetInfo() { }

    public void DeledOldMission() { }
}
