using System.Text.Json.Nodes;

namespace Server;

/// <summary>All that the server remembers of one player.</summary>
public sealed class Player(string id, JsonObject saved) : Sections(saved)
{
    public string Id { get; } = id;

    public Account Account => Get<Account>();
}
