/*
 * Keeps the card album's state in public fields of the player object, open to any holder for
 * reading and writing. Most numbers and flags are text, so readers compare or parse strings
 * instead of testing values directly.
 */
using System.Xml;

namespace Game.Data.Player;

/// <summary>The card album as the account knows it: the pack just won and the way in.</summary>
public partial class LevelDB
{
    public string AmazingCards_CardBox_season = "1", AmazingCards_CardBox_showType = "1", AmazingCards_CardBox_cardBag = "1";
    public bool AmazingCards_CardBox_IsLvUp;
    public List<string> AmazingCards_CardBox_card = [];
    public string AmazingCards_CardBox_superPro = "";
    public long AmazingCards_CardBox_wildPro;
    /// <summary>
    /// Two values in one text, parted by a comma; the start value already splits into two parts.
    /// </summary>
    public string AmazingCards_CardBox_wildTypeNow = "0,0";
    public string AmazingCards_CardBox_seasonBonus = "0";
    public List<string> AmazingCards_CardBox_themeBonus = [];
    /// <summary>
    /// Three slots exist from the start, each 0, so indexes 0 to 2 can be read before anything is
    /// stored; index 3 throws.
    /// </summary>
    public long[] AmazingCards_Card_WildTime = new long[3];
    public bool AmazingCards_Wild_NeedOpen, AmazingCards_Main_NeedOpen;

    public string AmazingCards_Enter_status = "0", AmazingCards_Enter_url = "", AmazingCards_Enter_lvl = "";
    public string AmazingCards_Enter_super = "false", AmazingCards_Enter_wild = "false", AmazingCards_Enter_new = "false";

    public void AmazingCard_CardBox_CallBack(string xml, XmlDocument? tmpXmlDoc, bool LVuP) { }

    public void AmazingCards_Enter_CallBack(string xml, XmlDocument? tmpXmlDoc) { }
}
