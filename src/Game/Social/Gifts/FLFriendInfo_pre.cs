namespace Game.Social.Gifts;

/// <summary>Like the fan page.</summary>
public class FLFriendInfo_pre : OfferRow
{
    public override void OnClickButton() => father.OnClickFL();
}
