using System.Xml;
using Game.Cards;

namespace Game.Data.Players;

/// <summary>The card album as the account knows it: the pack just won and the way in.</summary>
public partial class LevelDB
{
    public string AmazingCards_CardBox_season = "1", AmazingCards_CardBox_showType = "1", AmazingCards_CardBox_cardBag = "1";
    public bool AmazingCards_CardBox_IsLvUp;
    public List<string> AmazingCards_CardBox_card = [];
    public string AmazingCards_CardBox_superPro = "";
    public long AmazingCards_CardBox_wildPro;
    public string AmazingCards_CardBox_wildTypeNow = "0,0";
    public string AmazingCards_CardBox_seasonBonus = "0";
    public List<string> AmazingCards_CardBox_themeBonus = [];
    public long[] AmazingCards_Card_WildTime = new long[3];
    public bool AmazingCards_Wild_NeedOpen, AmazingCards_Main_NeedOpen;

    public string AmazingCards_Enter_status = "0", AmazingCards_Enter_url = "", AmazingCards_Enter_lvl = "";
    public string AmazingCards_Enter_super = "false", AmazingCards_Enter_wild = "false", AmazingCards_Enter_new = "false";

    /// <summary>Before the album's pictures are there, a pack couldn't be shown.</summary>
    internal static bool AlbumIsReady => AmazingCards_LoadAB_pre.Instance.OrNull()?.IsResoureceReadyOk ?? false;

    /// <summary>A card pack won. It waits until it has been shown, whatever is answered meanwhile; another one joins it.</summary>
    /// <param name="LVuP">It came with a level-up.</param>
    public void AmazingCard_CardBox_CallBack(string xml, XmlDocument? tmpXmlDoc, bool LVuP)
    {
        Open(xml, tmpXmlDoc, out Reply root);
        Reply pack = root["gainCard"];
        if (pack.Split("superPro", '-') is { Count: > 2 } superCards && superCards.Int(0) == superCards.Int(1))
            TakeIn(superCards.Long(2));
        if (!AlbumIsReady || !pack.Exists)
            return;
        bool isAlone = AmazingCards_CardBox_card.Count == 0;
        AmazingCards_CardBox_IsLvUp = LVuP;
        AmazingCards_CardBox_season = pack.Text("season", "1");
        AmazingCards_CardBox_showType = pack.Text("showType", "1");
        AmazingCards_CardBox_cardBag = pack.Text("cardBag", "1");
        if (pack.Has("card"))
            AmazingCards_CardBox_card.AddRange(pack.Split("card", ',').Texts());
        if (isAlone || pack.Has("superPro"))
            AmazingCards_CardBox_superPro = pack.Text("superPro");
        if (isAlone || pack.Has("wildTime"))
            (AmazingCards_CardBox_wildTypeNow, AmazingCards_CardBox_wildPro) =
                pack.Split("wildTime", '-') is { Count: > 0 } wild ? (wild[0], wild.Long(1)) : ("0,0", 0);
        DB.Expect(Assets.Template("AllAlert/AmazingCards_CardBox"));        // it opens as soon as the reels stand
        Send(EM_GAMEEVENT.StopAutoSpinOutSide);
    }

    public void AmazingCards_Enter_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
            return;
        Reply album = root["amazingCards"];
        AmazingCards_Enter_status = album.Text("status", "0");
        AmazingCards_Enter_super = album.Text("super", "false");
        AmazingCards_Enter_wild = album.Text("wild", "false");
        AmazingCards_Enter_new = album.Text("new", "false");
        AmazingCards_Enter_url = album.Text("url");
        AmazingCards_Enter_lvl = album.Text("lvl", "20");
    }
}
