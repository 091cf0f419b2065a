namespace Game.Data.Commerce;

/// <summary>A purchase that the store has taken money for and the server hasn't confirmed. Each reply belongs to one of them.</summary>
sealed record PendingPurchase(PurchaseKind Kind, string Pid, string Receipt, string Sign, string Tag)
{
    /// <summary>Brings boosters in place of coins.</summary>
    public bool IsBooster => Tag is "PROP" or "PREMIUM";
}
