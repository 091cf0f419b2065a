namespace Game.Social.Gifts;

/// <summary>A friend who plays the game.</summary>
public class GameFriendInfo_pre : ViewBase, IPictured
{
    public Head GiftsIcon = null!;
    public Label GiftsName = null!, GiftsLv = null!;

    string m_FBID = "";

    public void F_initGiftsInfo(int level, string facebookId, string name) => (GiftsLv.Text, m_FBID, GiftsName.Text) = ($"{level}", facebookId, name);

    public void F_StartGetIcon() => GiftsIcon.Show(m_FBID);
}
