namespace Game.Social.Gifts;

/// <summary>A friend who doesn't play yet.</summary>
public class InviteInfo_pre : ChoiceRow
{
    public Head InviteIcon = null!;
    public Label InviteName = null!;

    InviteSystem_pre m_parentScr = null!;
    string m_FBID = "", m_url = "";

    public void F_initInviteInfo(string fbid, string name, string url, InviteSystem_pre parent) =>
        (m_FBID, InviteName.Text, m_url, m_parentScr) = (fbid, name, url, parent);

    public override void F_StartGetIcon()
    {
        if (m_url == "" || m_FBID == "0")
            InviteIcon.Show(m_FBID);
        else
            InviteIcon.ShowFile(m_url, $"icon/{m_FBID}_Icon.png");
    }

    public void OnClickAdd()
    {
        Mark(true);
        m_parentScr.OnAddInvite(m_FBID);
    }

    public void OnClickYes()
    {
        Mark(false);
        m_parentScr.OnRemoveInvite(m_FBID);
    }
}
