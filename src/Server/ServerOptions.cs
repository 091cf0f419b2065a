using System.Security.Cryptography;

namespace Server;

/// <summary>The settings that a server is started with.</summary>
public sealed record ServerOptions
{
    /// <summary>Folder for the server's state; null keeps it in memory.</summary>
    public string? Folder { get; init; }

    /// <summary>Whether a device plays in that folder itself, and is no friend's.</summary>
    public Func<string, bool> IsAtHome { get; init; } = _ => false;

    /// <summary>The built content: packages that the game downloads.</summary>
    public string? Packages { get; init; }

    /// <summary>Ends when all packages are there.</summary>
    public Task Packing { get; init; } = Task.CompletedTask;

    /// <summary>Machines and what the server knows of them, as written.</summary>
    public string? Content { get; init; }

    /// <summary>A request may say what comes: for testers, scripts and tests. Players' games only hear what chance decides.</summary>
    public bool TakesOrders { get; init; }

    /// <summary>The lobby names the rounds that a tester may ask for.</summary>
    public bool OffersTests { get; init; }

    /// <summary>Somebody advertises: then ads interrupt now and then, and can be bought away.</summary>
    public bool HasAds { get; init; }

    /// <summary>Whoever is new has so many: without any, much of what windows name and of what is paid is the same by chance.</summary>
    public long VipPoints { get; init; }

    /// <summary>What the store, Facebook and the ads sign with. Without it nobody's signature counts.</summary>
    public byte[] Key { get; init; } = RandomNumberGenerator.GetBytes(32);

    /// <summary>In UTC.</summary>
    public Func<DateTime> Clock { get; init; } = () => DateTime.UtcNow;

    /// <summary>Where the server stands: days begin at its midnight.</summary>
    public TimeZoneInfo Zone { get; init; } = TimeZoneInfo.Utc;

    public Random Random { get; init; } = new();
    public Action<string> Log { get; init; } = _ => { };
}
