using System.Xml;

namespace Game.Data.Commerce;

/// <summary>The reward for a video that was watched to its end.</summary>
public partial class BagDB
{
    public int m_AdCoins;

    /// <summary>What the last video has paid; null until the server has said it.</summary>
    public long? PaidForVideo;

    /// <summary>It has joined what free spins have won, and is counted with that.</summary>
    public bool IsVideoOfRound;

    public string m_AdType = "";

    public int V_AdCoins => m_AdCoins;
    public string V_AdType { get => m_AdType; set => m_AdType = value; }

    /// <summary>What the server calls the places where a video can start, by the phone side's code from "1".</summary>
    static readonly string[] s_places =
    [
        "chapter", "scene", "lvlup", "task", "bigwin", "freespin", "tournament", "gift", "lobby", "exit",
        "pop", "collect", "game", "shopinterstitial", "spininterstitial", "spinreward", "lobbyinterstitial", "beforegame", "outinterstitial", "outreward",
    ];

    public void F_GetADCoins(bool IfNotEnough)
    {
        bool isKnown = int.TryParse(Phone.ClickAdType, out int code) && code >= 1 && code <= s_places.Length;
        string place = isKnown ? s_places[code - 1] : "spin";
        List<(string, object)> fields = [("source", place), ("complete", Settings.AdPlayIsComplete)];
        if (m_AdType != "")
            fields.Add(("type", m_AdType));
        if (place == "tournament")
            fields.Add(("tourId", Race.M_AdType));
        PaidForVideo = null;
        IsVideoOfRound = false;
        Post("getAdBonus", GetADCoins_CallBack, [.. fields]);
    }

    public void GetADCoins_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        PaidForVideo = 0;
        if (!Open(xml, tmpXmlDoc, out Reply root))
        {
            TellIfLost();
            return;
        }
        m_AdCoins = root["ad"].Int("bonus", m_AdCoins);
        PaidForVideo = root["ad"].Long("bonus");
        IsVideoOfRound = root["ad"].Read("round", out long round);
        if (IsVideoOfRound)
            Slots.SetRoundWin(round);
        TakeIn(PaidForVideo.Value);
        Send(EM_GAMEEVENT.AdVideoEndAddCoin);
        Phone.NoticeInterstitialAdClose();
        Player.RefreshAdData(m_xmlDoc, false);
    }
}
