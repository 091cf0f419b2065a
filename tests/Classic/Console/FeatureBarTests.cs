using Engine;
using Game.Classic.Console;
using Game.Core;
using Tests.Rig;

namespace Tests.Classic.Console;

public sealed class FeatureBarTests : IDisposable
{
    readonly MachineTable m_table = new("CherrySpring");

    public void Dispose() => m_table.Dispose();

    Node Reels => m_table.World.FindTag("SlotsAndReward")!;
    SlotsAndRewardMgr Assembler => m_table.World.Find<SlotsAndRewardMgr>("SlotsAndReward")!;
    bool ShowsTitle => m_table.World.Find("BgTitleObj") is { Active: true };

    [Fact]
    public void The_title_has_its_room_above_the_reels_and_gives_it_to_them_in_free_spins()
    {
        Assert.True(ShowsTitle);
        Assert.Equal((-36, 0.9f), (Reels.Y, Reels.Scale.X));

        m_table.Slots.V_NowMission.FreeTime = 3;
        m_table.Game.Root.m_EventMgr.SendEvent(EM_GAMEEVENT.EndFreeSpin, "0");
        Assert.False(ShowsTitle);
        Assert.Equal((0, 1f), (Reels.Y, Reels.Scale.X));

        m_table.Slots.V_NowMission.FreeTime = 0;
        m_table.Game.Root.m_EventMgr.SendEvent(EM_GAMEEVENT.EndFreeSpin, "1");
        Assert.True(ShowsTitle);
        Assert.Equal((-36, 0.9f), (Reels.Y, Reels.Scale.X));
    }

    [Theory]
    [InlineData("max", 29, -1.7f, 1, 1)]       // the scale has arrived first
    [InlineData("minmin", 29, -50, 0.8f, 1)]
    [InlineData("minzhong", 1, -36, 0.9f, 0.9f)]
    public void The_reels_move_step_by_step_to_the_size_that_a_bar_asks_for(string size, int steps, float y, float width, float depth)
    {
        Assembler.minify = size;
        int taken = 0;
        for (; Assembler.minify != ""; taken++)
            m_table.World.Step();
        Assert.Equal(steps, taken);
        Assert.Equal(y, Reels.Y, 0.05f);
        Assert.Equal((width, depth), (Reels.Scale.X, Reels.Scale.Z));
    }
}
