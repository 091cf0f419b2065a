namespace Game.Lobby.Tiles;

/// <summary>Shows a stored picture of any kind.</summary>
[Unused("for another layout of the lobby")]
public class Img_BackGround_pre : ViewBase
{
    public Sprite ddd = null!;

    public void destroysprite(string m_BackImg) => Atlases.F_ChangeImageAtlasFromResPack(
        ddd, m_BackImg, Files.F_LoadImgFromResFile(m_BackImg), Atlas.WholePicture, "active");

    public void DEs() => Node.Destroy();
}
