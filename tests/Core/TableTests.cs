using System.Numerics;
using Game.Core;
using Tests.Rig;

namespace Tests.Core;

public class TableTests
{
    [Fact]
    public void Rows_end_with_a_line_break_and_empty_cells_close_up()
    {
        var table = new ConfigHelper();
        table.F_ParseConfig("1\t\ttwo \r\n\r\n3\tfour\nlost");

        Assert.Equal(3, table.V_InfoLineNum);
        Assert.Equal("two", table.F_GetInfo(0, 1));
        Assert.Equal(0, table.F_GetLineHasCount(1));
        Assert.Equal("", table.F_GetInfo(0, 2));
    }

    [Fact]
    public void Texts_and_pay_lines_come_by_number()
    {
        using var rig = new GameRig();

        Assert.Equal("DAY {0}", rig.DB.F_GetStrById(10043));
        Assert.Contains('\n', rig.DB.F_GetStrById(10011));
        Assert.Equal("str is not find", rig.DB.F_GetStrById(1));
        rig.Forgive("There is no text 1\n");
        Assert.Equal("", rig.DB.F_GetStrById(70019));

        Assert.Equal("1,4,7,10,13", rig.DB.m_RuleConfig.F_GetRuleInfoById(1));
        Assert.Equal("", rig.DB.m_RuleConfig.F_GetRuleInfoById(1000));
        Assert.Equal((int)EM_LineStyle.center, rig.DB.m_RuleConfig.F_GetPivotById(1000));
        rig.DB.m_slotsDB.Put(("m_SlotPanel", EM_SlotPanelType.ThreeFourFiveFourThree));
        Assert.Equal("1,4,9,13,17", rig.DB.m_RuleConfig.F_GetRuleInfoById(1));
        rig.DB.m_slotsDB.Put(("m_SlotPanel", EM_SlotPanelType.FiveToFive));
        Assert.Equal("2,7,12,17,22", rig.DB.m_RuleConfig.F_GetRuleInfoById(1));
    }

    [Fact]
    public void Every_pay_line_has_a_cell_on_each_reel()
    {
        using var rig = new GameRig();
        foreach (EM_SlotPanelType panel in Enum.GetValues<EM_SlotPanelType>())
        {
            rig.DB.m_slotsDB.Put(("m_SlotPanel", panel));
            rig.DB.m_RewardConfig.F_InitIconPos(panel);
            for (int line = 1; panel != EM_SlotPanelType.FiveToFive && line <= 100; line++)
            {
                int[] cells = [.. rig.DB.m_RuleConfig.F_GetRuleInfoById(line).Split(',').Select(int.Parse)];
                Assert.Equal([-366, -182, 2, 186, 370], cells.Select(cell => rig.DB.m_RewardConfig.F_GetPosByIconIndex(cell).X));
            }
        }
    }

    [Fact]
    public void Cells_are_numbered_reel_by_reel_from_the_bottom()
    {
        using var rig = new GameRig();
        RewardInfoConfig cells = rig.DB.m_RewardConfig;

        cells.F_InitIconPos(EM_SlotPanelType.ThreeToFive);
        Assert.Equal(new Vector3(-366, -127, -1), cells.F_GetPosByIconIndex(0));
        Assert.Equal(new Vector3(370, 241, -1), cells.F_GetPosByIconIndex(14));
        cells.F_InitIconPos(EM_SlotPanelType.ThreeFourFiveFourThree);
        Assert.Equal(new Vector3(-182, -108, -1), cells.F_GetPosByIconIndex(3));
        Assert.Equal(Vector3.Zero, cells.F_GetPosByIconIndex(19));
    }
}
