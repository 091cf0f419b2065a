namespace Game.Data.Players;

/// <summary>The client's own settings and flags, and the offers and events that the server runs for this player.</summary>
public partial class SettingDB : ReplyDB
{
    public override void F_InitData()
    {
        m_savePath = Path.Combine(DB.V_ResPath, Text(50000) == "21411" ? "le3.ach" : "le.ach");
        m_BetPath = Path.Combine(DB.V_ResPath, "Be.ach");
        m_PurchasePath = Path.Combine(DB.V_ResPath, "Pe.ach");
        LoadMissionInfo();
        LoadUseBetInfo();
        LoadPurchaseInfo();
        AdoptPurchases();
        DeledOldMission();
    }
}
