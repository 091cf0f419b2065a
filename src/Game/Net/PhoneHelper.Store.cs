using System.Globalization;
using System.Text.Json;
using Game.Net.StandIns;

namespace Game.Net;

public partial class PhoneHelper
{
    const string PurchasePayload = "YGDTLPH_FCL_OOM_OVLM_QV_MPX_YXRH";

    /// <summary>What a kind of purchase is called in the lines about it: when it starts, and when its offer is shown.</summary>
    static readonly Dictionary<int, (string Buying, int Stored, string Offer)> s_purchaseTags = new()
    {
        [1] = ("FIRST", 1, "FIRST"),
        [2] = ("GIFT", 2, "GIFT"),
        [4] = ("EVENT", 4, "EVENT"),
        [5] = ("SHOP", 5, "SHOP"),
        [30] = ("PIGY", 0, "PIGY"),
        [31] = ("MEGA", 0, "MEGA"),
        [32] = ("TOUR_MEGA", 0, "TOUR_MEGA"),
        [33] = ("MONTHLY", 33, "MONTHLY"),
        [34] = ("MUL", 34, ""),
        [35] = ("SUPER_MEGA", 35, ""),
        [36] = ("ACT", 36, "ACT"),
        [37] = ("AD", 37, "AD"),
        [38] = ("PROP", 38, ""),
        [39] = ("PREMIUM", 39, ""),
        [40] = ("SPECIAL", 40, ""),
    };

    static string EventTag(int type) => type > 3 ? "ACTI" + type.ToString("n0", CultureInfo.InvariantCulture) : "";

    int MachineId => Machine?.Id ?? 0;

    /// <summary>A selling screen opens. The stand-in store needs no preparation.</summary>
    public void F_InitShopItem(string buyId) { }

    /// <summary>Starts a purchase; the store answers through <see cref="BuyItemInfo_CallBack"/>.</summary>
    public void F_BuyItem(string pid, int reqCode = 10001, string payload = PurchasePayload, int type = 0)
    {
        (string tag, int stored, _) = s_purchaseTags.GetValueOrDefault(type, (EventTag(type), type, ""));
        Shop.buyProp = type is 38 or 39;
        canReLoad = false;
        CallZumiAnalysislog("T0D", $"M:0|G:{MachineId}|S:{tag}|I:{pid}");
        m_NowPidId = pid;
        m_DescType = stored;
        SandboxStore.Purchase(pid, payload, BuyItemInfo_CallBack);
    }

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
        string pid = m_NowPidId;
        if (pid == Player.V_PlayerDayPayBonus.Pid2)
            Shop.F_CheckBuyIsSuccessWheel(pid, receipt, sign, false);
        else if (pid == Player.V_PigInfo.PigPid)
            Shop.F_CheckBuyIsSuccessPig(pid, receipt, sign, true);
        else if (pid == Race.V_GetRaceEndInfo?.TurntablePid)
            Shop.F_CheckBuyIsSuccessRace(pid, receipt, sign, false);
        else if (pid == Settings.SpinTurntable_pid)
            Shop.F_CheckBuyIsSuccessSpinTurntable(pid, receipt, sign, false);
        else if (pid == Settings.SpinTurntable2_pid)
            Shop.F_CheckBuyIsSuccessSpinTurntable2(pid, receipt, sign, false);
        else
            Shop.F_CheckBuyIsSuccess(pid, receipt, sign, m_DescType, true);
    }

    void Report(string receipt, string sign, string reason)
    {
        string pid = m_NowPidId;
        if (pid == Player.V_PlayerDayPayBonus.Pid2)
            Shop.F_CheckBuyIsSuccessWheelFalse(pid, receipt, sign, reason);
        else if (pid == Player.V_PigInfo.PigPid)
            Shop.F_CheckBuyIsSuccessPigFalse(pid, receipt, sign, reason);
        else if (pid == Settings.SpinTurntable_pid)
            Shop.F_CheckBuyIsSuccessSpinTurntableFalse(pid, receipt, sign, reason);
        else if (pid == Race.V_GetRaceEndInfo?.TurntablePid)
            Shop.F_CheckBuyIsSuccessRaceFalse(pid, receipt, sign, reason);
        else if (pid == Settings.SpinTurntable2_pid)
            Shop.F_CheckBuyIsSuccessSpinTurntable2False(pid, receipt, sign, reason);
        else
            Shop.F_CheckBuyFalse(pid, receipt, sign, reason);
    }

    public void IOSBuySuccess_CallBack(string msg) => BuyItemInfo_CallBack(msg);

    public void IOSBuyFalse_CallBack(string msg) => BuyItemInfo_CallBack(msg);

    /// <summary>An offer opens; one that stays open for 5.5 s is worth a second line.</summary>
    public void SendDesc(int type)
    {
        string tag = s_purchaseTags.GetValueOrDefault(type).Offer is { Length: > 0 } known ? known : EventTag(type);
        if (tag != "")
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
