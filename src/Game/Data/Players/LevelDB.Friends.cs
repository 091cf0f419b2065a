using System.Xml;

namespace Game.Data.Players;

public partial class LevelDB
{
    /// <summary>A friend; friends sort by level.</summary>
    public class FBFriendSort : IComparable
    {
        public int Index, vipLv;
        public string FBID = "";
        public int LV;
        public string exp = "", nick = "";

        public int CompareTo(object? other) =>
            other is FBFriendSort friend ? LV.CompareTo(friend.LV) : throw new ArgumentException("not a friend", nameof(other));
    }

    public List<FBFriendSort> m_FriendSort = [];

    /// <summary>Nicknames of the same friends by Facebook id.</summary>
    public Dictionary<string, string> m_FBFriend = [];

    /// <summary>Facebook friends who can be invited: name and picture by id.</summary>
    public Dictionary<string, List<string>>? m_friend;

    public bool m_IsGetFriendSort, m_NotGetFriendSort;

    public int V_FBFriendSortNum => m_FriendSort.Count;
    public Dictionary<string, string> V_FBFriend => m_FBFriend;
    public Dictionary<string, List<string>>? V_Friend { get => m_friend; set => m_friend = value; }
    public bool V_IsGetFriendSort { get => m_IsGetFriendSort; set => m_IsGetFriendSort = value; }
    public bool V_NotGetFriendSort { get => m_NotGetFriendSort; set => m_NotGetFriendSort = value; }

    public void F_GetFBFriendSort() => Post("getFriendsList", FBFriend_CallBack);

    public void FBFriend_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
        {
            Send(EM_GAMEEVENT.FriendListSortNotOk);
            return;
        }
        m_FriendSort.Clear();
        m_FBFriend.Clear();
        foreach (Reply player in root.All("player"))
        {
            var friend = new FBFriendSort
            {
                Index = player.Int("sort"),
                vipLv = player.Int("vipid"),
                FBID = player.Text("aid"),
                LV = player.Int("lvl"),
                exp = player.Text("exp"),
                nick = player.Text("acc"),
            };
            if (m_FBFriend.TryAdd(friend.FBID, friend.nick))
                m_FriendSort.Add(friend);
        }
        m_FriendSort.Sort();
        Send(EM_GAMEEVENT.FriendListSortOk);
    }

    public FBFriendSort? F_GetFriendSortByIndex(int index)
    {
        if ((uint)index < m_FriendSort.Count)
            return m_FriendSort[index];
        Log.Error("没有在好友排名中找到序号：" + index);
        return null;
    }
}
