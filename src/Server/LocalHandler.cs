using System.Net;
using System.Text;

namespace Server;

/// <summary>Lets an HttpClient reach a server in the same process, without a network.</summary>
/// <param name="making">Requests wait until it is made.</param>
/// <param name="inline">Answer inside the call: for those who step time by hand.</param>
public sealed class LocalHandler(Task<GameServer> making, bool inline = false) : HttpMessageHandler
{
    public LocalHandler(GameServer server, bool inline = false) : this(Task.FromResult(server), inline) { }

    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel) =>
        inline ? Task.FromResult(Answer(request)) : Task.Run(() => Answer(request), cancel);

    HttpResponseMessage Answer(HttpRequestMessage request)
    {
        GameServer server = making.Result;
        string form = request.Content is null ? "" : new StreamReader(request.Content.ReadAsStream()).ReadToEnd();
        Page page = Site.Get(server, request.Method.Method, request.RequestUri!, form, request.Headers.Date);
        return new((HttpStatusCode)page.Status)
        {
            RequestMessage = request,
            Content = page.Picture != null ? new ByteArrayContent(page.Picture)
                : page.File is null ? new StringContent(page.Text, Encoding.UTF8, "text/xml")
                : inline ? new ByteArrayContent(File.ReadAllBytes(page.File))
                : new StreamContent(File.OpenRead(page.File)),
        };
    }
}
