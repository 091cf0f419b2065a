using Engine;
using Game.Framework.Engine;
using Game.Framework.Reels;
using Game.Framework.Reels.Layouts;
using Tests.Rig;

namespace Tests.Framework;

/// <summary>The reels of the configurable framework, on a machine in play.</summary>
public sealed class ReelTests : IDisposable
{
    readonly MachineTable m_table = new("CosmicFortune");

    public void Dispose() => m_table.Dispose();

    static List<SlotColumn> Columns => NewSlotCtrl.Instance!.newSlotView.slotColumns;

    /// <summary>The symbols in the windows, from the lowest up.</summary>
    static string Seen => string.Join(',', Columns.SelectMany(InWindow).Select(icon => icon.GetIcon()));

    static IEnumerable<SlotIcon> InWindow(SlotColumn column) => column.GetAllSlotIcons().Where(icon => MathF.Abs(Height(column, icon)) < column.clipH / 2);

    static float Height(SlotColumn column, SlotIcon icon) => column.Node.ToLocal(icon.GlobalPosition).Y;

    [Fact]
    public void The_reels_stop_on_what_the_server_says_and_the_win_is_paid()
    {
        const string Icons = "5,9,5,6,9,7,8,9,3,2,1,3,4,5,6";
        m_table.Slots.F_SetPlayerBet(20);
        long coins = m_table.Coins;
        m_table.Play(Icons);
        m_table.Settle();
        Assert.Equal(Icons, Seen);
        Assert.Equal("120", m_table.Text("WinNum"));
        Assert.Equal(coins - 500 + 120, m_table.Coins);
    }

    /// <summary>What a machine may be configured to, though none of the house is at the moment.</summary>
    [Theory]
    [InlineData("PlayTypeBaseView", "PlayBaseView")]
    [InlineData("PlayTypeBaseView", "ColMoveView")]
    [InlineData("<CodeEftDefine", "<CodeEftDefine needHideWinIcon='false'")]
    [InlineData("<CodeEftDefine", "<Style UseNormalColorFilter='true' /><IconAnin rate='8' /><LineInfo value='ALL WAYS' /><CodeEftDefine")]
    public void A_machine_plays_on_with_other_settings(string setting, string other)
    {
        m_table.Dress(own => own.Replace(setting, other));
        The_reels_stop_on_what_the_server_says_and_the_win_is_paid();
        Assert.None(m_table.Game.Errors);
    }

    [Theory]
    [InlineData(RollStopAnchor.AnchorBottom, RollStopEffect.RollBack, -184)]
    [InlineData(RollStopAnchor.AnchorBottom, RollStopEffect.Shake, -184)]
    [InlineData(RollStopAnchor.AnchorMiddle, RollStopEffect.RollBack, -276)]
    [InlineData(RollStopAnchor.Anchor3_3_InLine, RollStopEffect.RollBack, -184)]
    [InlineData(RollStopAnchor.Anchor3_3_OutLine, RollStopEffect.Shake, -92)]
    public void A_column_stops_exactly_in_its_place_however_often_and_soon(RollStopAnchor anchor, RollStopEffect effect, float lowest)
    {
        SlotColumn column = Columns[1];
        NewSlotModel model = NewSlotModel.Instance;
        for (int spin = 0; spin < 40; spin++)
        {
            model.spinResult = new($"""<root><result icons="1,1,1,{spin % 9 + 1},{spin % 7 + 1},{spin % 5 + 1}"/></root>""", model.colunmsConfig);
            int landed = 0;
            column.StartRoll();
            m_table.Player.Wait(spin % 4 * 0.2f);
            column.StopRoll(anchor, effect, _ => landed++);
            m_table.Player.Until(() => !column.IsRolling, () => "the column doesn't stop");
            Assert.Equal(1, landed);
            Assert.Equal([spin % 9 + 1, spin % 7 + 1, spin % 5 + 1], column.GetResultIcon().Select(icon => icon.GetIconIndex()));
            Assert.Equal([lowest, lowest + 184, lowest + 368], column.GetResultIcon().Select(icon => MathF.Round(Height(column, icon), 1)));
        }
    }

    [Fact]
    public void Every_other_symbol_is_empty_on_reels_with_gaps_whatever_the_result_showed_there()
    {
        (SlotColumn column, NewSlotModel model) = (Columns[1], NewSlotModel.Instance);
        column.GetAllSlotIcons().ForEach(icon => icon.Node.Destroy());
        column.GetAllSlotIcons().Clear();
        model.needRamdomEmpty = true;
        column.Init(model.colunmsConfig!.colunms[1]);
        Assert.Equal(6, Gaps());

        model.spinResult = new("""<root><result icons="1,1,1,2,3,4"/></root>""", model.colunmsConfig);
        column.StartRoll();
        column.StopRoll(RollStopAnchor.AnchorMiddle, RollStopEffect.RollBack);
        m_table.Player.Until(() => !column.IsRolling, () => "the column doesn't stop");
        Assert.Equal([2, 3, 4], column.GetResultIcon().Select(icon => icon.GetIconIndex()));
        column.StartRoll();
        m_table.Player.Wait(2);
        Assert.Equal(6, Gaps());

        int Gaps() => column.GetAllSlotIcons().Count(icon => icon.GetIcon() == "21");
    }

    [Fact]
    public void A_symbol_loses_all_that_was_laid_on_it()
    {
        SlotIcon icon = Columns[0].GetResultIcon()[0];
        int parts = Parts(icon.Node.Parent!);
        icon.PlayIconAni(AnimType.WildAnim, "", false, true, 0.1f);
        icon.PlayBorderEft();
        icon.ShowLineBorder(true, true, true, true, true);
        icon.ShowSimpleLabel("Grand", new(1), default);
        icon.ShowGray();
        m_table.Player.Wait(0.2f);
        Assert.False(icon.sp.Enabled);
        Assert.True(Parts(icon.Node.Parent!) > parts);
        icon.Reset();
        Assert.Equal((parts, true, Color.White, "11"), (Parts(icon.Node.Parent!), icon.sp.Enabled, icon.sp.Color, icon.GetIcon()));
    }

    static int Parts(Node node) => 1 + node.Children.Sum(Parts);
}
