using Game.Lobby.Profile;

namespace Game.Lobby;

/// <summary>The player's picture in the corner.</summary>
public partial class ScenceView
{
    public Sprite? HeadIcon;

    /// <summary>The frame around the picture of a player who hasn't chosen one.</summary>
    [Unused("the bars and the menu do it")]
    public Node? FBkuang;

    PlayerPicture? m_picture;

    PlayerPicture Picture => m_picture ??= new(this, () => HeadIcon, CoinsIconOpen);

    bool AvatarIsNews =>
        !World.Settings.Has(PlayerPicture.Shown) || World.Settings.Text(PlayerPicture.Shown) != Player.InfoAvatar || Player.InformationFBID != "0";

    public void SetIcon()
    {
        if (Player.InfoAvatar == "0")
            SetInfo();
        else
            ChangeIcon(Player.InfoAvatar);
    }

    public void SetInfo() => Picture.SetInfo();

    public void ChangeIcon(string name) => Picture.Change(name);

    public void ChangeFBIcon() => Picture.ChangeToFacebook();

    public void CoinsIconOpen(bool open) => FBkuang?.SetActive(open);
}
