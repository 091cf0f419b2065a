using System.Numerics;
using Engine;
using Engine.Animation;
using Game.Core;
using Game.Lobby;
using Tests.Rig;

namespace Tests.Framework;

/// <summary>Machines in windows of all shapes.</summary>
public class ScreenShapeTests
{
    [Theory]
    [InlineData("PearlPalace")]
    [InlineData("PearlPalace", "900")]
    [InlineData("WolfMoon")]            // four rows under a bar
    [InlineData("CosmicFortune")]
    [InlineData("CosmicFortune", "900")]
    [InlineData("CandyTower")]
    [InlineData("PiggyTower")]
    public void The_reels_stand_between_the_bars_and_the_scenery_fills_the_window(string machine, string? edition = null)
    {
        using var rig = new GameRig(edition: edition);
        rig.Enter(machine);
        foreach ((int width, int height) in ((int, int)[])[(1280, 720), (1024, 768), (2340, 1080), (3840, 1080), (1080, 1920), (1080, 2340)])
        {
            rig.World.Window = new(width, height);
            rig.Player.Wait(1);
            string panel = rig.World.Find("SlotPanel") is null ? "Img_Panel" : "SlotPanel";
            Node foot = rig.World.Find(panel + "_BottomRight")!, top = rig.World.Find(panel + "_TopLeft")!;
            float console = rig.World.Find("PlayLineBg")!.WorldPosition.Y, bar = rig.World.Find("Lobby")!.WorldPosition.Y;
            string shape = $"{machine} {edition} in {width} x {height}: reels {top.WorldPosition} to {foot.WorldPosition}, console {console}, bar {bar}";
            Assert.True(foot.WorldPosition.Y > console - 4 && top.WorldPosition.Y < bar - 60, shape);
            Assert.True(foot.WorldPosition.X < rig.World.ScreenSize.X / 2 && top.WorldPosition.X > -rig.World.ScreenSize.X / 2, shape);

            var seen = new DrawList();
            rig.World.Draw(seen);
            Quad scenery = seen.Quads.First(quad => quad.Owner!.Node.Name == "Background");
            Area window = seen.Window;
            Assert.True(scenery.TopLeft.X <= window.Left + 1 && scenery.TopLeft.Y >= window.Top - 1, $"{shape}, scenery from {scenery.TopLeft}");
            Assert.True(scenery.BottomRight.X >= window.Right - 1 && scenery.BottomRight.Y <= window.Bottom + 1, $"{shape}, scenery to {scenery.BottomRight}");
        }
    }

    [Theory]
    [InlineData("PearlPalace", EM_AlertStyle.SpinBonus, "Board/new_0", 1024, 768)]
    [InlineData("CandyTower", EM_AlertStyle.ZoredovOdir2_FreeSpinAddTime, "Root/Number", 720, 1680)]
    public void What_lies_on_the_reels_stays_there_when_the_window_changes(string machine, EM_AlertStyle popup, string part, int width, int height)
    {
        using var rig = new GameRig();
        rig.Enter(machine);
        rig.Player.Wait(4);
        rig.Show(popup);
        rig.World.Window = new(width, height);
        Vector3 changed = Place();
        rig.Root.m_AlertMgr.F_SetAlertRetVal(EM_AlertRetVal.forgo);
        rig.Player.Wait(1);
        rig.Show(popup);
        Assert.Equal(Place(), changed);

        Vector3 Place()
        {
            rig.Player.Wait(4);
            return rig.World.Find($"{popup}(Clone)/{part}")!.WorldPosition;
        }
    }

    [Fact]
    public void The_notice_of_a_hot_symbol_keeps_its_place_when_the_window_changes()
    {
        using var table = new MachineTable("ArcticWild", 30);
        table.Press("hot");
        table.PlayUntil(() => table.World.Find("HotSymbol(Clone)") != null);
        Vector3 before = table.World.Find("HotSymbol(Clone)")!.WorldPosition;
        table.World.Window = new(1024, 768);
        table.Player.Wait(4);
        Assert.Equal(before, table.World.Find("HotSymbol(Clone)")!.WorldPosition);
    }

    [Theory]
    [InlineData("PearlPalace", 1280, 720)]
    [InlineData("PearlPalace", 1024, 768)]
    [InlineData("PearlPalace", 2340, 1080)]
    [InlineData("PiggyTower", 720, 1280)]
    public void Coins_fly_from_the_win_to_the_balance(string machine, int width, int height)
    {
        using var rig = new GameRig();
        rig.Enter(machine);
        rig.World.Window = new(width, height);
        rig.Player.Wait(1);
        rig.Find<ScenceAddCoins_pre>("GameConsole").F_StartPlay();
        Node[] coins = [.. rig.World.Find("CoinsFlyEff")!.GetAllInChildren<TweenPosition>().Select(flight => flight.Node)];
        rig.World.Step();
        Vector3 win = rig.World.Find("GameConsole/Win")!.WorldPosition, balance = rig.World.Find("Coins/Golden/Coin")!.WorldPosition;
        Assert.All(coins, coin => Assert.True(Apart(coin, win) < 200, $"{coin.WorldPosition} is far from {win}"));
        rig.Player.Wait(2);
        Assert.All(coins, coin => Assert.Equal(0, Apart(coin, balance), 0.1f));

        static float Apart(Node coin, Vector3 place) => ((coin.WorldPosition - place) with { Z = 0 }).Length();
    }
}
