using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;
using Game.Framework.Reels.Layouts;
using Game.Framework.Reels.Results;
using Tests.Rig;

namespace Tests.Framework;

public class SpinResultTests : IDisposable
{
    readonly GameRig m_rig = new();
    readonly NewSlotModel m_model = NewSlotModel.Instance;

    public SpinResultTests()
    {
        string columns = string.Concat(Enumerable.Range(0, 5).Select(i =>
            $"""<C index="{i}" x="{i * 170}" y="0" iconCount="3" iconWidth="170" iconHeight="150" clipRange="170,450.5" iconInternal="4" rollSpeed="30" />"""));
        m_model.colunmsConfig = new(Game.Data.Reply.Parse($"<Colunms>{columns}</Colunms>"));
        m_model.lineConfigInfo = new("3_3_3_3_3");
        m_model.curSlotPanleCfg = "3_3_3_3_3";
        m_model.UpdateColIndexMap();
    }

    public void Dispose() => m_rig.Dispose();

    SpinResultData Read(string attributes) =>
        m_model.spinResult = new($"<root><result {attributes}/></root>", m_model.colunmsConfig);

    static string Slots(IEnumerable<GridLocation>? cells) =>
        string.Join(',', (cells ?? []).Select(NewSlotModel.Instance.TramsfornIconColIndex));

    [Fact]
    public void Symbols_stand_column_by_column()
    {
        SpinResultData result = Read("""icons="1,2,3,4,5,6,7,8,9,10,11,12,13" """);
        Assert.Equal([4, 5, 6], result.GetColResultByColIndex(1)!);
        Assert.Equal([13, 0, 0], result.GetColResultByColIndex(4)!);
        Assert.Equal(8, result.GetGridResult(7));
        Assert.Equal(-1, result.GetGridResult(15));
        Assert.Equal(-1, result.GetGridResult(new GridLocation(0, 3)));
        result.ChangeGridResult(7, 11);
        result.ChangeGridResult(99, 11);
        Assert.Equal(11, result.GetGridResult(new GridLocation(2, 1)));
    }

    [Fact]
    public void A_win_on_a_pay_line_is_its_first_cells()
    {
        SpinResultData result = Read("""line="3,0,5,2000|1,0,3,400" win="2400" """);
        Assert.Equal(["0,3,6,9,12", "1,4,7"], result.GetWinLines!.Select(line => Slots(Places(line))));
        Assert.Equal(2400, result.win);
        Assert.True(m_rig.DB.m_slotsDB.V_IsMaxIconShow);
        Assert.Equal("0,3,6,9,12,1,4,7", Slots(result.GetAllRewordIcon));

        IEnumerable<GridLocation> Places(WinLineInfo line)
        {
            line.SetIconAnimInfo(AnimType.Scale);
            return line.lineIconAmiInfo.Select(info => new GridLocation(info.colIndex, info.iconIndex));
        }
    }

    [Fact]
    public void Five_of_a_kind_that_pay_less_than_the_stake_are_not_cheered()
    {
        Read("""line="3,0,5,20" five="false" """);
        Assert.False(m_rig.DB.m_slotsDB.V_IsMaxIconShow);
    }

    [Theory]
    [InlineData("0,12,3_8_13,50000,x", true)]
    [InlineData("0,12,3_8_11,50000,x", false)]
    public void A_win_may_list_its_cells(string line, bool reachesEnd)
    {
        WinLineInfo win = Read($"line=\"{line}\"").GetWinLines![0];
        Assert.Equal((12, 3, "50,000", "x"), (win.lineIconIndex, win.lineIconNum, win.lineIconBonus, win.lineIconInfo));
        Assert.Equal(reachesEnd, m_rig.DB.m_slotsDB.V_IsMaxIconShow);
    }

    [Fact]
    public void Play_types_get_their_own_words()
    {
        SpinResultData result = Read("""speedUpReel="1_2_3" play="82:4,9,14;124:7;900:a:b;144:0,13_1_4;155:2;broken" """);
        Assert.True(result.CheckHaveScatter);
        Assert.Equal("7", Slots(result.GetAllRewordIcon));
        Assert.Equal("a:b", result.GetPlayByType((PlayType)900)!.content);
        Assert.Equal("13", Slots(result.GetScatterBonusApearIconIndexsByCol(4)));
        Assert.True(result.ColSpeedUpCheck2(4));
        Assert.True(result.ColSpeedUpCheck2(2));
        Assert.False(result.ColSpeedUpCheck2(3));
        Assert.Equal("4,9,14",
            Slots(result.GetAllWinIcons(AnimType.Scale)[0].scatterIconAmiInfo.Select(cell => new GridLocation(cell.colIndex, cell.iconIndex))));
        result.AddPlayTypeData(new PlayType155Parse("1"));
        result.RemovePlayTypeData(PlayType.Type_155_ZoredovOdir2_JiaSu);
        Assert.Empty(result.GetPlayTypeParseData(PlayType.Type_155_ZoredovOdir2_JiaSu));
    }

    [Fact]
    public void Scatters_that_have_won_are_one_group_behind_the_pay_lines()
    {
        SpinResultData result = Read("""line="1,0,3,50000" play="82:4,9,14" """);
        _ = result.GetAllWinIcons(AnimType.Scale);
        Assert.Equal([0, -1], result.GetAllWinIcons(AnimType.Scale).Select(win => win.cfgIndex));
    }

    [Theory]
    [InlineData("5-11-1,4-13-2", 1, "SpcStopSca2")]
    [InlineData("5-12-3,4-13-2", 1, "SpcStopBon3")]
    [InlineData("5-12-1", 1, "SpcStopBon")]
    [InlineData("5-12-1", 2, "")]
    public void A_column_has_the_sound_of_its_topmost_special_symbol(string voices, int column, string sound) =>
        Assert.Equal(sound, Read($"speedUpVoice=\"{voices}\"").speedUpVoiceInfo!.GetColVioce(column));

    [Fact]
    public void Special_wilds_are_found_by_column()
    {
        SpinResultData result = Read("""isWildCh="10,2,7_5" isExpWild="8,1,6" wildMul81="4,4_5" line="1,0,3,400" play="138:8,7,3_6" """);
        Assert.Equal(["10", "2", "7"], result.ChangeWildIndex);
        Assert.Equal([2, 0], result.expWildInfo!.needChangeCols);
        Assert.Equal("6,8", Slots(result.expWildInfo.colCovers[2]));
        Assert.Equal("7,8", Slots(result.CheckColHaveLongIcon(2)));
        Assert.Equal("6", Slots(result.GetColChangeWildIconIndex(2)));
        Assert.Equal("1,4,7,8,3,6,4,4", Slots(result.GetAllRewordIcon));
    }

    [Theory]
    [InlineData("", RollStopAnchor.AnchorMiddle, false, 1f)]
    [InlineData("""stopAnchor="Middle" iconBorderInfo="true_1.2" """, RollStopAnchor.None, true, 1f)]
    [InlineData("""stopAnchor="AnchorBottom" iconBorderInfo="True_1.2_0.8" """, RollStopAnchor.AnchorBottom, true, 1.2f)]
    public void A_machine_says_how_its_reels_stop(string attributes, RollStopAnchor anchor, bool border, float scale)
    {
        var view = new TypeViewConfigVo(Game.Data.Reply.Parse($"<CodeEftDefine {attributes}/>"));
        Assert.Equal((anchor, border, scale), (view.stopAnchorType, view.playLineBorder, view.iconBorderScaleX));
        Assert.Equal((4500, 450.5f), (m_model.colunmsConfig!.colunms[0].rollSpeed, m_model.colunmsConfig.colunms[0].clipHeight));
    }
}
