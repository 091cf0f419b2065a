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

    [Theory]
    [InlineData("PearlPalace")]
    [InlineData("CandyTower")]
    public void TheHostWalksThroughTheKeysAndLeavesWithTheCocktail(string machine)
    {
        m_game.LogIn();
        m_game.Account.Level = 20;
        m_game.DB.m_LvDB.JWJ_CallBack("""<root><cocktail left="0" bonus="3000" m="1" /></root>""", null);
        m_game.Enter(machine);
        foreach (string words in (string[])["Here you read what pays.", "Plus raises your bet.", "Minus lowers it.", "Feeling lucky?", "And now: SPIN!"])
        {
            m_game.Player.Until(words);
            m_game.Player.Wait(4);
            m_game.Player.Press("Taps");
        }
        m_game.Player.Until("Your cocktail is ready.");
        m_game.Player.Wait(4);
        m_game.Player.Press("JWJ");

        m_game.Player.UntilGone("Taps", 1);
        Assert.True(m_game.DB.m_MirethVersionDB!.IsGameGuideOver);
    }
}
