namespace Game.Data.Player;

/// <summary>The journal of purchases that the server has not confirmed yet. It outlives a crash.</summary>
public partial class SettingDB
{
    public class PuchaseInfo
    {
        /// <summary>1 piggy bank, 3 shop pack or offer.</summary>
        public int PurchaseType;

        /// <summary>The store's receipt and its signature.</summary>
        public string PurchaseValue1 = "", PurchaseValue2 = "";

        /// <summary>Tag and product id of a shop pack; product id and tag of the piggy bank.</summary>
        public string PurchaseValue3 = "", PurchaseValue4 = "";
    }

    /// <summary>Oldest first.</summary>
    public List<PuchaseInfo> m_PurchaseFile = [];

    public string m_PurchasePath = "";

    public void AddPurchase(PuchaseInfo Infos) { }

    /// <summary>Drops the newest record.</summary>
    public void DeleteEndPurchase() { }

    /// <summary>Drops the oldest record.</summary>
    public void DeleteLastPurchase() { }

    /// <summary>The oldest record.</summary>
    public PuchaseInfo? GetLastPurchase() => m_PurchaseFile.FirstOrDefault();

    public bool IfLastPurchase() => m_PurchaseFile.Count > 0;

    public void SavePurchaseInfo() { }

    public string GetSavPurchaseFileStr() => "";

    public void LoadPurchaseInfo() { }
}
