using System.Numerics;
using System.Xml;

namespace Game.Data.Commerce;

/// <summary>Offers that come with the replies of lobby and spins.</summary>
public partial class ShopDB
{
    public class Specialmall
    {
        /// <summary>Seconds until the offer ends.</summary>
        public long left;

        public string price = "", pid = "";
        public int more;
        public long coins;

        /// <summary>1 asks the lobby or a machine to open the offer once.</summary>
        public byte pop;

        public string bg = "", btn = "";
        public Vector4 btnp, closep, p1, p2, p3;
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
    }

    public class BoostmePopData : PopData;

    public class LuckystickerPopData : PopData;

    public class HighrollerPopData : PopData;

    public Specialmall? specialmall;
    public PremiumActivity? premiumActivity;
    public PremiumBonus? premiumBonus;
    public BoostmePopData? boostmePopData;
    public LuckystickerPopData? luckystickerPopData;
    public HighrollerPopData? highrollerPopData;

    public void Refresh(string xml, XmlDocument? doc) { }
}
