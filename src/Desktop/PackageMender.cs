using Engine.Content;

namespace Desktop;

/// <summary>Looks at the packages that the game fetches from its own server: a damaged one is made anew and fetched again.</summary>
sealed class PackageMender(ContentFolder content, HttpMessageHandler server) : DelegatingHandler(server)
{
    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel)
    {
        HttpResponseMessage reply = await base.SendAsync(request, cancel);
        string name = Path.GetFileName(request.RequestUri!.AbsolutePath);
        if (!content.IsBuiltHere || !name.EndsWith(".ab") || !reply.IsSuccessStatusCode)
            return reply;
        if (Package.Open(name, await reply.Content.ReadAsByteArrayAsync(cancel)) is { } package)
        {
            package.Close(keep: false);
            return reply;
        }
        reply.Dispose();
        await content.Mend();
        return await base.SendAsync(request, cancel);
    }
}
