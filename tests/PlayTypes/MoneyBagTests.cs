using Game.Core;
using Tests.Rig;

namespace Tests.PlayTypes;

public class MoneyBagTests
{
    static readonly int[] s_wilds = [4, 7];

    [Fact]
    public void Coins_turn_cells_wild_and_one_brings_a_jackpot()
    {
        using var table = new MachineTable("MiserGold", 9);
        table.PressTold("198:0,0,0,0_4,7_0_0,2~13_13_-2_5000", table.Icons(11, s_wilds));
        table.PlayUntil(() => table.Shows(EM_AlertStyle.ComJackPotBonus));
        Assert.All([0, 2, 13], cell => Assert.Equal(11, table.SymbolAt(cell)));
        Assert.Equal(1, table.Count("FlyJackpot_"));
    }

    [Fact]
    public void Opened_by_a_tap_it_fills_whole_reels()
    {
        using var table = new MachineTable("MiserGold", 9);
        table.PressTold("198:0,0,0,0_4,7_1_0,2,4", table.Icons(11, s_wilds));
        table.PlayUntil(() => table.IsReady);
        int[] full = [.. Enumerable.Range(0, 6), .. Enumerable.Range(13, 7), .. Enumerable.Range(27, 6)];
        Assert.Equal(full.Union(s_wilds).Order(), Enumerable.Range(0, 33).Where(cell => table.SymbolAt(cell) == 11));
    }

    [Fact]
    public void What_it_brings_is_paid()
    {
        using var table = new MachineTable("MiserGold", 9);
        table.Press("money-bag");
        table.PlayOut();
        table.AssertPaid();
    }
}
