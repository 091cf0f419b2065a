using System.Xml;

namespace Game.Data.Commerce;

public partial class RaceDB
{
    /// <summary>Shown while a sync runs.</summary>
    public Node? LoadForSpinObj;

    public void F_SpinR(Node? tmpLoadForSpin) { }

    public void SpinR_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void F_GetRaceMoreStart()
    {
        m_AllGetRewardInfo.Clear();
        m_HistoryInfo.Clear();
    }

    public void F_GetRaceMore() { }

    public void RaceMore_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void F_GetRaceEnd() { }
}
