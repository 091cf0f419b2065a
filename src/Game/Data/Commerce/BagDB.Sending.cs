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

    public void F_GetSendGiftsNew() { }

    public void F_GetSendGifts() { }

    public void F_GetSendGiftsBtn() { }

    public void F_SendGiftsFriend(string friendID, int giftID) { }

    public GiftsFriendsMsg? F_GetGiftsFriendByIndex(int index) => null;

    public void SendGifts_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void SendGiftsBtn_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void SendGiftsFriend_callBack(string xml, XmlDocument? tmpXmlDoc) { }
}
