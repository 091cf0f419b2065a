using System.Xml.Linq;

namespace Server;

/// <summary>What games tell about ads, purchases and shares. It is taken note of.</summary>
sealed class Partners(GameServer server)
{
    [Answers("getAdMod")]
    void AdUnits(Request request) => request.Root.Add(new XElement("admod",
        new XAttribute("id", "sandbox"), new XAttribute("adUnitId", "sandbox-video"), new XAttribute("interstitialUnitId", "sandbox-page")));

    /// <summary>What the store said of a purchase. Receipts stay out of the log.</summary>
    [Answers("payTrack")]
    void Purchase(Request request) => server.Options.Log($"Player {request.Player.Id} comes from the store");

    [Answers("getGcmRegist", "showIntestitial")]
    void Noted(Request request) { }
}
