using Game.Core;
using Game.Lobby.Guides;

namespace Tests.Lobby;

public sealed class GuideTests : IDisposable
{
    readonly LobbyRig m_lobby = new();

    public void Dispose() => m_lobby.Dispose();

    string Shown => m_lobby.Game.World.Settings.Text("AmazingTips");

    [Fact]
    public void A_coach_mark_shows_once_and_alone_and_holds_popups_back()
    {
        m_lobby.Send(EM_GAMEEVENT.CreateAmazingTips, "3", "1");       // the scene has no such control
        m_lobby.Send(EM_GAMEEVENT.CreateAmazingTips, "1", "3");
        m_lobby.Send(EM_GAMEEVENT.CreateAmazingTips, "0", "1");
        Assert.Equal("-1", Shown);
        Assert.False(m_lobby.Game.Root.m_PhoneHelper.canAutoLoad);

        m_lobby.Game.Player.Wait(5.1f);
        Assert.True(m_lobby.Game.Root.m_PhoneHelper.canAutoLoad);
        m_lobby.Send(EM_GAMEEVENT.CreateAmazingTips, "1", "3");
        Assert.Null(m_lobby.Game.World.Find("Tip(Clone)"));
        m_lobby.Send(EM_GAMEEVENT.CreateAmazingTips, "0", "1");
        Assert.Equal("-1-0", Shown);
        m_lobby.Send(EM_GAMEEVENT.ClickAmazingTips);
        Assert.Null(m_lobby.Game.World.Find("Tip(Clone)"));
    }

    [Fact]
    public void A_bubble_without_room_above_its_control_stands_below()
    {
        m_lobby.Send(EM_GAMEEVENT.ClickAmazingTips);       // the lobby's own
        m_lobby.Send(EM_GAMEEVENT.CreateAmazingTips, "2", "3");
        Assert.InRange(m_lobby.Game.World.Find("Tip(Clone)/Main")!.WorldPosition.Y, 200, 300);
        Assert.True(m_lobby.Game.World.Find("Tip(Clone)/Main/Up")!.Active);
    }

    [Fact]
    public void Newcomers_are_shown_a_machine_after_fifteen_quiet_seconds()
    {
        m_lobby.Get<NewHand_pre>().StartTimeGo = 0;
        m_lobby.Game.Show(EM_AlertStyle.QuitConfirm);
        m_lobby.Game.Player.Wait(20);
        Assert.DoesNotContain("-0", Shown);
        m_lobby.Game.Player.Back();
        m_lobby.Game.Player.Wait(15.5f);
        Assert.Contains("-0", Shown);
    }
}
