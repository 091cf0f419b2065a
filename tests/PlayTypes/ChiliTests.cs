using Game.Core;
using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;
using Tests.Rig;

namespace Tests.PlayTypes;

public class ChiliTests
{
    [Fact]
    public void Chilies_climb_and_leave_after_the_top_row()
    {
        using var table = new MachineTable("ChiliFiesta", 9);
        long bet = NewSlotModel.Instance.curSelMult;
        for (int cell = 4; cell < 8; cell++)
        {
            table.PressTold($"175:0,0,0,0_{bet}_11~{cell}~0~2000", table.Blank);
            table.PlayUntil(() => table.IsReady);
            Assert.Equal(1, table.Count("flyIcon_"));
        }
        table.PressTold($"175:0,0,0,0_{bet}", table.Blank);
        table.PlayUntil(() => table.Count("flyIcon_") == 0);
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(2, false)]
    public void Chilies_wait_for_the_bet_that_they_came_with(int times, bool areSeen)
    {
        using var table = new MachineTable("ChiliFiesta", 9);
        table.State.Counts[0] = times * NewSlotModel.Instance.curSelMult;
        table.State.Sheet("chilies")[5] = 2;
        table.ComeBack();
        Assert.Equal(areSeen ? 1 : 0, table.Count("flyIcon_"));
    }

    [Fact]
    public void Caught_chilies_hold_the_free_spins_which_are_paid()
    {
        using var table = new MachineTable("ChiliFiesta", 9);
        table.Press("chilies");
        table.PlayUntil(() => table.Player.Sees("CAUGHT"));
        int picks = NewSlotModel.Instance.spinResult!.Play<PlayType176Parse>()!.pickList.Count;
        for (int pick = 0; pick < picks; pick++)
        {
            table.Player.Wait(2);
            table.Player.Press("FallingChili(Clone)");
        }
        table.Player.Until("YOU HAVE WON");
        table.PlayOut();
        table.AssertPaid();
        Assert.InRange(table.Spins, 6, 16);
    }

    [Fact]
    public void A_wild_under_a_chili_wins_its_jackpot_and_turns_the_others_wild()
    {
        using var table = new MachineTable("ChiliFiesta", 9);
        table.PressTold("175:0,0,0,0_1_11~4~-1~2000,21~8~0~300_11;178:4,8", table.Icons(11, [4]));
        table.PlayUntil(() => table.Shows(EM_AlertStyle.ComJackPotBonus));
        table.PlayUntil(() => table.IsReady);
        Assert.Equal(11, table.SymbolAt(8));
    }
}
