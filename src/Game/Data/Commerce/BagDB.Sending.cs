using System.Xml;

namespace Game.Data.Commerce;

public partial class BagDB
{
    public class GiftsMsg
    {
        public int GiftsID, GiftsOnlyID;
        public EM_BonusValueStyle GiftsType;
        public string GiftsValue = "";
    }

    public class GiftsFriendsMsg
    {
        public string PlayerID = "", PlayerFBID = "", PlayerName = "";
        public int PlayerLevel, PlayerVipLevel, PlayerSort;

        /// <summary>"true" once the friend has got today's gift.</summary>
        public string isSend = "false";
    }

    public int m_dayMaxSendGifts, m_dayNowSendGifts;
    public List<GiftsMsg> m_GiftsMsg = [];
    public List<GiftsFriendsMsg> m_GiftsFriendsMsg = [];
    public long V_InviteBonus;

    public int V_DayMaxSendGifts => m_dayMaxSendGifts;
    public int V_DayNowSendGifts => m_dayNowSendGifts;
    public List<GiftsMsg> V_GiftsMsg => m_GiftsMsg;
    public List<GiftsFriendsMsg> V_GiftsFriendsMsg => m_GiftsFriendsMsg;
    public int V_GiftsFriendsMsgNum => m_GiftsFriendsMsg.Count;

    public void F_GetSendGiftsNew() => Post("friends", SendGifts_CallBack);

    public void F_GetSendGifts() => Post("isSendGift", SendGifts_CallBack);

    public void F_GetSendGiftsBtn() => Post("isSendGift", SendGiftsBtn_CallBack);

    /// <param name="friendID">Player ids joined by ",".</param>
    public void F_SendGiftsFriend(string friendID, int giftID) =>
        Post("getSendGift", SendGiftsFriend_callBack, ("friend", friendID), ("gid", giftID));

    public GiftsFriendsMsg? F_GetGiftsFriendByIndex(int index) => Entry(m_GiftsFriendsMsg, index);

    /// <summary>Reads the reply to a gift that was sent. What it doesn't carry stays as it was.</summary>
    public void SendGifts_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
            return;
        Reply limits = root["friends"];
        m_dayMaxSendGifts = limits.Int("all", m_dayMaxSendGifts);
        m_dayNowSendGifts = limits.Int("has", m_dayNowSendGifts);
        V_InviteBonus = limits.Long("inviteBonus", V_InviteBonus);

        List<GiftsMsg> gifts = [.. root.All("gift").Select(gift => new GiftsMsg
        {
            GiftsID = gift.Int("i"),
            GiftsOnlyID = gift.Int("gid"),
            GiftsType = (EM_BonusValueStyle)gift.Int("gtype"),
            GiftsValue = gift.Text("gvalue"),
        })];
        if (gifts.Count > 0)
            m_GiftsMsg = gifts;
        List<GiftsFriendsMsg> friends = [.. root.All("friends/player").Select(ReadFriend)];
        if (friends.Count > 0)
            m_GiftsFriendsMsg = friends;
        Send(EM_GAMEEVENT.GetSendGiftsOK);
    }

    static GiftsFriendsMsg ReadFriend(Reply player) => new()
    {
        PlayerID = player.Text("id"),
        PlayerFBID = player.Text("aid"),
        PlayerName = player.Text("acc"),
        PlayerLevel = player.Int("lvl"),
        PlayerVipLevel = player.Int("vipid"),
        PlayerSort = player.Int("sort"),
        isSend = player.Text("isSend", "false"),
    };

    public void SendGiftsBtn_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (Open(xml, tmpXmlDoc, out _))
            Send(EM_GAMEEVENT.SendGiftButtenOn);
    }

    public void SendGiftsFriend_callBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (Open(xml, tmpXmlDoc, out _))
        {
            Send(EM_GAMEEVENT.SendGiftsFriendOK);
            return;
        }
        TellIfLost(onTop: true);
        Send(EM_GAMEEVENT.GetSendGiftsOK);      // the friends are still there to choose
    }
}
