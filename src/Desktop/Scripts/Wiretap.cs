namespace Desktop.Scripts;

/// <summary>Stands between game and server: shows what they say, and changes what the server says.</summary>
sealed class Wiretap(HttpMessageHandler server) : DelegatingHandler(server)
{
    /// <summary>What changes the replies to an action.</summary>
    public Dictionary<string, Func<string, string>> Changes { get; } = [];

    /// <summary>Actions to show; * is all of them.</summary>
    public string[] Shown { get; set; } = [];

    public void Reply(string action, string xml) => Changes[action] = _ => xml;

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel)
    {
        HttpResponseMessage response = await base.SendAsync(request, cancel);
        if (request.Content is null)
            return response;        // a download
        string action = request.RequestUri!.Segments[^1], text = await response.Content.ReadAsStringAsync(cancel);
        if (Changes.TryGetValue(action, out Func<string, string>? change))
            text = change(text);
        if (Shown.Contains("*") || Shown.Contains(action))
            Console.WriteLine($">> {action} {await request.Content.ReadAsStringAsync(cancel)}\n<< {text}");
        return new(response.StatusCode) { Content = new StringContent(text) };
    }
}
