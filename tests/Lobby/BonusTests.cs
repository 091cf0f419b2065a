using Engine.Scripting;
using Game.Core;
using Game.Data.Players;
using Game.Lobby.Bonuses;
using Server.Players;

namespace Tests.Lobby;

public sealed class BonusTests : IDisposable
{
    readonly LobbyRig m_lobby = new();

    public void Dispose() => m_lobby.Dispose();

    LevelDB Player => m_lobby.Game.DB.m_LvDB;

    [Fact]
    public void The_hub_counts_what_is_ready()
    {
        TimeTurntable2_pre hub = m_lobby.Get<TimeTurntable2_pre>();
        (Player.signDaysLeftTime, Player.instantLeftTime, Player.AmazingSlotStatus) = (90_061, 0, 1);
        hub.TimeTurntable1!.m_CoolStr = "00:10:00";
        hub.Init();
        m_lobby.Game.Player.Wait(0.1f);
        Assert.Equal("DAILY 25:01:01", hub.TimeTitle1.Text);
        Assert.Equal((true, false), (hub.CanClick1, hub.CanClick2));
        hub.CheckTips();
        Assert.Equal(hub.CanClick3 ? "2" : "3", hub.Tips.Text);
    }

    [Theory]
    [InlineData(1, 2, "READY IN", "2 Days", 1)]
    [InlineData(2, 2, "READY IN", "1 Day", 2)]
    [InlineData(3, 1, "", "", 3)]
    public void The_window_tells_when_the_slot_is_ready(int day, int status, string caption, string left, int marks)
    {
        (Player.AmazingSlotDay, Player.AmazingSlotStatus) = (day, status);
        m_lobby.Game.Show(EM_AlertStyle.TimeTurntableAlert);
        TimeTurntableAlert_pre window = m_lobby.Get<TimeTurntableAlert_pre>();
        Assert.Equal((caption, left), (window.TimeTitle4.Text, window.TimeTitle44.Text));
        Assert.Equal(marks, window.AmazingSlotJindu.Count(mark => mark.ActiveSelf));
        Assert.Equal(status == 1, window.Collect4.ActiveSelf);
    }

    [Fact]
    public void After_three_days_the_slot_is_pulled_from_the_window_and_pays()
    {
        (LevelDB player, Pilot press) = (Player, m_lobby.Game.Player);
        m_lobby.Game.Server.Players.Single().Get<DailyWheel.Days>().TowardsTheSlot = 3;
        (player.AmazingSlotDay, player.AmazingSlotStatus) = (3, 1);
        long before = player.V_GetNowPoint;
        m_lobby.Game.Show(EM_AlertStyle.TimeTurntableAlert);
        press.Press("Slot/Collect");
        press.Press("PULL");
        press.Wait(20);
        Assert.True(player.V_GetNowPoint > before);
        Assert.Equal((m_lobby.Game.Account.Coins, 2), (player.V_GetNowPoint, player.AmazingSlotStatus));
    }

    [Theory]
    [InlineData("Daily/Collect", EM_AlertStyle.DailyTurntable)]
    [InlineData("Instant/Collect", EM_AlertStyle.InstantReward)]
    public void What_is_ready_is_collected_from_the_window(string button, EM_AlertStyle popup)
    {
        (Player.signDaysLeftTime, Player.instantLeftTime) = (0, 0);
        m_lobby.Game.Show(EM_AlertStyle.TimeTurntableAlert);
        m_lobby.Game.Player.Wait(1);
        m_lobby.Game.Player.Press(button);
        m_lobby.Game.Player.Until(() => m_lobby.Game.World.Find($"{popup}(Clone)") != null, () => $"{popup} doesn't open", 10);
    }

    [Fact]
    public void The_shell_pays_what_the_server_pays()
    {
        m_lobby.Get<CollectBox_pre>().OnClick();
        m_lobby.Game.Player.Wait(25);
        Assert.Equal(m_lobby.Game.Account.Coins, Player.V_GetNowPoint);
        Assert.True(Player.V_GetNowPoint > 1_000_000);
    }

    [Fact]
    public void The_shell_says_that_the_server_cannot_be_reached_and_pays_at_the_next_tap()
    {
        m_lobby.Game.Reply("getSlotClaim", "<root></root>");
        m_lobby.Get<CollectBox_pre>().OnClick();
        m_lobby.Game.Player.Until("CONNECTION LOST", 2);
        m_lobby.Game.Player.Press("OK");
        m_lobby.Game.Restore("getSlotClaim");
        The_shell_pays_what_the_server_pays();
    }

    [Fact]
    public void The_piggy_bank_is_broken_and_its_coins_counted_in()
    {
        long before = Player.V_GetNowPoint;
        m_lobby.Game.Show(EM_AlertStyle.PigCoins, "1");
        m_lobby.Game.Player.Until("TEST STORE", 10);
        m_lobby.Game.Player.Press("BUY");
        m_lobby.Game.Player.Wait(25);
        Assert.Equal(m_lobby.Game.Account.Coins, Player.V_GetNowPoint);
        Assert.True(Player.V_GetNowPoint > before);
    }
}
