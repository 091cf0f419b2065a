using Engine;
using Engine.Widgets;
using Game.Features;
using Game.Framework.Engine;
using Game.PlayTypes.SeaGod;
using Game.PlayTypes.Totems;
using Tests.Rig;

namespace Tests.PlayTypes;

/// <summary>Wilds that fall, sweep, walk and grow: they stand where the server has counted them.</summary>
public class WildFeatureTests
{
    const string Plain20 = "1,2,3,4,5,6,7,8,9,10,1,2,3,4,5,6,7,8,9,10";

    [Fact]
    public void A_paid_spin_sweeps_from_the_right()
    {
        using var table = new MachineTable("TotemSpirits", 40);
        table.PressTold("", Plain20, "isWildCh=\"1,17\"");
        table.PlayUntil(() => table.Shown("wildAnim_").Count > 0);
        Assert.Equal((2, 11), (table.SymbolAt(1), table.SymbolAt(17)));
        Assert.Equal(0.4, table.PlayUntil(() => table.SymbolAt(1) == 11), 0.05);
    }

    [Fact]
    public void The_last_free_spin_turns_each_frame_into_the_wild_of_its_kind()
    {
        using var table = new MachineTable("EnchantedGlade", 40);
        table.PressTold("200:0-1,5-2,18-3_0-1,5-2,18-3_true", Plain20);
        table.PlayOut();
        Assert.Equal([11, 21, 22, 2], ((int[])[0, 5, 18, 1]).Select(table.SymbolAt));
        Assert.Empty(table.Shown("wildAnim_"));
    }

    [Fact]
    public void Only_the_highest_top_of_a_long_symbol_gets_its_pieces()
    {
        using var table = new MachineTable("TotemSpirits", 40);
        table.PressTold("", "3,25,4,25,28,5,6,7,1,2,3,4,5,6,7,8,9,10,1,2");
        table.PlayOut();
        Assert.Equal([3, 27, 26, 25, 28, 5], Enumerable.Range(0, 6).Select(table.SymbolAt));
    }

    [Fact]
    public void A_winning_free_spin_shows_its_multiplier()
    {
        using var table = new MachineTable("TotemSpirits", 40);
        var display = table.One<PlayType_zadiziriroror_mult_pre>();
        table.Press("free");
        table.PlayUntil(() => display.MultEff.Exists(effect => effect.Active));
        string told = NewSlotModel.Instance.spinResult!.GetPlayByType(Game.Framework.Reels.Results.PlayType.Type_110_MultBet)!.content;
        Assert.Equal("Big" + told, display.MultEff.Single(effect => effect.Active).Name);
        Assert.Equal("x" + told, display.MultAnimator.State);
    }

    [Theory]
    [InlineData("RoseCastle", "clone_col_", "4|3|2|1|0")]
    [InlineData("TidalWilds", "long_cover_", "4|3 4|2 3|1 2|0 1|0")]
    public void Wild_reels_of_free_spins_cover_those_that_the_server_made_wild(string machine, string cover, string reels)
    {
        using var table = new MachineTable(machine, 40);
        table.Press("free");
        foreach ((int spin, string expected) in reels.Split('|').Index())
        {
            table.PlayUntil(() => table.Spins == spin + 2 && NewSlotModel.Instance.HaveResult && !table.Reels.slotColumns.Exists(column => column.IsRolling));
            int[] covered = [.. table.Shown(cover)
                .Select(node => table.Reels.slotColumns.FindIndex(column => Math.Abs(column.Node.WorldPosition.X - node.WorldPosition.X) < 5)).Order()];
            Assert.Equal(expected, string.Join(' ', covered));
            Assert.All(covered.SelectMany(reel => Enumerable.Range(reel * 3, 3)), slot => Assert.Contains(table.SymbolAt(slot), (int[])[11, 13]));
        }
        table.PlayOut();
        table.Play("1,2,3,4,5,6,7,8,9,10,1,2,3,4,5");
        Assert.Empty(table.Shown(cover));
    }

    [Fact]
    public void A_tall_wild_breaks_and_splashes_its_neighbours()
    {
        using var table = new MachineTable("TidalWilds", 40);
        table.PressTold("138:4,5_2,7", "1,2,3,4,11,11,7,8,9,10,1,2,3,4,5");
        table.PlayUntil(() => table.Shown("long_cover").Count == 1);
        table.PlayOut();
        Assert.Empty(table.Shown("long_cover"));
        Assert.Equal([11, 11, 2], ((int[])[2, 7, 1]).Select(table.SymbolAt));
    }

    [Fact]
    public void The_red_drum_opens_the_reels_for_one_respin()
    {
        using var table = new MachineTable("ThunderDrums", 40);
        ClipPanel window = table.Reels.slotColumns[0].Node.Get<ClipPanel>()!;
        table.Press("drums");
        table.PlayUntil(() => table.Spins == 2);
        Assert.Equal(table.State.Counts[1] * 184, window.ClipSize.Y, 1.0);
        Assert.Equal(table.State.Sheet("locks").Count, table.Shown("lockIcon_").Count);
        Assert.Equal(2.3f, table.Reels.defaultColStopInternal);

        table.PlayOut();
        table.Play("wilds");
        Assert.Equal(3 * 184, window.ClipSize.Y, 1.0);
        Assert.Empty(table.Shown("lockIcon_"));
        Assert.False(RespinManager.Instance.IsInRespin);
    }

    [Theory]
    [InlineData("0,5_3_0_1-1,2-3,9-2", 9.7)]
    [InlineData("0_3_1_1-1,2-3,9-2", 11.9)]
    public void The_sea_god_holds_the_spin_until_all_wilds_lie(string told, double seconds)
    {
        using var table = new MachineTable("TridentStorm", 40);
        table.PressTold("173:" + told, Plain20);
        table.PlayUntil(() => table.Reels.slotColumns[4].IsRolling);
        table.PlayUntil(() => !table.Reels.slotColumns[4].IsRolling);
        Assert.Equal(seconds, table.PlayUntil(() => table.IsReady), 0.3);
        Assert.All((int[])[1, 2, 9], slot => Assert.Equal(11, table.SymbolAt(slot)));
        Assert.True(table.Reels.GetIconByIndex(2)!.Node.GetInChildren<VurivavoVedorid_JIABEI_pre>()!.x3.Active);
    }

    [Theory]
    [InlineData("1", "")]
    [InlineData("2", "x2")]
    [InlineData("1~-2", "minor")]
    [InlineData("3~-4", "x3 grand")]
    public void A_scatter_shows_its_factor_and_its_jackpot(string told, string shown)
    {
        using var table = new MachineTable("TridentStorm", 40);
        table.PressTold("174:0,0,0,0_0~" + told, "13" + Plain20[1..]);
        table.PlayOut();
        IEnumerable<Node> marks = table.Reels.GetIconByIndex(0)!.Node.GetAllInChildren<VurivavoVedorid_JIABEI_pre>()
            .SelectMany(label => (Node[])[label.x2, label.x3, label.mini, label.minor, label.major, label.grand]);
        Assert.Equal(shown, string.Join(' ', marks.Where(mark => mark.Active).Select(mark => mark.Name)));
    }

    [Theory]
    [InlineData("GoldenScarab", "190:2-3,7|3-12|5-0")]
    [InlineData("PiggyTower", "183:2|3,7-3|12-5|0")]
    public void Factors_of_2_and_3_get_their_symbols(string machine, string told)
    {
        using var table = new MachineTable(machine, 40);
        table.PressTold(told, "1,2,3,4,5,6,7,8,9,10,1,2,3,4,5");
        table.PlayOut();
        Assert.Equal([31, 31, 32, 1], ((int[])[3, 7, 12, 0]).Select(table.SymbolAt));
    }

    [Theory]
    [InlineData("20,2,3", 1.4)]
    [InlineData("1,20,3", 0.7)]
    [InlineData("20,2,20", 0.7)]
    public void A_pig_fills_its_reel_step_by_step(string reel, double seconds)
    {
        using var table = new MachineTable("PiggyTower", 40);
        table.PressTold("", reel + ",4,5,6,7,8,9,10,1,2,3,4,5", "isExpWild=\"0,1,2\"");
        table.PlayUntil(() => table.Reels.slotColumns[4].IsRolling);
        table.PlayUntil(() => !table.Reels.slotColumns[4].IsRolling);
        Assert.Equal(seconds, table.PlayUntil(() => Enumerable.Range(0, 3).All(slot => table.SymbolAt(slot) == 29)), 0.1);
    }
}
