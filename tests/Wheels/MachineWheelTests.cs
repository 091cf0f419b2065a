using Game.Core;
using Game.Wheels;
using Tests.Classic.FeatureBars;

namespace Tests.Wheels;

/// <summary>The wheels and pick games of machines, against the real server.</summary>
public class MachineWheelTests
{
    static T? Find<T>(BarTable bars) where T : class => bars.World.Root.GetInChildren<T>(hiddenToo: false);

    [Theory]
    [InlineData("SnowQueen", "task", "TIME BONUS")]
    [InlineData("RushHour", "task", "TASK COMPLETE")]
    [InlineData("SurfCash", "surf-three", "SURF WHEEL")]
    [InlineData("IceCarnival", "flakes", "")]
    [InlineData("IceCarnival", "ice-wheel", "ICE WHEEL")]
    [InlineData("GoldMine", "mine", "MINERS' WHEEL")]
    [InlineData("GoldMine", "mine-jackpot", "JACKPOT")]
    [InlineData("GoldMine", "mine-spins", "FREE SPINS 6 OF 6")]
    [InlineData("UnicornMoon", "sticky-wild", "FREE SPINS 5 OF 5")]
    [InlineData("UnicornMoon", "butterflies", "FREE SPINS 5 OF 5")]
    [InlineData("UnicornMoon", "wizard", "FREE SPINS 5 OF 5")]
    [InlineData("UnicornMoon", "unicorns", "FIND A MULTIPLIER TWICE")]
    [InlineData("FourGuardians", "guardian-bonus", "x3")]
    [InlineData("LuckyCoins", "coin-game", "FIND THREE OF A KIND")]
    [InlineData("PirateCash", "treasure", "SUNKEN TREASURE")]
    [InlineData("GloriousWings", "tiers", "PICK 0")]
    [InlineData("GoldenVault", "golden", "FIND THREE OF A KIND")]
    [InlineData("CosmicFortune", "picks", "CRACK THE SAFES")]
    [InlineData("SugarParade", "picks", "YOU HAVE CAUGHT")]
    public void A_game_is_played_to_its_end_and_paid(string machine, string trick, string text)
    {
        using var bars = new BarTable(machine);

        bars.Play(trick);
        if (text.StartsWith("FREE SPINS"))
            bars.Play(bars.Blank);      // the coins of the spin that won them show with the next one

        bars.AssertPaid(text);
    }

    [Fact]
    public void The_surf_wheel_stops_with_a_winner_under_each_of_its_pointers()
    {
        using var bars = new BarTable("SurfCash");
        bars.Table.Press("surf-three");
        bars.Player.Until("MULTIPLIERS", 60);

        FortuneWheel wheel = Find<VevoDivoTurntable>(bars)!.TurntableObj;
        IEnumerable<WheelSegment> lit = wheel.Segments.Where(segment => segment.shine.Node.Active);
        Assert.Equal([-18, 0, 18], lit.Select(segment => MathF.Round(MathF.Atan2(segment.Value.Node.WorldPosition.X - wheel.Node.WorldPosition.X,
            segment.Value.Node.WorldPosition.Y - wheel.Node.WorldPosition.Y) * 180 / MathF.PI)));
    }

    [Theory]
    [InlineData("sticky-wild", "WILD")]
    [InlineData("wizard", "WIZARD")]
    [InlineData("unicorns", "PICKS")]
    public void The_unicorns_wheel_stops_on_what_was_won(string trick, string segment)
    {
        using var bars = new BarTable("UnicornMoon");
        bars.Table.Press(trick);
        bars.Table.Until(() => bars.Player.Sees("START"), "the wheel doesn't stop", 60);

        FortuneWheel wheel = Find<RovodovAzoriTurntable_pre>(bars)!.TurntableObj;
        Assert.Equal(segment, wheel[wheel.Pointed].Value.Text);
    }

    [Fact]
    public void A_task_that_is_finished_late_pays_no_time_bonus()
    {
        using var bars = new BarTable("SnowQueen");
        bars.Play(bars.Blank);
        Assert.Contains("Collect 36", bars.Seen);
        bars.Player.Wait(301);
        Assert.True(bars.Player.Sees("00:00:00"));

        bars.Play("task");

        bars.AssertPaid("TOO LATE");
    }

    [Fact]
    public void Landed_symbols_that_are_no_dragons_dont_hold_the_machine()
    {
        using var bars = new BarTable("FourGuardians");
        bars.Table.Game.Reply("spin",
            form => System.Text.RegularExpressions.Regex.Replace(bars.Table.Game.Answer("spin", form), @"\|[\d,]+\|\d+\|\d+", "|5|0|0"));

        bars.Play("guardian");

        Assert.Equal(0, bars.Heard(EM_GAMEEVENT.DargonsEnd));
    }

    [Fact]
    public void Safes_that_the_server_doesnt_tell_of_come_again_with_the_next_spin()
    {
        using var bars = new BarTable("CosmicFortune");
        bars.Table.Game.Reply("speacial", "<root></root>");
        bars.Play("picks");
        Assert.DoesNotContain("CRACK THE SAFES", bars.Seen);
        bars.Table.Game.Restore("speacial");

        bars.Play(bars.Blank);

        bars.AssertPaid("CRACK THE SAFES");
    }

    [Theory]
    [InlineData(600, 5)]
    [InlineData(380, 1)]
    public void A_slowing_turn_reaches_every_segment_but_none_while_it_is_fast(float speed, float window)
    {
        var turn = new SlowingTurn(speed, window);
        for (int segment = 0; segment < 12; segment++)
        {
            turn.Start(30, segment);
            int frames = Enumerable.Range(0, 1000).First(_ => !turn.Step(0.02f));

            Assert.InRange(frames * 0.02f, (speed - 81) / 100, (speed - 80) / 100 + 5);
            Assert.Equal(segment, MathF.Round(turn.m_fCurAngle / 30));
        }
    }
}
