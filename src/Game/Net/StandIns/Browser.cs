namespace Game.Net.StandIns;

/// <summary>Pages outside the game, shown by the system's own programs. What has no address there opens in a small window of the game.</summary>
public static class Browser
{
    /// <summary>Hands an address to the system; false when no program takes it. Only a program that is played by hand sets it.</summary>
    public static Func<string, bool>? Opener { get; set; }

    /// <summary>Web pages only: addresses come from the server.</summary>
    /// <param name="ownHost">The game's server: it has no pages.</param>
    /// <param name="closed">Told when a window of the game had to stand in and is gone.</param>
    public static void Open(string address, string ownHost, Action closed)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out Uri? uri) || uri.Scheme != Uri.UriSchemeHttp && uri.Scheme != Uri.UriSchemeHttps)
        {
            Log.Warning($"\"{address}\" is no web page");
            closed();
        }
        else if (uri.Authority == ownHost)
            PageWindow.Open(uri.AbsolutePath.Trim('/'), "", closed);
        else if (Opener?.Invoke(uri.AbsoluteUri) != true)
            PageWindow.Open("", uri.AbsoluteUri, closed);
    }

    public static void Mail(string to, string subject, string body)
    {
        if (Opener?.Invoke($"mailto:{Uri.EscapeDataString(to)}?subject={Uri.EscapeDataString(subject)}&body={Uri.EscapeDataString(body)}") != true)
            PageWindow.Open("mail", to, () => { });
    }
}
