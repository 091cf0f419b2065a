namespace Server;

/// <summary>Replies that carry the news of many subjects.</summary>
static class Shared
{
    public const string Handshake = "loading2";
    public const string Lobby = "getSlotDynamicInfo";
    public const string Spin = "spin";
    public const string LevelUp = "getSlotLvlUp";

    /// <summary>The sync inside a machine.</summary>
    public const string MachineSync = "spinr";
}
