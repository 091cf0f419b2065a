namespace Server;

/// <summary>
/// Who plays in the server's own folder, and is no friend who comes over a port. The house has none where older versions have played: they haven't
/// noted who that was.
/// </summary>
public sealed class Resident
{
    /// <summary>Empty as long as only friends have played.</summary>
    public string Device = "";
}
