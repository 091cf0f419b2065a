using System.Xml;

namespace Game.Data.Commerce;

/// <summary>
/// The server's word on each kind of purchase, by name. Requests remember what they were for; a reply that is handed over by itself
/// is about the purchase verified last.
/// </summary>
public partial class ShopDB
{
    PendingPurchase Last(int kind) => new(kind == PurchaseKind.ShopPack ? new(0, m_Desc) : PurchaseKind.Of(kind), m_PidId, m_Json, m_Sign);

    public void CheckBuy_CallBack(string xml, XmlDocument? tmpXmlDoc) => CheckBuy_CallBack(Last(PurchaseKind.ShopPack), xml);

    public void CheckBuy_CallBackPig(string xml, XmlDocument? tmpXmlDoc) => CheckBuy_CallBack(Last(PurchaseKind.PiggyBank), xml);

    public void CheckBuy_CallBackRace(string xml, XmlDocument? tmpXmlDoc) => CheckBuy_CallBack(Last(PurchaseKind.TournamentWheel), xml);

    public void CheckBuy_CallBackWheel(string xml, XmlDocument? tmpXmlDoc) => CheckBuy_CallBack(Last(PurchaseKind.DailyWheel), xml);

    public void CheckBuy_CallBackSpinTurntable(string xml, XmlDocument? tmpXmlDoc) => CheckBuy_CallBack(Last(PurchaseKind.MultiplierWheel), xml);

    public void CheckBuy_CallBackSpinTurntable2(string xml, XmlDocument? tmpXmlDoc) => CheckBuy_CallBack(Last(PurchaseKind.LuckyWheel), xml);

    public void CheckBuy_CallBack2(string xml, XmlDocument? tmpXmlDoc) => CheckBuy_CallBack2(Last(PurchaseKind.ShopPack), xml);

    public void CheckBuy_CallBackPig2(string xml, XmlDocument? tmpXmlDoc) => CheckBuy_CallBack2(Last(PurchaseKind.PiggyBank), xml);
}
