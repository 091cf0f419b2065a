namespace Game.Social.Gifts;

/// <summary>Rate the game.</summary>
public class RATEFriendInfo_pre : OfferRow
{
    public override void OnClickButton() => father.OnClickRate();
}
