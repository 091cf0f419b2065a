using Game.Core;
using Server.Players;
using Tests.Rig;

namespace Tests.Classic.PostSpin;

/// <summary>Each new VIP level has its window, once, whatever else the spin brings.</summary>
public sealed class VipLevelTests : IDisposable
{
    readonly string m_folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(m_folder, true);

    /// <summary>The next spin brings a badge, whose points lead to the VIP level.</summary>
    MachineTable Sit(int vipLevel = 1)
    {
        var table = new MachineTable(level: 20, prepare: account => account.VipPoints = Vip.Levels[vipLevel].Points - 1, folder: m_folder);
        table.Game.OnServer!.Get<Statistics.Counts>().Badges[Boards.Level] = 0;
        return table;
    }

    /// <summary>How often the window comes.</summary>
    static int Shown(MachineTable table, Action play)
    {
        int times = 0;
        bool isThere = false;
        table.Game.Watch = () =>
        {
            bool was = isThere;
            isThere = table.Player.Sees("NEW VIP LEVEL!");
            times += isThere && !was ? 1 : 0;
        };
        play();
        table.Game.Watch = null;
        return times;
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_badge_that_leads_to_a_VIP_level_brings_its_window(bool bringsLevel)
    {
        using MachineTable table = Sit();
        if (bringsLevel)
            table.Game.Account.Experience = Levels.Reached(21) - 1;

        Assert.Equal(1, Shown(table, () => table.Play(table.Blank)));

        Assert.Equal(bringsLevel ? 21 : 20, table.Game.DB.m_LvDB.V_Level);
        Assert.Equal(0, Shown(table, () => table.Play(table.Blank)));
    }

    [Fact]
    public void Who_quits_before_the_window_has_come_sees_it_when_he_plays_again()
    {
        using (MachineTable table = Sit())
        {
            table.Press(table.Blank);
            table.PlayUntil(() => table.Game.DB.m_VipDB.m_VipInfo.VipLevel == 1);
        }

        using var next = new MachineTable(folder: m_folder);
        Assert.Contains("NEW VIP LEVEL!", next.Seen);
        Assert.Equal(0, Shown(next, () => next.Play(next.Blank)));
    }

    /// <summary>A purchase shows it, and so would the spin that has offered what was bought.</summary>
    [Fact]
    public void It_is_shown_once_when_two_ask_for_it()
    {
        using var rig = new GameRig();
        rig.DB.m_VipDB.VipInfo_CallBack("""<root><vipUp from="1" vipid="3" vpAdd="5" vp="5000" /></root>""", null);
        rig.Show(EM_AlertStyle.VipShowInfo, "1");
        rig.Root.m_AlertMgr.F_ShowAlert(EM_AlertStyle.VipShowInfo, "1");
        rig.Player.Until("PROFILE", 10);
        rig.Player.Wait(1);
        rig.Player.Back();

        rig.Player.Until(() => !rig.Root.m_AlertMgr.F_IsHasAlert(), () => "it comes again");
    }
}
