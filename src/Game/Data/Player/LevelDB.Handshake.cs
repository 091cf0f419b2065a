using System.Xml;

namespace Game.Data.Player;

public partial class LevelDB
{
    /// <summary>Multipliers of the daily bonus by VIP band, in the server's order.</summary>
    public OrderedDictionary<string, string> m_VipWheel = [];

    public OrderedDictionary<string, string> V_VipWheel => m_VipWheel;

    public void UserInfo_CallBack(string xml, XmlDocument? tmpXmlDoc) { }
}
