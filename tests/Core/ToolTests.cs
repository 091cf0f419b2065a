using Engine.Content;
using Game.Core;
using Game.Data.Machines;
using Game.Framework.Engine;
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

    [Fact]
    public void Digests_are_those_that_other_programs_make()
    {
        string file = Path.GetTempFileName();
        File.WriteAllText(file, "abc");
        Assert.Equal(
            ("900150983CD24FB0D6963F7D28E17F72", "3CD24FB0D6963F7D", "900150983cd24fb0d6963f7d28e17f72"),
            (MD5Util.MD5Encrypt64("abc"), MD5Util.MD5Encrypt16("abc"), MD5Util.MD5File(file)));
        File.Delete(file);
        Assert.StartsWith("md5file() fail, error:", Assert.Throws<IOException>(() => MD5Util.MD5File(file)).Message);
    }

    [Fact]
    public void Play_types_hear_each_other_by_name_until_they_leave()
    {
        List<object?> heard = [];
        NewSlotEventManager events = NewSlotEventManager.Instance;
        events.AddEvent("Rose", heard.Add);
        events.AddEvent("Rose", Leave);
        events.DispatchEvent("Rose", 1);
        events.DispatchEvent("Rose", 2);
        events.RemoveAllEvent("Rose");
        events.DispatchEvent("Rose", 3);
        Assert.Equal([1, "left", 2], heard);

        void Leave(object? value)
        {
            events.RemoveEvent("Rose", Leave);
            heard.Add("left");
        }
    }
}
