using System.Text.Json.Nodes;

namespace Server;

/// <summary>All that the server remembers and that belongs to no single player, like the jackpots.</summary>
public sealed class House(JsonObject saved) : Sections(saved);
