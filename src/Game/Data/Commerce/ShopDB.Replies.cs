using System.Xml;

namespace Game.Data.Commerce;

/// <summary>
/// The server's word on each kind of purchase, by name. Requests remember what they were for; a reply that is handed over by itself
/// is about the purchase verified last.
/// </summary>
public partial class ShopDB
{
    PendingPurchase Last(PurchaseKind kind) => new(kind, m_PidId, m_Json, m_Sign, kind == s_shop ? m_Desc : kind.Tag);

    public void CheckBuy_CallBack(string xml, XmlDocument? tmpXmlDoc) => CheckBuy_CallBack(Last(s_shop), xml);

    public void CheckBuy_CallBackPig(string xml, XmlDocument? tmpXmlDoc) => CheckBuy_CallBack(Last(s_piggyBank), xml);

    public void CheckBuy_CallBackRace(string xml, XmlDocument? tmpXmlDoc) => CheckBuy_CallBack(Last(s_tournamentWheel), xml);

    public void CheckBuy_CallBackWheel(string xml, XmlDocument? tmpXmlDoc) => CheckBuy_CallBack(Last(s_dailyWheel), xml);

    public void CheckBuy_CallBackSpinTurntable(string xml, XmlDocument? tmpXmlDoc) => CheckBuy_CallBack(Last(s_multiplierWheel), xml);

    public void CheckBuy_CallBackSpinTurntable2(string xml, XmlDocument? tmpXmlDoc) => CheckBuy_CallBack(Last(s_luckyWheel), xml);

    public void CheckBuy_CallBack2(string xml, XmlDocument? tmpXmlDoc) => CheckBuy_CallBack2(Last(s_shop), xml);

    public void CheckBuy_CallBackPig2(string xml, XmlDocument? tmpXmlDoc) => CheckBuy_CallBack2(Last(s_piggyBank), xml);
}
