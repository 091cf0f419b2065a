using System.Xml;

namespace Game.Data.Player;

/// <summary>The player's VIP status and the table of VIP levels.</summary>
public partial class VIPDB : DataBase
{
    public class VIPInfo
    {
        public int VipLevel, VipLevelBefor, VipPoint;

        /// <summary>Points that the last reply added; a view that has shown them writes "0".</summary>
        public string VipAddExp = "0";

        public bool VipLvUp;

        /// <summary>Points needed for each level.</summary>
        public int[] VipLevelUpExp = new int[7];

        /// <summary>Perks of each level, nine texts joined by "_".</summary>
        public Dictionary<int, string> VipPowerDic = [];
    }

    public static bool vipLogEvent = true;

    public VIPInfo m_VipInfo = new();
    public XmlDocument m_xmlDoc = new();

    public VIPInfo V_VipInfo => m_VipInfo;

    public override void F_InitData() { }

    public override void F_ReSetData() { }

    public override void CheckAllDataReal() { }

    public void VipInfo_CallBack(string xml, XmlDocument? tmpXmlDoc) { }
}
