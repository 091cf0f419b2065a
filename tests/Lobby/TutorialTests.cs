using Server.Machines;
using Tests.Rig;

namespace Tests.Lobby;

public sealed class TutorialTests
{
    [Fact]
    public void A_first_player_is_taken_through_a_spin_and_can_cut_the_end_short()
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
        rig.World.Window = new(1680, 720);
        rig.Player.Wait(0.1f);
        Assert.Equal(rig.World.Find("GameConsole/Lobby")!.WorldPosition.X, rig.World.Find("HomeHand")!.WorldPosition.X);
    }

    [Theory]
    [InlineData("PearlPalace")]
    [InlineData("CosmicFortune")]
    [InlineData("CandyTower")]
    public void The_first_lesson_waits_for_the_players_spin(string machine)
    {
        using var rig = new GameRig(edition: "301");
        rig.LogIn();
        rig.Enter(machine);
        rig.Player.Until("SpinHand");
        rig.Player.Wait(15);
        Assert.DoesNotContain("More machines wait for you in the lobby.", rig.Player.Texts);

        rig.Player.Press("SPIN");
        rig.Player.Until("More machines wait for you in the lobby.", 60);
    }

    /// <summary>Each layout of reels has its lines elsewhere.</summary>
    [Theory]
    [InlineData("PearlPalace")]
    [InlineData("DragonTemple")]
    [InlineData("ShamrockFields")]
    [InlineData("BlossomPeak")]
    public void The_first_lesson_frames_equal_symbols_and_no_line_of_three_is_left_out(string machine)
    {
        using var table = new MachineTable(machine, 2, edition: "301");
        table.Game.DB.m_SettingDB.V_NoviceTips = 0;
        table.Press();
        table.Player.Until("LINE*", 20);

        int Equal(PayLine line)
        {
            int[] symbols = [.. line.Cells.Select(cell => table.Slots.m_slotsIcon[cell])];
            return symbols.TakeWhile(symbol => symbol == symbols[0]).Count();
        }
        Dictionary<int, int> told = table.Slots.m_winLine.Zip(table.Slots.m_winNum).ToDictionary();
        Dictionary<int, int> equal = table.Machine.Lines.ToDictionary(line => line.Id, Equal);
        Assert.All(told, line => Assert.Equal(line.Value, equal[line.Key]));
        Assert.Equal(told.Where(line => line.Value > 2), equal.Where(line => line.Value > 2));
    }
}
