namespace Server;

/// <summary>Who plays in the server's own folder, and is no friend who comes over a port.</summary>
public sealed class Resident
{
    /// <summary>Empty as long as only friends have played; null where older versions have, as they haven't noted who was at home.</summary>
    public string? Device;
}
