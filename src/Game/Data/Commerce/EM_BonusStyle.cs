namespace Game.Data.Commerce;

/// <summary>Where a gift in the inbox comes from.</summary>
public enum EM_BonusStyle
{
    invite = 1, send, receive, GCM, LevelUP, Race, FriendRequest, dailybonus, FbShare, PackAge, Coins, Diam, Wild, Double,
}
