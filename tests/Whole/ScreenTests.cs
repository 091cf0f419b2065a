using Desktop.Scripts;
using Engine.Content;
using Server.Machines;
using Tests.Core;
using Tests.Rig;

namespace Tests.Whole;

/// <summary>The screens that a player sees all the time are calm: each word can be read.</summary>
public class ScreenTests
{
    public static TheoryData<string> Machines => EveryMachineTests.Machines;

    /// <summary>At rest and in free spins, which have a light of their own.</summary>
    [Theory]
    [MemberData(nameof(Machines))]
    public void A_machine_can_be_read(string name)
    {
        using var table = new MachineTable(name, 30);
        var faults = new ScreenFaults(table.Player);
        table.Look = () =>
        {
            if (!table.Game.Root.m_AlertMgr.F_IsHasAlert())
                faults.Look();
        };
        for (int i = 0; i < 32; i++)
        {
            table.Player.Wait(0.5f);
            table.Look();
        }
        int spins = 0;
        table.Game.Watch = () =>
        {
            if (table.Spins > spins)        // the reels set off, and what they bring isn't told yet
                Assert.Equal(table.Slots.V_FreeSpinNum > 0 ? "freeSlot" : "slots", Assets.Atlas("Slots")!.Texture?.Name);
            spins = table.Spins;
        };
        table.Play(table.Machine.Names.Contains("free") ? "free" : table.Machine.Reels.Starts[^1] is not (15 or 20) ? "" : table.Scatters);
        Assert.True($"{faults}" == "", $"{faults}");
    }

    /// <summary>Events come and go with the days.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    [InlineData(6)]
    [InlineData(10)]
    [InlineData(15)]
    public void The_lobby_can_be_read(int day)
    {
        using var game = new GameRig(day: day);
        game.LogIn();
        (game.Account.Level, game.Account.Coins) = (30, 128_450_000);
        game.LogIn();
        game.GoTo("Scence");
        new PatientPlayer(game.Player).Calm();
        var faults = new ScreenFaults(game.Player);
        var motion = new MotionFaults(game);
        game.Watch = motion.Look;
        for (int i = 0; i < 60; i++)
        {
            game.Player.Wait(0.5f);
            if (!game.Root.m_AlertMgr.F_IsHasAlert())
                faults.Look();
        }
        motion.Report($"lobby-{day}");
        Assert.None(PopupLayoutTests.Stretched(game.World.Find("Camera/Bars")!));
        Assert.True($"{faults}" == "", $"{faults}");
    }
}
