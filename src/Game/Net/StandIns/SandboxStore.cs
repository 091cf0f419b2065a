using System.Text.Json;

namespace Game.Net.StandIns;

public enum StoreAnswer { Bought, Declined, Failed, None }

/// <summary>Stands in for the platform's store: a window asks, no money is taken, and the result comes as the real store's would.</summary>
public static class SandboxStore
{
    /// <summary>Asks the player. Tests answer in his place.</summary>
    public static Action<string, Action<StoreAnswer>> Ask { get; set; } = StoreWindow.Open;

    /// <summary>Testers can also let a purchase fail.</summary>
    public static bool HasTesters { get; set; }

    /// <param name="payload">Comes back in the receipt.</param>
    /// <param name="result">Gets the result as JSON; never called when the store doesn't answer.</param>
    public static void Purchase(string pid, string payload, Action<string> result) => Ask(pid, answer =>
    {
        if (answer == StoreAnswer.None)
            return;
        string receipt = answer == StoreAnswer.Bought ? Pay(pid, payload) : "";
        result(Result(receipt, answer));
    });

    const string UnfinishedKey = "SandboxStore";

    /// <summary>Receipts that the game has not finished. Like a real store's, they outlive a crash of the game.</summary>
    public static IReadOnlyList<string> Unfinished
    {
        get => World.Current.Settings.Text(UnfinishedKey).Split('\n', StringSplitOptions.RemoveEmptyEntries);
        private set
        {
            World.Current.Settings.Set(UnfinishedKey, string.Join('\n', value));
            World.Current.Settings.Save(atOnce: true);
        }
    }

    /// <summary>The player has got what he paid for.</summary>
    public static void Finish(string receipt)
    {
        if (Unfinished.Contains(receipt))
            Unfinished = [.. Unfinished.Where(other => other != receipt)];
    }

    public static string ProductOf(string receipt) => JsonDocument.Parse(receipt).RootElement.GetProperty("productId").GetString()!;

    static string Pay(string pid, string payload)
    {
        string receipt = JsonSerializer.Serialize(new Dictionary<string, object>
        {
            ["orderId"] = $"SANDBOX-{Guid.NewGuid():N}",
            ["productId"] = pid,
            ["purchaseTime"] = new DateTimeOffset(World.Current.WallClock()).ToUnixTimeMilliseconds(),
            ["developerPayload"] = payload,
        });
        Unfinished = [.. Unfinished, receipt];
        return receipt;
    }

    static string Result(string receipt, StoreAnswer answer)
    {
        bool bought = answer == StoreAnswer.Bought;
        return JsonSerializer.Serialize(new Dictionary<string, string>
        {
            ["ret"] = bought ? "true" : "false",
            ["desc"] = receipt,
            ["sign"] = bought ? Seal.Of(receipt) : "",
            ["msg"] = answer switch { StoreAnswer.Declined => "User canceled", StoreAnswer.Failed => "The store refused the purchase", _ => "" },
        });
    }
}
