using System.Xml;

namespace Game.Data.Commerce;

/// <summary>Invitations to Facebook friends and their reward.</summary>
public partial class FriendGiftDB : ReplyDB
{
    public bool m_ifGetFBInviteInfo;
    public int m_getFBInviteID;
    public string? m_getFBInviteNum, m_getFBInviteBonus;

    public bool V_IsFBFriendInvited => m_ifGetFBInviteInfo;

    /// <summary>The gift in the inbox that rewards the invitations.</summary>
    public int V_FBFriendInvitedID => m_getFBInviteID;

    public string? V_FBFriendInvitedNum => m_getFBInviteNum;
    public string? V_FBFriendInvitedBonus => m_getFBInviteBonus;

    /// <param name="friendList">Facebook ids joined by ",".</param>
    public void F_FBInviteFriend(string friendList)
    {
        Log.Info("F_FBInviteFriend");
        Post("getInviteFriend", Invite_CallBack, ("invite", friendList), ("type", "1"));
        Send(EM_GAMEEVENT.InviteSuccessOk);
    }

    public void Invite_CallBack(string xml, XmlDocument? tmpXmlDoc) => Log.Info("服务器收到邀请" + xml);

    public void FBInviteInfo_CallBack(string xml)
    {
        Open(xml, null, out Reply root);
        foreach (Reply reward in root.All("win"))
        {
            m_getFBInviteID = reward.Int("bid");
            m_getFBInviteNum = reward.Text("value");
            m_getFBInviteBonus = reward.Text("bonus");
            m_ifGetFBInviteInfo = true;
        }
        Send(EM_GAMEEVENT.GetFBInvite);
    }
}
