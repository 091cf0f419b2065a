using System.Xml;

namespace Game.Data.Commerce;

/// <summary>Verification of purchases: nothing counts before the game server has confirmed the store's receipt.</summary>
public partial class ShopDB
{
    /// <summary>Coins of the last purchase: all, its VIP bonus, its first-purchase bonus, and the pack itself.</summary>
    public long V_GetGold, V_VipBonus, V_FirstBuy, V_NorGold;

    /// <summary>Segment that a purchased wheel spin won.</summary>
    public int V_RaceIndex;

    /// <summary>The purchase being verified, kept for its retries.</summary>
    public string m_PidId = "", m_Json = "", m_Sign = "", m_Desc = "";
    public int m_Int, ReConnectTime;
    public bool buyProp;

    public void F_CheckBuyIsSuccess(string PidId, string Json, string sign, int Desc, bool IfDisConnect) { }

    public void F_CheckBuyIsSuccessPig(string PidId, string Json, string sign, bool IfDisConnect) { }

    public void F_CheckBuyIsSuccessRace(string PidId, string Json, string sign, bool IfDisConnect) { }

    public void F_CheckBuyIsSuccessWheel(string PidId, string Json, string sign, bool IfDisConnect) { }

    public void F_CheckBuyIsSuccessSpinTurntable(string PidId, string Json, string sign, bool IfDisConnect) { }

    public void F_CheckBuyIsSuccessSpinTurntable2(string PidId, string Json, string sign, bool IfDisConnect) { }

    public void F_CheckBuyFalse(string PidId, string Json, string sign, string Desc) { }

    public void F_CheckBuyIsSuccessPigFalse(string PidId, string Json, string sign, string Desc) { }

    public void F_CheckBuyIsSuccessRaceFalse(string PidId, string Json, string sign, string Desc) { }

    public void F_CheckBuyIsSuccessWheelFalse(string PidId, string Json, string sign, string Desc) { }

    public void F_CheckBuyIsSuccessSpinTurntableFalse(string PidId, string Json, string sign, string Desc) { }

    public void F_CheckBuyIsSuccessSpinTurntable2False(string PidId, string Json, string sign, string Desc) { }

    /// <summary>Sends a journaled purchase again.</summary>
    public void F_CheckBuyIsSuccess2(string PidId, string Json, string sign, string Desc) { }

    public void F_CheckBuyIsSuccessPig2(string PidId, string Json, string sign) { }

    public void CheckBuy_CallBack(string xml, XmlDocument? tmpXmlDoc) { }
}
