using System.Xml;

namespace Game.Data.Commerce;

/// <summary>The reward for a video that was watched to its end.</summary>
public partial class BagDB
{
    public int m_AdCoins;
    public string m_AdType = "";

    public int V_AdCoins => m_AdCoins;
    public string V_AdType { get => m_AdType; set => m_AdType = value; }

    public void F_GetADCoins(bool IfNotEnough) { }

    public void GetADCoins_CallBack(string xml, XmlDocument? tmpXmlDoc) { }
}
