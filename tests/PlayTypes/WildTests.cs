using Game.Core;
using Game.Data;
using Game.Framework.Engine;
using Game.Framework.Reels.Results;
using Game.PlayTypes.Diamonds;
using Tests.Rig;

namespace Tests.PlayTypes;

/// <summary>Wilds that spread, fall and walk.</summary>
public class WildTests
{
    static int Diamonds => NewSlotCtrl.Instance!.GetPlayType<PlayType_rizozozevovo_iconcollect_pre>()!.diamons.Count(place => place.Node.Active);

    [Theory]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(3, 5)]
    [InlineData(3, 4, 5)]
    public void A_spreading_symbol_turns_its_reel_wild(params int[] cells)
    {
        using var table = new MachineTable("CrystalCave", 9);
        table.PressTold("", table.Icons(14, cells), $"isExpWild='{string.Join(',', cells)}'");
        table.PlayUntil(() => table.IsReady);
        Assert.Equal([3, 4, 5], Enumerable.Range(0, 15).Where(cell => table.SymbolAt(cell) == 11));
    }

    [Fact]
    public void The_diamonds_of_the_free_spins_outlast_a_visit_to_the_lobby_and_fall_on_the_last_one()
    {
        using var table = new MachineTable("CrystalCave", 9);
        table.Press(table.Scatters);
        table.PlayUntil(() => Diamonds > 0);
        int spins = table.Spins;
        table.PlayUntil(() => table.Spins > spins);     // its reels roll while he leaves
        table.Game.Enter("CrystalCave");

        table.PlayUntil(() => table.Count("DiamondRain") > 0);
        List<int> hit = new Fields(NewSlotModel.Instance.spinResult!.GetPlayByType(PlayType.Type_143_CollectFallDown)!.content, '_', "").Split(1).Ints();
        Assert.Equal(Diamonds, hit.Count);
        table.PlayUntil(() => table.Shows(EM_AlertStyle.FreeSpinEnd));
        Assert.All(hit, cell => Assert.Equal(11, table.SymbolAt(cell)));
        table.PlayOut();
        table.AssertPaid();
        Assert.Equal(0, Diamonds);
    }

    [Fact]
    public void The_walking_reel_stands_where_the_server_has_its_wilds()
    {
        using var table = new MachineTable("TigerClaw", 9);
        table.Press(table.Scatters);
        for (int spin = 0; spin < 7; spin++)
        {
            table.PlayUntil(() => table.Heard.Count(EM_GAMEEVENT.SpinEnd) == spin + 2);
            int reel = 4 - spin % 5;
            Assert.Equal(11, table.SymbolAt(3 * reel));
            Assert.Equal(NewSlotCtrl.Instance!.newSlotView.slotColumns[reel].Node.WorldPosition.X, table.World.Find("clone_col_4")!.WorldPosition.X, 1f);
        }
        table.PlayOut();
        table.AssertPaid();
    }
}
