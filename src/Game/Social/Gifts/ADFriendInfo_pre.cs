namespace Game.Social.Gifts;

/// <summary>Watch a video.</summary>
public class ADFriendInfo_pre : OfferRow
{
    public override void OnClickButton() => father.OnClickAD();
}
