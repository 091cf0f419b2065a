/*
 * Keeps the banners by number in a dictionary, with their ids and places in separate lists. The
 * count is read from the dictionary each time, so it needs no upkeep when banners come or go.
 */
using System.Xml;

namespace Game.Data.Player;

/// <summary>The lobby's banners.</summary>
public partial class SettingDB
{
    public class PropagandaInfo
    {
        public int randomPurchases;
        public string Id = "";
        public int index, type;
        public string PropagandaImg = "", PropagandaValue = "", piggy = "";

        /// <summary>The machine after which the banner stands; 0 is before the first.</summary>
        public int afterLevelId;
    }

    public Dictionary<int, PropagandaInfo> m_PropagandaInfo = [];
    public List<string> m_PropagandaIds = [];
    /// <summary>
    /// Reading the flag doesn't clear it; whoever acts on a change has to set it back to false
    /// through v_IfChangePropaganda.
    /// </summary>
    public bool m_IfChangePropaganda;
    public List<int> PropagandaAfterIndex = [];

    public int V_PropagandaInfoNum => m_PropagandaInfo.Count;
    public bool v_IfChangePropaganda { get => m_IfChangePropaganda; set => m_IfChangePropaganda = value; }

    public void Propaganda_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public PropagandaInfo? F_GetPropagandaByIndex(int index) => null;
}
