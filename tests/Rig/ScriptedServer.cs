using System.Net;
using Server;

namespace Tests.Rig;

/// <summary>The local server, answering inside each request, with answers that a test puts in the place of its own.</summary>
sealed class ScriptedServer(GameServer server) : HttpMessageHandler
{
    readonly HttpMessageInvoker m_server = new(new LocalHandler(server, inline: true));

    /// <summary>Replies by action.</summary>
    public Dictionary<string, Func<IReadOnlyDictionary<string, string>, string>> Replies { get; } = [];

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
        return Replies.TryGetValue(action, out var reply)
            ? new(HttpStatusCode.OK) { Content = new StringContent(reply(sent.Form)) }
            : await m_server.SendAsync(request, cancel);
    }
}
