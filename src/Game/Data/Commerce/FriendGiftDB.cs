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

    public void F_FBInviteFriend(string friendList) { }

    public void Invite_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void FBInviteInfo_CallBack(string xml) { }
}
