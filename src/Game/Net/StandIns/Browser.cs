namespace Game.Net.StandIns;

/// <summary>Pages outside the game, shown by the system's own programs.</summary>
public static class Browser
{
    /// <summary>Hands an address to the system. The program sets it; tests read what would open.</summary>
    public static Action<string> Opener { get; set; } = _ => { };

    /// <summary>Web pages only: addresses come from the server.</summary>
    public static void Open(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out Uri? uri) && (uri.Scheme == Uri.UriSchemeHttp || uri.Scheme == Uri.UriSchemeHttps))
            Opener(uri.AbsoluteUri);
        else
            Log.Warning($"\"{address}\" is no web page");
    }

    public static void Mail(string to, string subject, string body) =>
        Opener($"mailto:{Uri.EscapeDataString(to)}?subject={Uri.EscapeDataString(subject)}&body={Uri.EscapeDataString(body)}");
}
