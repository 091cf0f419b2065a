using Game.Lobby.Tiles;

namespace Tests.Lobby;

public sealed class PictureDownloadTests
{
    [Fact]
    public void A_machine_that_is_newer_than_the_game_gets_its_picture_from_the_server()
    {
        using var lobby = new LobbyRig();
        MissionBox_pre tile = lobby.Game.World.Find("MissionBox_3")!.Get<MissionBox_pre>()!;
        Img_MissionIcon_pre picture = tile.Node.GetInChildren<Img_MissionIcon_pre>()!;
        tile.m_missionInfo.name = "Newcomer";

        picture.SetPicPrefab("Newcomer_1", tile.m_missionInfo, false);
        lobby.Game.Player.Until(() => picture.m_MissionTexture != null, () => "no picture comes");
        Assert.Equal("icon/Newcomer_1.png", picture.m_MissionIconPath);
    }
}
