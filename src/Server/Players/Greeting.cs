namespace Server.Players;

/// <summary>What a player has done once.</summary>
public sealed class Greeting
{
    public const long FacebookBonus = 50_000;

    /// <summary>He has been here before.</summary>
    public bool Done;

    public bool HasRated, HasFacebookBonus;
    public int SpinsSinceAsked;

    public bool HasLikedThePage;
}
