namespace Game.Social.Gifts;

/// <summary>One friend by himself, with his level and his VIP sign.</summary>
public class FriendListBox_pre : ViewBase
{
    public Head HeadImg = null!;
    public Sprite VipImg = null!;
    public Label LevelStr = null!, NameStr = null!;

    int m_Index;

    /// <param name="index">Place in the sorted list of friends.</param>
    public void F_CreatFriendBox(int index) => m_Index = index;

    protected override void OnStart()
    {
        if (Player.F_GetFriendSortByIndex(m_Index) is not { } m_info)
            return;
        (LevelStr.Text, NameStr.Text, VipImg.Enabled) = (Text(10022, $"[f4f627]{m_info.LV}[-]"), m_info.nick, m_info.vipLv > 0);
        HeadImg.Show(m_info.FBID);
    }
}
