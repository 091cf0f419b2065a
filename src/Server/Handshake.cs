using System.Xml.Linq;

namespace Server;

/// <summary>The first words between game and server: where to play, which version is the newest.</summary>
sealed class Handshake(GameServer server)
{
    const string NewestVersion = "1.2";
    const int LastLines = 20;
    static readonly TimeSpan s_betweenOffers = TimeSpan.FromDays(7);

    /// <summary>Its players are taken through their first spin; all others are told that they need no tutorial.</summary>
    const string TutorialEdition = "301";

    [Answers("loading2")]
    void Greet(Request request)
    {
        request.Element("quality").SetAttributeValue("level", 1);
        request.Root.Add(new XElement("game",
            new XAttribute("version", NewestVersion),
            new XAttribute("server", request.Host),
            new XAttribute("theme", Theme(server.Today)),
            request.Text("gameId") == TutorialEdition ? null : new XAttribute("guide", 1),
            IsFacebookOffered(request.Player) ? null : new XAttribute("quietfb", "true"),
            new XAttribute("fbapp", $"http://{request.Host}/fans"),
            new XAttribute("fbfans", $"http://{request.Host}/fans"),
            new XAttribute("shareurl", $"http://{request.Host}/fans?from=share"),
            new XAttribute("rate", $"http://{request.Host}/rate"),
            new XAttribute("desc", "Bigger bets open bigger jackpots!|Come back every day for a better bonus.|Three scatters start the free spins.")));
    }

    /// <summary>Who comes back is asked whether he wants to log in with Facebook, and again after some days; all else leads there at any time.</summary>
    bool IsFacebookOffered(Player player)
    {
        Players.Greeting greeting = player.Get<Players.Greeting>();
        if (greeting.Done && server.Now < greeting.FacebookOffered + s_betweenOffers)
            return false;
        greeting.FacebookOffered = greeting.Done ? server.Now : default;
        return true;
    }

    /// <summary>The lobby's dress: 1 snow, 2 new year, 3 the days of love, else 0.</summary>
    static int Theme(DateTime day) => (day.Month, day.Day) switch
    {
        (12, > 25) or (1, < 7) => 2,
        (12 or 1, _) => 1,
        (2, > 6 and < 16) => 3,
        _ => 0,
    };

    [Answers("getVersion")]
    void Version(Request request) =>
        request.Element("game").SetAttributeValue("version", NewestVersion);

    /// <summary>The latest log lines of a game that ran into an error.</summary>
    [Answers("debug")]
    void Debug(Request request)
    {
        server.Options.Log("A game has sent its log:\n" + string.Join('\n', Uri.UnescapeDataString(request.Text("log")).Split('\n').TakeLast(LastLines)));
        request.Element("result").SetAttributeValue("status", "success");
    }
}
