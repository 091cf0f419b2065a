using System.Globalization;
using System.Text.Json;
using Game.Net.StandIns;

namespace Game.Net;

public partial class PhoneHelper
{
    const string PurchasePayload = "YGDTLPH_FCL_OOM_OVLM_QV_MPX_YXRH";

    int MachineId => Machine?.Id ?? 0;

    /// <summary>A selling screen opens. The stand-in store needs no preparation.</summary>
    public void F_InitShopItem(string buyId) { }

    /// <summary>Starts a purchase; the store answers through <see cref="BuyItemInfo_CallBack"/>.</summary>
    /// <param name="payload">Comes back in the receipt, together with who has bought.</param>
    public void F_BuyItem(string pid, int reqCode = 10001, string payload = PurchasePayload, int type = 0)
    {
        PurchaseKind kind = PurchaseKind.Of(type);
        Shop.buyProp = kind.IsBooster;
        canReLoad = false;
        CallZumiAnalysislog("T0D", $"M:0|G:{MachineId}|S:{kind.Tag}|I:{pid}");
        m_NowPidId = pid;
        m_DescType = kind.PackNumber;
        SandboxStore.Purchase(pid, $"{payload}:{Player.Identity}", BuyItemInfo_CallBack);
    }

    /// <summary>Others may have bought on this device. Receipts of older versions don't say who it was: they are anybody's.</summary>
    public bool IsOwn(string receipt) =>
        FBHelper.Parse(receipt)?["developerPayload"]?.ToString().Split(':', 2) is not [_, var buyer] || buyer == Player.Identity;

    public void BuyItemInfo_CallBack(string msg)
    {
        m_TimeOutReloadGo = World.WallClock();      // time in the store is no absence
        canReLoad = true;
        try
        {
            Dictionary<string, string> result = JsonSerializer.Deserialize<Dictionary<string, string>>(msg) ?? [];
            Post("payTrack", null, ("msg", msg));
            retval = result["ret"];
            if (retval == "true")
                Verify(result["desc"], result["sign"]);
            else
                Report(result["desc"], result["sign"], result["msg"]);
        }
        catch (Exception error) when (error is JsonException or KeyNotFoundException)
        {
            Log.Error("Buy_error" + error.Message);
        }
    }

    /// <summary>The server looks at the receipt; each kind of product has a check of its own.</summary>
    void Verify(string receipt, string sign)
    {
        Facebook.LogAppEvent("purchase_success");
        Shop.ReConnectTime = 0;
        Action<string, string, string, bool> verify = PurchaseKind.SellerOf(m_NowPidId)?.Number switch
        {
            PurchaseKind.DailyWheel => Shop.F_CheckBuyIsSuccessWheel,
            PurchaseKind.PiggyBank => Shop.F_CheckBuyIsSuccessPig,
            PurchaseKind.TournamentWheel => Shop.F_CheckBuyIsSuccessRace,
            PurchaseKind.MultiplierWheel => Shop.F_CheckBuyIsSuccessSpinTurntable,
            PurchaseKind.LuckyWheel => Shop.F_CheckBuyIsSuccessSpinTurntable2,
            _ => (pid, json, signature, isFirst) => Shop.F_CheckBuyIsSuccess(pid, json, signature, m_DescType, isFirst),
        };
        verify(m_NowPidId, receipt, sign, true);
    }

    void Report(string receipt, string sign, string reason)
    {
        Action<string, string, string, string> report = PurchaseKind.SellerOf(m_NowPidId)?.Number switch
        {
            PurchaseKind.DailyWheel => Shop.F_CheckBuyIsSuccessWheelFalse,
            PurchaseKind.PiggyBank => Shop.F_CheckBuyIsSuccessPigFalse,
            PurchaseKind.TournamentWheel => Shop.F_CheckBuyIsSuccessRaceFalse,
            PurchaseKind.MultiplierWheel => Shop.F_CheckBuyIsSuccessSpinTurntableFalse,
            PurchaseKind.LuckyWheel => Shop.F_CheckBuyIsSuccessSpinTurntable2False,
            _ => Shop.F_CheckBuyFalse,
        };
        report(m_NowPidId, receipt, sign, reason);
    }

    public void IOSBuySuccess_CallBack(string msg) => BuyItemInfo_CallBack(msg);

    public void IOSBuyFalse_CallBack(string msg) => BuyItemInfo_CallBack(msg);

    /// <summary>An offer opens; one that stays open for 5.5 s is worth a second line.</summary>
    public void SendDesc(int type)
    {
        if (PurchaseKind.Of(type).OfferTag is { Length: > 0 } tag)
            DescString = tag;
        CallZumiAnalysislog("T0C", $"M:0|G:{MachineId}|S:{DescString}");
        Invoke(nameof(CloseShop), 5.5f);
    }

    public void CloseShop() => CallZumiAnalysislog("T0C1", $"M:0|G:{MachineId}|S:{DescString}|T:5");

    public void CancelCloseShop() => CancelInvoke(nameof(CloseShop));

    public void F_GooglePlayPay(int index)
    {
        Popups.F_SetAlertRetVal(EM_AlertRetVal.forgo);
        Popups.F_ShowAlert(EM_AlertStyle.ShopNew2, index.ToString(CultureInfo.InvariantCulture));
    }

    /// <summary>Remembers a reply that has been paid out, so that a second copy of it pays nothing.</summary>
    public void PaySuccess(string xml)
    {
        string digest = CalculateMD5Hash(xml);
        if (PayTryAgainList.Contains(digest))
            return;
        if (PayTryAgainList.Count > 20)
            PayTryAgainList.Clear();
        PayTryAgainList.Add(digest);
    }

    public void PayForTryAgain() => Popups.F_ShowAlert(EM_AlertStyle.ShopPayEnd, "try");

    public void PayForTryAgainFail() => Popups.F_ShowAlert(EM_AlertStyle.ShopPayEnd, "Received");

    public void F_SendChartboost(string sku, string data, string token) { }

    public void F_SendAppsFlyer(string value) { }
}
