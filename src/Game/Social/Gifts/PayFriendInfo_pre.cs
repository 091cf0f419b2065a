namespace Game.Social.Gifts;

/// <summary>Buy a pack.</summary>
public class PayFriendInfo_pre : TimedOfferRow
{
    public Label VipPoint = null!, Button = null!;

    public void BagInfo(string? title, string? coins, string? vipPoint, string? price, string? time, GiftSystem_pre window)
    {
        BagInfo($"{Number(coins):n0}", window);
        (Title.Text, VipPoint.Text, Button.Text) = (title ?? "", $"VIP Points +{Number(vipPoint):n0}", $"BUY ${price}");
        CountDown(time);
    }

    public override void OnClickButton() => father.OnClickPay();
}
