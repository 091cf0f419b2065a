using Engine;
using Game.Core;
using Game.Lobby;
using Tests.Rig;

namespace Tests.Lobby;

public sealed class NewMachineTests : IDisposable
{
    readonly GameRig m_game = new(edition: "900");

    public void Dispose() => m_game.Dispose();

    /// <summary>Edition 900 presents what a new level has opened, once, and the player can go there from the stage.</summary>
    [Fact]
    public void ANewMachineIsPresentedAndEntered()
    {
        m_game.LogIn();
        m_game.Account.Level = 2;
        m_game.DB.m_SettingDB.V_NoviceTips = 1;
        m_game.GoTo("Scence");
        m_game.Player.Until("PLAY NOW", 60);
        Assert.Null(m_game.DB.m_MissionDB.unLockMission_Daily);

        m_game.Player.Press("PLAY NOW");
        m_game.Player.Until(() => m_game.World.SceneName == "Loading", () => "the machine isn't entered");
        Assert.Equal(2, m_game.DB.m_slotsDB.V_NowMission!.askValue);
        m_game.GoTo("Popups");
    }
}
