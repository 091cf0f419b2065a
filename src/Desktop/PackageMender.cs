using Engine.Content;

namespace Desktop;

/// <summary>Looks at the packages that the game fetches from its own server: a damaged one is made anew and fetched again.</summary>
sealed class PackageMender(ContentFolder content, HttpMessageHandler server) : DelegatingHandler(server)
{
    readonly Lazy<Task> m_mending = new(content.Mend);      // only once: a bad disk would damage them again

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel)
    {
        HttpResponseMessage reply = await base.SendAsync(request, cancel);
        string name = Path.GetFileName(request.RequestUri!.AbsolutePath);
        if (!content.IsBuiltHere || !name.EndsWith(".ab") || !reply.IsSuccessStatusCode
            || ContentFolder.IsSound(Package.Open(name, await reply.Content.ReadAsByteArrayAsync(cancel))))
            return reply;
        reply.Dispose();
        await m_mending.Value;
        return await base.SendAsync(request, cancel);
    }
}
