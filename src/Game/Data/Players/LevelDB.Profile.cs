using System.Xml;

namespace Game.Data.Players;

/// <summary>Badges, statistics and the server's feature switches.</summary>
public partial class LevelDB
{
    public class BadgesInfo
    {
        public int type, lvl, point, nextPoint, bonus;
    }

    public class BadgesBonusInfo
    {
        public int lvl, type, bonus, vp;

        /// <summary>The lobby, which shows the whole balance, has shown its coins.</summary>
        public bool isCounted;
    }

    public class CoinsTrack
    {
        public string m_CoinsTrackTitle = "";
        public long m_CoinsTrackValue;
    }

    public class CardInfo
    {
        public int CardIndex, Cardbonus, CardDiam, Cardduration;
    }

    public List<BadgesInfo> BadgesInfoList = [];
    public List<BadgesBonusInfo> BadgesBonusList = [];

    /// <summary>Badges' coins that are in the balance, and that their window is still to bring.</summary>
    public long UncollectedOfBadges => BadgesBonusList.Sum(reward => reward.isCounted ? 0L : reward.bonus);
    public string InfoAvatar = "0", InformationFBID = "0";

    /// <summary>What the exit window sums up.</summary>
    public int ExitFreespin, ExitBigWin, ExitBadges, ExitVp;
    public long ExitCashBack;

    public int specialEndLvl = 20;
    public bool m_IFNoviceShow;
    public string m_NoviceDiam = "", m_NovicePropWild = "", m_NovicePropDouble = "";
    public Dictionary<int, bool> m_CtrlsInfo = [];
    public Dictionary<int, int> m_CtrlsLevelInfo = [];
    public List<CoinsTrack> m_CoinsTrackList = [];

    public Dictionary<int, CardInfo> m_CardDic = [];
    public List<int> m_CardIndexList = [];
    public int m_BuyCardId, m_BuyCardDuration;
    public bool m_IfCanCollectCard;

    public bool V_IFNoviceShow { get => m_IFNoviceShow; set => m_IFNoviceShow = value; }
    public string V_NoviceDiam { get => m_NoviceDiam; set => m_NoviceDiam = value; }
    public string V_NovicePropWild { get => m_NovicePropWild; set => m_NovicePropWild = value; }
    public string V_NovicePropDouble { get => m_NovicePropDouble; set => m_NovicePropDouble = value; }
    public List<CoinsTrack> V_CoinsTrackList => m_CoinsTrackList;
    public int V_BuyCardId => m_BuyCardId;
    public int V_BuyCardDuration => m_BuyCardDuration;
    public bool V_IfCanCollectCard => m_IfCanCollectCard;
    public List<int> V_CardIndexList => m_CardIndexList;

    /// <summary>A feature that the server doesn't list is on.</summary>
    public bool F_CtrlsInfo(int id) => m_CtrlsInfo.GetValueOrDefault(id, true);

    public int F_CtrlsLevelInfo(int id) => m_CtrlsLevelInfo.GetValueOrDefault(id);

    public CardInfo? F_GetCardDic(int index) => m_CardDic.GetValueOrDefault(index);

    public void F_GetCoinsTrack() => Post("coinsTracker", CoinsTrack_CallBackFirst);

    public void CoinsTrack_CallBackFirst(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
        {
            TellIfLost();
            return;
        }
        List<CoinsTrack> lines = [.. root.All("trackers/tracker").Select(line => new CoinsTrack
        {
            m_CoinsTrackTitle = line.Text("title"),
            m_CoinsTrackValue = line.Long("coins"),
        })];
        if (lines.Count == 0)
            return;
        m_CoinsTrackList = lines;
        Send(EM_GAMEEVENT.CoinsTrack);
    }

    /// <summary>Rewards of the badge levels that a spin reached.</summary>
    public void BadgeBonus_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
            return;
        List<BadgesBonusInfo> rewards = [.. root.All("medalBonus/mb").Select(reward => new BadgesBonusInfo
        {
            lvl = reward.Int("lvl"),
            type = reward.Int("type"),
            bonus = reward.Int("bonus"),
            vp = reward.Int("vp"),
        })];
        if (rewards.Count == 0)
            return;
        BadgesBonusList = rewards;
        UnseenPrize.Await(UncollectedOfBadges);
    }

    public void GetBadge_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
            return;
        List<BadgesInfo> badges = [.. root.All("medals/medal").Select(ReadBadge)];
        if (badges.Count > 0)
            BadgesInfoList = badges;
    }

    static BadgesInfo ReadBadge(Reply medal)
    {
        var badge = new BadgesInfo { type = medal.Int("type"), lvl = medal.Int("lvl") };
        if (medal.Has("point"))
        {
            badge.point = medal.Int("point");
            badge.nextPoint = medal.Int("nextPoint");
            badge.bonus = medal.Int("bonus");
        }
        return badge;
    }

    public void Information_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root) || root["profile"] is not { Exists: true } profile)
            return;
        InfoAvatar = profile.Text("avatar", InfoAvatar);
        InformationFBID = profile.Text("fbid", "0");
        if (profile.Has("fbid") && InfoAvatar == "-1")
            InfoAvatar = "0";
    }

    public void ExitInfo_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root) || root["exit"] is not { Exists: true } exit)
            return;
        ExitFreespin = exit.Int("freespin");
        ExitBigWin = exit.Int("bigwin");
        ExitBadges = exit.Int("badges");
        ExitVp = exit.Int("vp");
        ExitCashBack = exit.Long("cashback");
    }

    /// <summary>The last level of the new player's target.</summary>
    public void Refresh_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (Open(xml, tmpXmlDoc, out Reply root))
            specialEndLvl = root["special"].Int("endLvl", specialEndLvl);
    }

    /// <summary>The server asks for a random offer, which opens soon after.</summary>
    public void GetRactType_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (Open(xml, tmpXmlDoc, out Reply root) && root["ract"].Has("type"))
            Phone.WaitForRandomActiveInfoBox(new() { ["type"] = root["ract"].Text("type"), ["from"] = 1 });
    }

    public void Novice_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (Open(xml, tmpXmlDoc, out Reply root) && root["gift"].Exists)
            m_IFNoviceShow = true;
    }

    /// <summary>The feature switches, each "id:flag_level". A level stays known when its switch isn't listed any more.</summary>
    public void Ctrls_CallBack(string xml, XmlDocument? tmpXmlDoc, bool isLoading)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root) || !root["ctrls"].Exists)
            return;
        m_CtrlsInfo.Clear();
        foreach (Fields feature in root["ctrls"].Split("detail", ',').Each(':'))
        {
            Fields state = feature.Split(1, '_');
            m_CtrlsInfo[feature.Int(0)] = state[0] == "1";
            m_CtrlsLevelInfo[feature.Int(0)] = state.Int(1);
        }
    }

    /// <summary>Cards are not sold, but their window asks.</summary>
    public void F_GetCard(int action, int card) { }
}
