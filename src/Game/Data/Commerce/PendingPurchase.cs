namespace Game.Data.Commerce;

/// <summary>A purchase that the store has taken money for and the server hasn't confirmed. Each reply belongs to one of them.</summary>
sealed record PendingPurchase(PurchaseKind Kind, string Pid, string Receipt, string Sign)
{
    public PendingPurchase(int kind, string pid, string receipt, string sign) : this(PurchaseKind.Of(kind), pid, receipt, sign) { }

    public bool Is(int kind) => Kind == PurchaseKind.Of(kind);
}
