/*
 * Rebuilds the lobby's banners from a reply and notes whether their ids have changed.
 * Propaganda_CallBack, which the promotions' reply also passes through, compares the new ids with
 * the old ones, then empties and refills the banner table, the ids and the places together.
 * Banners of type 0 draw from the same packs as the promotions.
 */
using System.Xml;

namespace Game.Data.Players;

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
    /// The callback only raises this; whoever reacts to it lowers it through the property.
    /// </summary>
    public bool m_IfChangePropaganda;
    public List<int> PropagandaAfterIndex = [];

    public int V_PropagandaInfoNum => m_PropagandaInfo.Count;
    public bool v_IfChangePropaganda { get => m_IfChangePropaganda; set => m_IfChangePropaganda = value; }

    public void Propaganda_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
            return;
        List<Reply> banners = [.. root.All("propagandas/propaganda")];
        // Must run before the ids are cleared below. After a and b, a reply with only a is
        // shorter, and one with a and c has a new id; both count as a change, a new order alone
        // doesn't.
        if (m_PropagandaIds.Count > banners.Count || banners.Exists(banner => !m_PropagandaIds.Contains(banner.Text("id"))))
            m_IfChangePropaganda = true;

        m_PropagandaIds.Clear();
        m_PropagandaInfo.Clear();
        PropagandaAfterIndex.Clear();
        foreach (PropagandaInfo banner in banners.Select(ReadBanner))
        {
            if (!PropagandaAfterIndex.Contains(banner.afterLevelId))
                PropagandaAfterIndex.Add(banner.afterLevelId);
            // The first banner with a given sort keeps the place. A later one is left out of the
            // table, though its id and machine are still listed.
            m_PropagandaInfo.TryAdd(banner.index, banner);
            if (!m_PropagandaIds.Contains(banner.Id))
                m_PropagandaIds.Add(banner.Id);
        }
    }

    PropagandaInfo ReadBanner(Reply element)
    {
        int type = element.Int("type");
        var banner = new PropagandaInfo
        {
            Id = element.Text("id"),
            index = element.Int("sort"),
            type = type,
            PropagandaImg = element.Text("image"),
            PropagandaValue = element.Text("value"),
            piggy = type == 12 ? element.Text("piggy") : "",
            afterLevelId = element.Int("afterLevelId"),
        };
        // The drawn pack's pid replaces the server's value, which stays when there are no packs.
        if (type == 0 && m_aPurchases.Count > 0)
        {
            banner.randomPurchases = DrawPack();
            banner.PropagandaValue = m_aPurchases[banner.randomPurchases].pid;
        }
        return banner;
    }

    /// <summary>
    /// Index 0 looks for the banner whose sort is 1: the key is the server's number, not the order
    /// of arrival.
    /// </summary>
    public PropagandaInfo? F_GetPropagandaByIndex(int index) =>
        m_PropagandaInfo.Find(index + 1, "没有找到指定宣传框信息，序号为：" + index);
}
