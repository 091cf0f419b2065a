using System.Numerics;
using System.Xml;

namespace Game.Data.Commerce;

/// <summary>Offers that come with the replies of lobby and spins.</summary>
public partial class ShopDB
{
    public class Specialmall : PopData
    {
        /// <summary>Seconds until the offer ends.</summary>
        public long left;

        public string price = "", pid = "";
        public int more;
        public long coins;

        /// <summary>1 asks the lobby or a machine to open the offer once.</summary>
        public byte pop;

        /// <summary>Places of coins, price and extra share.</summary>
        public Vector4 p1, p2, p3;

        public List<PropDetail> props = [];
    }

    public class PremiumActivity
    {
        public string pid = "";
        public long value;
        public float price;
        public int days;
        public List<PropDetail> props = [];
    }

    public class PremiumBonus
    {
        public long coins;
        public int days;
    }

    /// <summary>Layout of an offer's popup.</summary>
    public abstract class PopData
    {
        public string bg = "", btn = "";
        public Vector4 btnp, closep;

        /// <summary>The player has gone where it leads: it reminds him once more.</summary>
        public bool isFollowed;
    }

    public class BoostmePopData : PopData;

    public class LuckystickerPopData : PopData;

    public class HighrollerPopData : PopData;

    public Specialmall? specialmall;

    /// <summary>A level's sale that automatic spins have held back, until its banner has shown it.</summary>
    public string? levelSale;

    public DateTime levelSaleEnds;

    public PremiumActivity? premiumActivity;
    public PremiumBonus? premiumBonus;
    public BoostmePopData? boostmePopData;
    public LuckystickerPopData? luckystickerPopData;
    public HighrollerPopData? highrollerPopData;

    /// <summary>The special offer ends with the first reply without it; the others stay until their popups have shown them.</summary>
    public void Refresh(string xml, XmlDocument? doc)
    {
        if (!Open(xml, doc, out Reply root))
            return;
        specialmall = root["specialmall"] is { Exists: true } special ? ReadSpecial(special) : null;
        if (root["premiuact/premium"] is { Exists: true } premium)
            premiumActivity = new()
            {
                pid = premium.Text("pid"),
                value = premium.Long("value"),
                price = premium.Float("price"),
                days = premium.Int("days"),
                props = PropDetail.ReadAll(premium, "leftTime"),
            };
        if (root["premiumbonus"] is { Exists: true } bonus)
        {
            premiumBonus = new() { coins = bonus.Long("coins"), days = bonus.Int("days") };
            TakeIn(premiumBonus.coins);
        }
        if (root["levelSale"] is { Exists: true } sale)
            (levelSale, levelSaleEnds) = (sale.Text("mall"), Engine.World.Current.WallClock().AddSeconds(sale.Long("left")));
        boostmePopData = ReadPopup<BoostmePopData>(root["boostme"]) ?? boostmePopData;
        luckystickerPopData = ReadPopup<LuckystickerPopData>(root["luckysticker"]) ?? luckystickerPopData;
        highrollerPopData = ReadPopup<HighrollerPopData>(root["highroller"]) ?? highrollerPopData;
    }

    Specialmall ReadSpecial(Reply offer)
    {
        Fields label = offer.Split("p3", ',');
        return new()
        {
            left = offer.Long("left"),
            price = offer.Text("price"),
            pid = offer.Text("pid"),
            more = offer.Int("more"),
            coins = offer.Long("coins"),
            pop = (byte)offer.Int("pop", specialmall?.pop ?? 0),
            bg = offer.Text("bg"),
            btn = offer.Text("btn"),
            btnp = Layout.Numbers(offer, "btnp"),
            closep = Layout.Numbers(offer, "closep"),
            p1 = Layout.Numbers(offer, "p1"),
            p2 = Layout.Numbers(offer, "p2"),
            p3 = new(label.Float(4), label.Float(4), label.Float(2), label.Float(3)),      // angle twice, then the place
            props = PropDetail.ReadAll(offer, "leftTime"),
        };
    }

    static T? ReadPopup<T>(Reply offer) where T : PopData, new() => !offer.Exists ? null : new()
    {
        bg = offer.Text("bg"),
        btn = offer.Text("btn"),
        btnp = Layout.Numbers(offer, "btnp"),
        closep = Layout.Numbers(offer, "closep"),
    };
}
