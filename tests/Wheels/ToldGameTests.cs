using System.Xml.Linq;
using Game.Core;
using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;
using Tests.Rig;

namespace Tests.Wheels;

/// <summary>Popups of the configurable framework, with results that are written here.</summary>
public class ToldGameTests
{
    static void Tell(MachineTable table, string play) => table.Game.Reply("spin", form =>
    {
        XElement reply = XElement.Parse(table.Game.Answer("spin", form));
        reply.Element("result")!.SetAttributeValue("play", play);
        return reply.ToString();
    });

    /// <summary>Plays a spin that says this, and then the popup.</summary>
    static MachineTable Play(EM_AlertStyle popup, string play)
    {
        var table = new MachineTable("CrystalCave", 40);
        Tell(table, play);
        table.Play(table.Blank);
        table.Game.Show(popup);
        table.PlayOut();
        return table;
    }

    static IEnumerable<string?> Paid(MachineTable table) =>
        table.Heard.Events.Where(heard => heard.Event == EM_GAMEEVENT.OnlyAddCoinAdmin).Select(heard => heard.Parameter).Where(coins => coins != "0");

    static string Wheel(string stop) => string.Join(',', Enumerable.Repeat("0~5", 11).Prepend(stop));

    [Fact]
    public void Money_wheels_follow_each_other_and_the_multiplier_is_reckoned()
    {
        using MachineTable table = Play(EM_AlertStyle.ZeduzEraduTurntable, $"192:0,0,0,0,0_{Wheel("3~0")}|{Wheel("0~20")}|2,3,4,5,2,3,4,5,10_0|0|1__3000000");

        Assert.Subset(table.Seen, new HashSet<string> { "BETTER WHEEL!", "MULTIPLIER WHEEL", "1,000,000", "X  3", "3,000,000" });
        Assert.Equal(["3000000"], Paid(table));
    }

    [Fact]
    public void A_money_wheel_leaves_its_jackpot_to_the_jackpots_popup()
    {
        using MachineTable table = Play(EM_AlertStyle.ZeduzEraduTurntable, $"192:0,0,0,0,0_{Wheel("2~-3")}_0_-3~70000_0");

        Assert.Contains("70,000", table.Seen);
        Assert.Equal(["70000"], Paid(table));
    }

    [Fact]
    public void Chilies_count_picks_and_free_spins_and_pay_nothing()
    {
        using MachineTable table = Play(EM_AlertStyle.DirarEzaziMiniGame, "176:2_5,-1,8_13");

        Assert.Subset(table.Seen, new HashSet<string> { "+5 FREE", "+1 PICK", "13" });
        Assert.Equal(0, NewSlotModel.Instance.spinResult!.Play<PlayType176Parse>()!.pickNum);
        Assert.Empty(Paid(table));
    }

    [Theory]
    [InlineData("PolarCatch", "147:20_0,0,0,0_1-7__1-1-500,2-2-900,0-0-0|0-0-0|0-0-0|0-0-0_0,0_2_2,3,4_100_900_1000", "PICK 0", "1000")]
    [InlineData("BearRiver", "203:20_0,0,0,0_1-7__1-1-500,2-2-900,0-0-0|0-0-0|0-0-0|0-0-0_0,0_2_2,3,4_100_900_1000", "PICK 0", "1000")]
    [InlineData("GoldenVault", "130:0,0,0,0_20000001_1,2,3,4", "FIND THREE OF A KIND", "20000001")]      // the list ends without a match
    public void The_chain_opens_a_game_and_waits_for_it(string machine, string play, string text, string coins)
    {
        using var table = new MachineTable(machine, 40);
        Tell(table, play);

        table.Play(table.Blank);

        Assert.Contains(text, table.Seen);
        Assert.Equal([coins], Paid(table));
    }
}
