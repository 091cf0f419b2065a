namespace Game.Social.Gifts;

/// <summary>Log in with Facebook.</summary>
public class FCFriendInfo_pre : OfferRow
{
    public override void OnClickButton() => father.OnClickInviteFriend();
}
