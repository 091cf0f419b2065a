using Game.Core;
using Tests.Content;
using Tests.Rig;

namespace Tests.Resources;

/// <summary>Boards in a scene of their own, and the ways back.</summary>
public sealed class BigAlertTests : IDisposable
{
    const string Board = """<object><LoadingResBag_pre /><label text="a board" /></object>""";

    readonly GameRig m_game = new(with: PackageOf.Texts(
        ("template/AllAlert/Scratch.xml", Board), ("template/AllAlert/AmazingCards_Main.xml", Board)));

    public void Dispose()
    {
        m_game.Errors.RemoveAll(error => error.Contains("Scence"));
        m_game.Dispose();
    }

    void Open(string board, string from)
    {
        m_game.DB.m_slotsDB.LeaveFor(board, from);
        m_game.GoTo("BigAlert");
    }

    void Reach(string scene) => m_game.Player.Until(() => m_game.World.SceneName == scene, () => $"{scene} doesn't come");

    [Fact]
    public void A_board_leads_back_into_the_machine()
    {
        m_game.Enter("PearlPalace");
        Open("Scratch&fromSpinTrigger", "game");
        m_game.Player.Until("a board");
        Assert.True(m_game.DB.globalDB.IsInOpenActivityScence);

        m_game.Root.m_AlertMgr.F_SetAlertRetVal(EM_AlertRetVal.OK);
        Reach("Game");

        Assert.True(m_game.DB.globalDB.BackGameFromAlertActivity);
        Assert.NotNull(m_game.Root.m_ResHelper.F_GetTextureInResPack("PearlPalace", "slots"));
    }

    [Theory]
    [InlineData("NoSuchBoard")]
    [InlineData("AmazingCard")]
    public void A_board_that_does_not_come_leads_back_to_the_lobby(string board)
    {
        Open(board, "scence");
        Reach("Scence");
        m_game.Forgive("can't be opened");      // the album's package isn't there
    }

    [Fact]
    public void The_album_opens_once_with_its_package()
    {
        string file = $"amazingcards/{Game.Net.PhoneHelper.CalculateMD5Hash("")}.ab";
        m_game.Root.m_ResHelper.F_SaveAB(file, PackageOf.Bytes(("text/a.txt", [65])));
        Open("AmazingCard", "scence");
        m_game.Player.Until("a board");

        m_game.Root.m_EventMgr.SendEvent(EM_GAMEEVENT.AmazingCardRefresh);
        m_game.Root.m_AlertMgr.F_SetAlertRetVal(EM_AlertRetVal.OK);
        Reach("Scence");
    }
}
