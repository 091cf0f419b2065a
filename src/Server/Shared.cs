namespace Server;

/// <summary>The actions whose replies carry the news of many subjects.</summary>
static class Shared
{
    public const string Handshake = "loading2";
    public const string Lobby = "getSlotDynamicInfo";
    public const string Spin = "spin";
    public const string LevelUp = "getSlotLvlUp";

    /// <summary>Whoever counts wins hears of this one's; the game reads no more news from its reply than those of <c>GameReaders</c>.</summary>
    public const string PickGame = "speacial";

    /// <summary>What the game asks from time to time while it is in a machine.</summary>
    public const string MachineSync = "spinr";
}
