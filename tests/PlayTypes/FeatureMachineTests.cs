using Game.Classic.Console;
using Game.Framework.Engine;
using Tests.Rig;

namespace Tests.PlayTypes;

/// <summary>Every feature against the real server: it comes to its end, and the coins that it shows are those that were won.</summary>
public class FeatureMachineTests
{
    [Theory]
    [InlineData("ThunderDrums", "wilds drums free")]
    [InlineData("TotemSpirits", "sweep free")]
    [InlineData("EnchantedGlade", "frames jackpot spins")]
    [InlineData("RoseCastle", "apart jackpot free")]
    [InlineData("BumbleBingo", "ball bingo middle")]
    [InlineData("SmugglersCove", "boxes wheel jackpot")]
    [InlineData("TidalWilds", "waves free")]
    [InlineData("SkyLanterns", "grand reel jackpot free")]
    [InlineData("MidnightOwl", "owls wheel moons")]
    [InlineData("VuvaZizid", "mega-wheel")]
    [InlineData("GoldenScarab", "wilds jackpot money-wheel")]
    [InlineData("VolcanoSevens", "reward-reel jackpot")]
    [InlineData("PiggyTower", "pigs top jackpot wilds")]
    [InlineData("TridentStorm", "sea-god together free")]
    public void What_is_shown_is_what_the_server_paid(string machine, string features)
    {
        using var table = new MachineTable(machine, 40);
        foreach (string feature in features.Split(' '))
        {
            table.Play(feature);
            table.AssertPaid();
        }
    }

    [Theory]
    [InlineData(2)]
    [InlineData(10)]
    public void Free_spins_go_on_from_a_jackpot_and_the_win_that_brought_them(int stakes)
    {
        using var table = new MachineTable("TridentStorm", 40);
        long win = stakes * table.Slots.V_PlayCost;
        table.Game.Reply("spin", _ => table.Spins > 1
            ? $"""<root><result icons="{table.Blank}" free="2" freerst="3,{win + 6_000_000}" win="0" /></root>"""
            : $"""
                <root><result icons="{table.Scatters}" special="0,13,0_4_8" newfree="3" free="2" win="{win}"
                play="174:0,0,0,0_1~2~-2_2-6000000" /></root>
                """);
        table.Press();
        table.PlayUntil(() => table.Spins == 2);
        Assert.Equal($"{win + 6_000_000:n0}", table.World.Find<ShowFreeSpin_pre>("FreeSpinNum")!.FreeBonusAllLab.Text);
    }

    [Theory]
    [InlineData("ThunderDrums", "grand")]
    [InlineData("BumbleBingo", "bingo")]
    [InlineData("SkyLanterns", "jackpot")]
    [InlineData("SkyLanterns", "reel")]
    [InlineData("MidnightOwl", "wheel")]
    [InlineData("PiggyTower", "jackpot")]
    public void What_free_spins_win_beside_their_lines_is_paid_with_their_total(string machine, string feature)
    {
        using var table = new MachineTable(machine, 40);
        table.Press("free");
        table.PlayUntil(() => table.Spins == 2);
        table.Game.Root.m_PhoneHelper.AdminTestValue = feature;
        table.PlayOut();
        Assert.Equal(table.Game.Account.Coins, table.Coins);
    }

    [Theory]
    [InlineData("ThunderDrums", "drums", 1)]
    [InlineData("RoseCastle", "roses", 2)]
    [InlineData("PiggyTower", "top", 2)]
    [InlineData("EnchantedGlade", "free", 4)]
    [InlineData("SmugglersCove", "wheel", 3)]
    [InlineData("MidnightOwl", "moons", 3)]
    public void A_feature_that_was_left_goes_on_for_nothing(string machine, string feature, int spins)
    {
        using var table = new MachineTable(machine, 40);
        table.Press(feature);
        table.PlayUntil(() => table.Spins == spins && NewSlotModel.Instance.HaveResult);
        long coins = table.Game.Account.Coins;
        table.ComeBack();
        table.PlayOut();

        Assert.True(table.Spins > spins, "it didn't go on by itself");
        Assert.False(table.State.IsNextFree);
        Assert.InRange(table.Game.Account.Coins, coins, long.MaxValue);
        Assert.Equal(table.Game.Account.Coins, table.Coins);
    }
}
