using System.Runtime.CompilerServices;
using Engine;
using Engine.Content;
using Engine.Widgets;
using Game.Core;
using Tests.Rig;

namespace Tests.Framework;

/// <summary>What the reels and jackpots of configurable machines show around a spin.</summary>
public sealed class ReelShowTests
{
    [Theory]
    [InlineData(13)]
    [InlineData(12)]
    public void Special_symbols_flash_as_they_land(int symbol)
    {
        using var table = new MachineTable("CosmicFortune", 9);
        table.Press(table.Icons(symbol, [1, 4]));
        table.PlayUntil(() => table.Shown("IconAni").Count > 0);
        table.PlayOut();
        Assert.Empty(table.Shown("IconAni"));
    }

    [Fact]
    public void The_reel_that_can_bring_the_third_scatter_is_heard_beside_the_second()
    {
        using var table = new MachineTable("CosmicFortune", 9);
        table.Press(table.Icons(13, [1, 4]));
        table.PlayUntil(() => IsHeard("SpcStopSca2"));
        Assert.True(IsHeard("SpcSpeedUp"));

        bool IsHeard(string name) => table.World.Sounds.Playing.Any(sound => sound.IsPlaying && sound.Clip.Name == name);
    }

    [Fact]
    public void After_free_spins_the_reels_show_what_had_won_them()
    {
        using var table = new MachineTable("TridentStorm", 30);
        table.Play("free");
        table.AssertPaid();
        Assert.True(table.Spins > 1);
        Assert.True(Enumerable.Range(0, 20).Count(cell => table.SymbolAt(cell) == 13) > 2);
    }

    [Theory]
    [InlineData("ScarabLamps", "Bets of 2,000 or more play for this jackpot.")]
    [InlineData("GoldenScarab", "Bets of 1,250 or more play for this jackpot.")]
    public void A_jackpot_that_needs_a_higher_bet_is_locked_until_then(string machine, string tip)
    {
        using var table = new MachineTable(machine, 30);
        table.Slots.F_SetPlayerBet(20);
        Assert.False(IsLocked("Mini"));
        Assert.True(IsLocked("Grand"));
        table.Player.Press("GrandLock");
        Assert.True(table.Player.Sees(tip));
        table.Player.Wait(5);
        Assert.False(table.Player.Sees(tip));
        while (IsLocked("Grand"))
            table.Player.Press("Add");
        Assert.True(table.Player.Sees("JACKPOT UNLOCKED"));

        bool IsLocked(string tier) => table.World.Find(tier + "Lock") is { Active: true } cover && cover.Get<Button>()!.Enabled;
    }

    [Fact]
    public void What_symbols_have_shown_leaves_the_memory()
    {
        using var rig = new GameRig();
        var pool = new GameObjPool("", Assets.Template("Core/Spinner")!, null);
        WeakReference shown = Show();
        rig.Player.Wait(0.1f);
        GC.Collect();
        Assert.False(shown.IsAlive);
        GC.KeepAlive(pool);

        [MethodImpl(MethodImplOptions.NoInlining)]
        WeakReference Show()
        {
            Node node = pool.GetObjFromPool();
            pool.BackToPool(node);
            return new(node);
        }
    }
}
