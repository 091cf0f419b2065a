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
        rig.Player.Press("SPIN");
        rig.Player.Until("More machines wait for you in the lobby.", 30);
        Assert.Equal(0, rig.DB.m_SettingDB.V_NoviceTips);

        rig.Player.Press("OK");

        Assert.Equal((1, true), (rig.DB.m_SettingDB.V_NoviceTips, rig.Player.Sees("HomeHand")));
        Assert.DoesNotContain(rig.Requests, request => request.Action == "spin");
    }
}
