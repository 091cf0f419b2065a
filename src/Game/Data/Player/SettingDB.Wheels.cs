using System.Xml;

namespace Game.Data.Player;

/// <summary>Offers that a spin brings: the lucky wheel, the win-multiplier wheel and the spin mission.</summary>
public partial class SettingDB
{
    /// <summary>Lucky wheel: 1 opens it in the event scene, 0 as a popup in the machine.</summary>
    public int SpinTurntable2_ShowType = 1;

    /// <summary>Its occasion, and "0" while none is pending.</summary>
    public string SpinTurntable2_Type = "0", SpinTurntable2_Active = "0";

    public string? SpinTurntable2_value, SpinTurntable2_pid, SpinTurntable2_price, SpinTurntable2_vippo;
    public string[]? SpinTurntable2_wheel;
    public List<PropDetail>? SpinTurntable2_propDetails;

    /// <summary>The win to multiply, "0" while none is pending.</summary>
    public string SpinTurntable_base = "0";

    public string[]? SpinTurntable_value, SpinTurntable_goldValue;
    public string? SpinTurntable_pid;
    public string SpinTurntable_price = "0", SpinTurntable_m = "1", SpinTurntable_collect = "0_0";
    public string SpinTurntable_maxCount = "0", SpinTurntable_buyCount = "0", SpinTurntable_spinCount = "0", SpinTurntable_goldSpinCount = "0";

    public int SpinMission_targetCount, SpinMission_spinCount;
    public long SpinMission_bonus, SpinMission_win, SpinMission_targetWin;
    public string SpinMission_canCollect = "false";

    public void SpinTurntable2(string xml, XmlDocument? tmpXmlDoc) { }

    public void SpinTurntable(string xml, XmlDocument? tmpXmlDoc) { }

    public void SpinMission(string xml, XmlDocument? tmpXmlDoc) { }

    public void Prior_CallBack(string xml, XmlDocument? tmpXmlDoc) { }
}
