using Engine.Scripting;
using Game.Wheels;
using Tests.Lobby;

namespace Tests.Wheels;

public sealed class LobbyWheelTests : IDisposable
{
    readonly LobbyRig m_lobby = new();

    Pilot Player => m_lobby.Game.Player;

    public void Dispose() => m_lobby.Dispose();

    void OpenDailyWheel()
    {
        Assert.False(m_lobby.View.CheckDailyTurntable, "a newcomer gets to the reels first");
        m_lobby.View.SyncMissionAndPay(autoRefresh: true);
        Player.Until("Wheel/Spin");
    }

    [Fact]
    public void The_daily_wheel_stops_on_the_servers_amount_and_its_board_adds_up()
    {
        OpenDailyWheel();
        long before = m_lobby.Game.Account.Coins;

        Player.Back();
        Player.Press("Wheel/Spin");
        Player.Until("YOUR DAILY REWARD");

        FortuneWheel wheel = m_lobby.Get<FortuneWheel>();
        Assert.Equal($"{m_lobby.Game.DB.m_LvDB.V_DailyTurntableBonus:n0}", wheel[wheel.Pointed].Value.Text);
        Assert.Equal($"{m_lobby.Game.Account.Coins - before:n0}", m_lobby.Get<DailyTurntable_pre>().TotalWin.Text);
        Player.Wait(1);
        Player.Press("COLLECT");
        Player.Wait(8);
        Assert.False(m_lobby.View.CheckDailyTurntable);
        Assert.Contains($"{m_lobby.Game.Account.Coins:n0}", Player.Texts);
    }

    [Fact]
    public void The_daily_wheel_closes_when_its_spin_fails()
    {
        OpenDailyWheel();
        m_lobby.Game.Reply("dailyMegaSpin", "<root></root>");

        Player.Press("Wheel/Spin");

        Player.Until(() => !m_lobby.View.CheckDailyTurntable, () => "the player is stuck");
    }
}
