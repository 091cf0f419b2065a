/*
 * Fills one page of the lobby's banners from the server's data. InitActivityPanel keeps the banner
 * for the window, which reads it on a tap, and fetches the picture. The texts of a pack or a piggy
 * bank follow in the fetch's callback, so they don't stand on an empty page. PlayTweenAnim fades
 * the page when the window changes pages.
 */
namespace Game.Commerce.Offers;

/// <summary>One banner: its picture, and for those that sell, what and for how much.</summary>
public class ActivityPanel_pre : ViewBase
{
    public Sprite MySprite = null!;

    /// <summary>The amount of a prize.</summary>
    public Label MyLab = null!;

    public Label VipPoint2 = null!, Coins3 = null!, Coins2 = null!, Price2 = null!;

    /// <summary>The ground of the texts.</summary>
    public Node ButtomBg = null!;

    public SettingDB.PropagandaInfo? Banner { get; private set; }

    public void InitActivityPanel(SettingDB.PropagandaInfo banner)
    {
        Banner = banner;
        // A prize's value is parted by underscores with the amount first: "500_a_b" shows 500. It
        // doesn't wait for the picture.
        if (banner.type == BannerType.Prize)
            InitLab(banner.PropagandaValue.Split('_')[0]);
        var picture = new ServerPicture("panel/", banner.PropagandaImg);
        ServerPicture.Fetch(this, [picture], () =>
        {
            picture.Show(MySprite);
            ShowTexts(banner);
        });
    }

    void ShowTexts(SettingDB.PropagandaInfo banner)
    {
        if (banner.type == BannerType.Pack && Settings.m_aPurchases.ElementAtOrDefault(banner.randomPurchases) is { } pack)
            Write($"{pack.price}", "", $"${pack.value:n0}", $"{pack.vippo:n0}");
        if (banner.type == BannerType.PiggyBank && PiggyOffer.Read(banner.piggy) is { } pig)
            Write(pig.Price, "SAVED  $" + pig.Saved, "TOTAL  $" + pig.Total, pig.VipPoints);
    }

    /// <summary>
    /// The only place that switches the texts' ground on, so other banners don't touch it.
    /// </summary>
    void Write(string price, string saved, string coins, string vipPoints)
    {
        (Price2.Text, Coins3.Text, Coins2.Text, VipPoint2.Text) = ("ONLY $" + price, saved, coins, "VIP Points +" + vipPoints);
        ButtomBg.SetActive(true);
    }

    void InitLab(string text) => MyLab.Text = FunctionUtil.Grouped(text) is { Length: > 0 } amount ? "$" + amount : "";

    /// <param name="forward">Fades in.</param>
    public void PlayTweenAnim(bool forward)
    {
        // Alpha is set to the starting end first, so a fade interrupted halfway doesn't carry
        // over.
        Node.Alpha = forward ? 0 : 1;
        Node.FadeTo(forward ? 1 : 0, forward ? 0.5f : 1, forward ? Ease.OutQuad : Ease.InQuad);
    }
}
