/*
 * Reports failed purchases to the server, with one method per selling screen. Most go through
 * ReportFailure, which picks the action by kind, and their replies through TakeFailure, which
 * clears the gold and sends CheckPay. The screens differ in when PayOver and the closing alert
 * come: with the request, with the reply, or not at all.
 */
using System.Xml;
using Game.Net;

namespace Game.Data.Commerce;

/// <summary>Purchases that the store reports as failed or cancelled. The server is told, and the window that waits is released.</summary>
public partial class ShopDB
{
    /// <param name="Desc">The store's reason.</param>
    public void F_CheckBuyFalse(string PidId, string Json, string sign, string Desc)
    {
        m_Desc = Desc;
        // Number 0 is not in the table of kinds, so PackOf builds a plain pack for it, whose
        // action is the default "getPayVerify".
        Post(PurchaseKind.PackOf(0).Action, CheckBuyFalse_CallBack,
            [.. Describe(new(0, PidId, Json, sign), Desc), ("status", "1"), ("rcTime", ReConnectTime)]);
        // Sent without waiting for the reply, which here just updates the VIP data.
        Send(EM_GAMEEVENT.CheckPay, "False");
        EndFailed();
    }

    public void CheckBuyFalse_CallBack(string xml, XmlDocument? tmpXmlDoc) => Vip.VipInfo_CallBack(xml, tmpXmlDoc);

    public void F_CheckBuyIsSuccessPigFalse(string PidId, string Json, string sign, string Desc) =>
        ReportFailure(PurchaseKind.PiggyBank, PidId, Json, sign, Desc, CheckBuyFalse_CallBackPig);

    public void CheckBuyFalse_CallBackPig(string xml, XmlDocument? tmpXmlDoc)
    {
        TakeFailure(xml);
        // The piggy bank's window is released here, after the reply, because the request itself
        // sends no event.
        EndFailed();
    }

    public void F_CheckBuyIsSuccessWheelFalse(string PidId, string Json, string sign, string Desc) =>
        ReportFailure(PurchaseKind.DailyWheel, PidId, Json, sign, Desc, CheckBuyWheelFalse_CallBack);

    public void CheckBuyWheelFalse_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        TakeFailure(xml);
        EndFailed();
    }

    public void F_CheckBuyIsSuccessRaceFalse(string PidId, string Json, string sign, string Desc)
    {
        ReportFailure(PurchaseKind.TournamentWheel, PidId, Json, sign, Desc, CheckBuyRaceFalse_CallBack);
        // Ends the purchase at once, so the callback must not call EndFailed too, or the alert
        // would show twice.
        EndFailed();
    }

    public void CheckBuyRaceFalse_CallBack(string xml, XmlDocument? tmpXmlDoc) => TakeFailure(xml);

    public void F_CheckBuyIsSuccessSpinTurntableFalse(string PidId, string Json, string sign, string Desc)
    {
        ReportFailure(PurchaseKind.MultiplierWheel, PidId, Json, sign, Desc, CheckBuyFalse_CallBackSpinTurntable);
        // Sends PayOver alone, so no closing alert appears for this wheel.
        Send(EM_GAMEEVENT.PayOver);
    }

    public void CheckBuyFalse_CallBackSpinTurntable(string xml, XmlDocument? tmpXmlDoc) => TakeFailure(xml);

    public void F_CheckBuyIsSuccessSpinTurntable2False(string PidId, string Json, string sign, string Desc) =>
        ReportFailure(PurchaseKind.LuckyWheel, PidId, Json, sign, Desc, CheckBuySpinTurntable2_CallBack);

    public void CheckBuySpinTurntable2_CallBack(string xml, XmlDocument? tmpXmlDoc) => TakeFailure(xml);

    /// <summary>
    /// The kind must be one from the table to get its own action: PiggyBank, 30, posts
    /// "getPiggyPay", while an unlisted number falls back to "getPayVerify".
    /// </summary>
    void ReportFailure(int kind, string pid, string receipt, string sign, string reason, RequestCallbackStringTable taken) =>
        Post(PurchaseKind.Of(kind).Action, taken, [.. Describe(new(kind, pid, receipt, sign), reason), ("status", "1")]);

    void TakeFailure(string xml)
    {
        Log.Info(Open(xml, null, out Reply root) && root["result"].Exists ? "成功" : "失败");
        HandOn(xml);
        // Zeroed before CheckPay, so that its listeners find no coins to pay out.
        V_GetGold = 0;
        Send(EM_GAMEEVENT.CheckPay);
    }

    void EndFailed()
    {
        Send(EM_GAMEEVENT.PayOver);
        Show(EM_AlertStyle.ShopPayEnd, "false");
    }
}
