namespace Game.Data.Commerce;

/// <summary>How one kind of purchase differs from the others when the server verifies it.</summary>
sealed record PurchaseKind(string Action, string Tag)
{
    /// <summary>Names of the receipt and its signature in the request.</summary>
    public string ReceiptField { get; init; } = "str1";
    public string SignField { get; init; } = "str2";

    /// <summary>Type of its record in the journal of pending purchases, 0 for none.</summary>
    public int JournalType { get; init; }

    /// <summary>What the partners are told: the payment, and the player's state when he bought.</summary>
    public bool ReportsPayment { get; init; } = true;
    public bool ReportsPlayer { get; init; } = true;

    /// <summary>Where its coins come from in the partners' lines, -1 when they aren't told.</summary>
    public int Source { get; init; } = -1;
}
