using System.Text.Json;

namespace Game.Net.Phone;

public enum StoreAnswer { Bought, Declined, Failed, None }

/// <summary>Stands in for the platform's store: a window asks, no money is taken, and the result comes as the real store's would.</summary>
public static class SandboxStore
{
    /// <summary>Asks the player. Tests answer in his place.</summary>
    public static Action<string, Action<StoreAnswer>> Ask { get; set; } = StoreWindow.Open;

    /// <param name="payload">Comes back in the receipt.</param>
    /// <param name="result">Gets the result as JSON; never called when the store doesn't answer.</param>
    public static void Purchase(string pid, string payload, Action<string> result) => Ask(pid, answer =>
    {
        if (answer != StoreAnswer.None)
            result(Result(pid, payload, answer));
    });

    static string Result(string pid, string payload, StoreAnswer answer)
    {
        bool bought = answer == StoreAnswer.Bought;
        string receipt = !bought ? "" : JsonSerializer.Serialize(new Dictionary<string, object>
        {
            ["orderId"] = $"SANDBOX-{Guid.NewGuid():N}",
            ["productId"] = pid,
            ["purchaseTime"] = new DateTimeOffset(World.Current.WallClock()).ToUnixTimeMilliseconds(),
            ["developerPayload"] = payload,
        });
        return JsonSerializer.Serialize(new Dictionary<string, string>
        {
            ["ret"] = bought ? "true" : "false",
            ["desc"] = receipt,
            ["sign"] = bought ? "sandbox" : "",
            ["msg"] = answer switch { StoreAnswer.Declined => "User canceled", StoreAnswer.Failed => "The store refused the purchase", _ => "" },
        });
    }
}
