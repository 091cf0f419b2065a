using System.Xml.Linq;

namespace Server;

/// <summary>The first words between game and server: where to play, which version is the newest.</summary>
sealed class Handshake(GameServer server)
{
    const string NewestVersion = "1.2";

    /// <summary>Its players are taken through their first spin; all others are told that they need no tutorial.</summary>
    const string TutorialEdition = "301";

    [Answers("loading2")]
    void Greet(Request request)
    {
        request.Element("quality").SetAttributeValue("level", 1);
        request.Root.Add(new XElement("game",
            new XAttribute("version", NewestVersion),
            new XAttribute("server", request.Host),
            request.Text("gameId") == TutorialEdition ? null : new XAttribute("guide", 1),
            new XAttribute("fbapp", $"http://{request.Host}/fans"),
            new XAttribute("fbfans", $"http://{request.Host}/fans"),
            new XAttribute("shareurl", $"http://{request.Host}/fans?from=share"),
            new XAttribute("rate", $"http://{request.Host}/rate"),
            new XAttribute("desc", "Bigger bets open bigger jackpots!|Come back every day for a better bonus.|Three scatters start the free spins.")));
    }

    [Answers("getVersion")]
    void Version(Request request) =>
        request.Element("game").SetAttributeValue("version", NewestVersion);

    /// <summary>The latest log lines of a game that ran into an error.</summary>
    [Answers("debug")]
    void Debug(Request request)
    {
        server.Options.Log(Uri.UnescapeDataString(request.Text("log")));
        request.Element("result").SetAttributeValue("status", "success");
    }
}
