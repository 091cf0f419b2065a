namespace Game.Social.Gifts;

/// <summary>A friend to send a gift to; one who has had today's can't be chosen.</summary>
public class GiftsInfo_pre : ChoiceRow
{
    public Head GiftsIcon = null!;
    public Label GiftsName = null!;

    GiftSystem_pre m_parentScr = null!;
    BagDB.GiftsFriendsMsg m_friend = new();

    bool m_isSend => m_friend.isSend == "true";

    public void F_initGiftsInfo(BagDB.GiftsFriendsMsg friend, GiftSystem_pre parent)
    {
        (m_friend, m_parentScr, GiftsName.Text) = (friend, parent, friend.PlayerName);
        BtnYes.SetActive(false);
        BtnAdd.SetActive(!m_isSend);
    }

    public override void F_StartGetIcon() => GiftsIcon.Show(m_friend.PlayerFBID);

    public void OnClickAdd()
    {
        if (m_isSend || !m_parentScr.HasGiftsLeft)
            return;
        Mark(true);
        m_parentScr.OnAddGifts(m_friend.PlayerID);
    }

    public void OnClickYes()
    {
        if (m_isSend)
            return;
        Mark(false);
        m_parentScr.OnRemoveGifts(m_friend.PlayerID);
    }
}
