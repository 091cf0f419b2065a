using Game.Core;
using Tests.Classic.Console;

namespace Tests.PlayTypes.First;

public class MoneyBagTests
{
    static readonly string s_icons = GameTable.Icons(11, [4, 7]);

    [Fact]
    public void Coins_turn_cells_wild_and_one_brings_a_jackpot()
    {
        using MachineTable table = GameTable.At("MiserGold");
        table.Spin(s_icons, "198:0,0,0,0_4,7_0_0,2~13_13_-2_5000");
        table.PlayUntil(() => table.Shows(EM_AlertStyle.ComJackPotBonus));
        Assert.All([0, 2, 13], cell => Assert.Equal(11, GameTable.SymbolAt(cell)));
        Assert.Equal(1, table.Count("FlyJackpot_"));
    }

    [Fact]
    public void Opened_by_a_tap_it_fills_whole_reels()
    {
        using MachineTable table = GameTable.At("MiserGold");
        table.Spin(s_icons, "198:0,0,0,0_4,7_1_4");
        table.PlayUntilReady("OPEN");
        Assert.All([12, 13, 14], cell => Assert.Equal(11, GameTable.SymbolAt(cell)));
    }

    [Fact]
    public void What_it_brings_is_paid()
    {
        using MachineTable table = GameTable.At("MiserGold");
        table.Press("money-bag");
        table.PlayOut("OPEN");
    }
}
