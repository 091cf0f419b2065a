using Game.Core;
using Game.Framework.Engine;
using Tests.Rig;

namespace Tests.PlayTypes;

/// <summary>Prizes stay on a board while the other cells spin again.</summary>
public class HoldAndSpinTests
{
    public static TheoryData<string, string> Machines => new()
    {
        { "DiamondVault", "twin-respins" }, { "StormTemple", "lightning-respins" }, { "RoyalRoses", "royal-respins" }, { "MoonTower", "tower-respins" },
    };

    [Theory, MemberData(nameof(Machines))]
    public void A_round_costs_one_stake_pays_once_and_leaves_the_reels_as_they_were(string machine, string feature)
    {
        using var table = new MachineTable(machine, 9);
        for (int round = 0; round < 2; round++)
        {
            (int spins, long coins) = (table.Spins, table.Game.Account.Coins);
            table.Press(feature);
            table.PlayOut();
            table.AssertPaid();
            Assert.True(table.Spins >= spins + 4);
            Assert.True(table.Game.Account.Coins >= coins + 5 * table.Slots.V_PlayCost);
            Assert.True(NewSlotCtrl.Instance!.newSlotView.isMainSlot);
            Assert.Equal((0, 0), (table.Count("lockIcon_"), NewSlotModel.Instance.UnRollColsCount));
        }
    }

    [Theory, MemberData(nameof(Machines))]
    public void A_round_that_was_left_goes_on_with_the_same_prizes(string machine, string feature)
    {
        using var table = new MachineTable(machine, 9);
        table.Press(feature);
        table.PlayUntil(() => table.Spins == 2);
        table.PlayUntil(() => table.Heard.Count(EM_GAMEEVENT.SpinEnd) == 2);
        table.Player.Wait(0.5f);
        int locked = table.Count("lockIcon_");
        Assert.True(locked >= 6);

        table.Game.Reply("spin", "<root></root>");      // another one on the way out could bring more
        table.Game.Enter(machine);
        table.Game.Restore("spin");
        table.Player.Wait(1);
        Assert.Equal(locked, table.Count("lockIcon_"));
        table.PlayOut();
        table.AssertPaid();
    }
}
