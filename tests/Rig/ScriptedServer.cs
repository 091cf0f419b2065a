using System.Net;
using System.Xml.Linq;
using Engine;
using Server;
using Tests.Content;

namespace Tests.Rig;

/// <summary>The local server, answering inside each request, with answers that a test puts in the place of its own.</summary>
sealed class ScriptedServer(GameServer server) : HttpMessageHandler
{
    /// <summary>For others who understand the server, or only there so that a reply isn't taken for a lost one, which is empty.</summary>
    static readonly string[] s_unread = ["claimgold", "multiple", "playerId", "reply", "empty", "gone"];

    readonly HashSet<string> m_slips = [];
    readonly HttpMessageInvoker m_server = new(new LocalHandler(server, inline: true));

    /// <summary>Replies by action.</summary>
    public Dictionary<string, Func<IReadOnlyDictionary<string, string>, string>> Replies { get; } = [];

    /// <summary>Replies that wait, by action.</summary>
    public Dictionary<string, TaskCompletionSource> Held { get; } = [];

    /// <summary>Some reply was a test's own.</summary>
    public bool HasBeenTold { get; private set; }

    public List<Sent> Requests { get; } = [];

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel)
    {
        string action = request.RequestUri!.Segments[^1];
        string form = request.Content is null ? "" : await request.Content.ReadAsStringAsync(cancel);
        var sent = new Sent(action, Site.ReadForm(form).GroupBy(field => field.Key).ToDictionary(same => same.Key, same => same.Last().Value));
        Requests.Add(sent);
        HasBeenTold |= Replies.ContainsKey(action);
        if (Replies.TryGetValue(action, out var reply))
            return new(HttpStatusCode.OK) { Content = new StringContent(reply(sent.Form)) };
        HttpResponseMessage response = await m_server.SendAsync(request, cancel);
        if (response.Content.Headers.ContentType?.MediaType == "text/xml" && response.IsSuccessStatusCode)
            FindSlips(XElement.Parse(await response.Content.ReadAsStringAsync(cancel)));
        if (Held.TryGetValue(action, out TaskCompletionSource? wait))
            await wait.Task.ConfigureAwait(false);
        return response;
    }

    void FindSlips(XElement reply)
    {
        foreach ((string name, XElement element) in Unread.In(reply))
            if (!s_unread.Contains(name) && m_slips.Add(name))
                Log.Error($"{PlaceOf(name)}: error: nobody reads {name} in <{element.Name}> of a reply");
    }

    static string PlaceOf(string name) =>
        (from file in Directory.EnumerateFiles(Path.Combine(HeadlessGame.Sources, "src/Server"), "*.cs", SearchOption.AllDirectories)
         from line in File.ReadLines(file).Index()
         where line.Item.Contains($"\"{name}\"")
         select $"{Path.GetRelativePath(HeadlessGame.Sources, file)}({line.Index + 1})").FirstOrDefault("src/Server");
}
