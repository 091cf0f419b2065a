using System.Xml.Linq;

namespace Server;

/// <summary>What games tell about ads, purchases and shares. It is taken note of.</summary>
sealed class Partners
{
    [Answers("getAdMod")]
    void AdUnits(Request request) => request.Root.Add(new XElement("admod",
        new XAttribute("id", "sandbox"), new XAttribute("adUnitId", "sandbox-video"), new XAttribute("interstitialUnitId", "sandbox-page")));

    [Answers("payTrack", "getGcmRegist", "showIntestitial")]
    void Noted(Request request) { }
}
