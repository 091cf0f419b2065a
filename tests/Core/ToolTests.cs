using Engine.Content;
using Game.Data.Machines;
using Tests.Rig;

namespace Tests.Core;

public class ToolTests
{
    [Fact]
    public void A_tester_asks_for_a_result_by_its_caption()
    {
        using var rig = new GameRig();
        rig.DB.m_slotsDB.m_NowMission = new MissionDB.MissionInfo { AdminTest = ["1_Big win_5,5,5,5,5", "2_Broken"] };
        Templates.Create("Core/AdminTest", null);

        rig.Player.Press("Show");
        rig.Player.Press("Broken");
        Assert.Null(rig.Root.m_PhoneHelper.AdminTestValue);
        rig.Player.Press("Show");
        rig.Player.Press("Big win");
        Assert.Equal("5,5,5,5,5", rig.Root.m_PhoneHelper.AdminTestValue);
    }

    [Fact]
    public void The_tools_scene_opens() => new GameRig("Tools").Dispose();
}
