using Tests.Rig;

namespace Tests.Lobby;

public sealed class TutorialTests
{
    [Fact]
    public void AFirstPlayerIsTakenThroughASpinAndCanCutTheEndShort()
    {
        using var rig = new GameRig(edition: "301");
        rig.LogIn();
        rig.Enter("PearlPalace");
        rig.Player.Until("SpinHand");
        rig.DB.m_LvDB.TasksOpenLvl = 3;     // as the lobby tells
        rig.Player.Press("SPIN");
        rig.Player.Until("LINE 15 WINS 4,000");      // of the 5,000 that all lines win together
        Assert.Equal(3, rig.DB.m_LvDB.TasksOpenLvl);
        rig.Player.Until("More machines wait for you in the lobby.", 30);
        Assert.Equal(0, rig.DB.m_SettingDB.V_NoviceTips);

        rig.Player.Press("OK");

        Assert.Equal((1, true), (rig.DB.m_SettingDB.V_NoviceTips, rig.Player.Sees("HomeHand")));
        Assert.DoesNotContain(rig.Requests, request => request.Action == "spin");
    }
}
