namespace Server;

/// <summary>Who a player is and what he has.</summary>
public sealed class Account
{
    /// <summary>What the player is known by: "guest:" and the device, or "facebook:" and the user.</summary>
    public string Key = "";

    /// <summary>His Facebook user, once he has logged in with it; what he played as a guest before is the same account.</summary>
    public string Facebook = "";

    /// <summary>Devices that have logged in as this player; others can't act in his name.</summary>
    public List<string> Devices = [];

    public bool HasFacebook() => FacebookUser() != "";

    /// <summary>Empty for a guest.</summary>
    public string FacebookUser() => Facebook == "" && Key.StartsWith("facebook:") ? Key["facebook:".Length..] : Facebook;

    public string Name = "";
    public long Coins;
    public int Level = 1;
    public decimal Experience;
    public long VipPoints;
    public DateTime Created;

    /// <summary>The day of that; accounts from before days were local have none.</summary>
    public DateTime FirstDay;

    public DateTime Began() => FirstDay == default ? Created.Date : FirstDay;
}
