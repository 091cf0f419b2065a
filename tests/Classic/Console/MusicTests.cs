using Engine;
using Tests.Rig;

namespace Tests.Classic.Console;

public class MusicTests
{
    [Fact]
    public void A_machine_is_never_without_its_tune()
    {
        using var table = new MachineTable("PearlPalace", level: 9);
        PlayingSound Tune() => Assert.Single(table.World.Sounds.Playing, sound => sound.Loop && sound.Clip.Name == "Spin" && !sound.Paused);
        table.Player.Wait(5);
        float between = Tune().Volume;

        table.Press(table.Blank);
        table.Player.Wait(1);
        Assert.True(Tune().Volume > 2 * between);

        table.PlayOut();
        table.Player.Wait(8);
        Assert.Equal(between, Tune().Volume);

        table.Play(table.Scatters);
        table.Player.Wait(4);
        Assert.Equal(between, Tune().Volume);
    }

    [Theory]
    [InlineData("CosmicFortune")]
    [InlineData("ThreePandas")]
    public void Between_spins_the_tune_fades_and_after_free_spins_it_comes_back_softly(string machine)
    {
        using var table = new MachineTable(machine, level: 9);
        float volume = 0, steepest = 0, loudest = 0;
        table.Game.Watch = () =>
        {
            float now = table.World.Sounds.Playing.FirstOrDefault(sound => sound.Clip.Name == "Spin")?.Volume ?? 0;
            (steepest, loudest, volume) = (Math.Max(steepest, Math.Abs(now - volume)), now > 0 ? Math.Max(loudest, now) : 0, now);
        };
        table.Play(table.Blank);
        table.Player.Wait(8);
        Assert.InRange(steepest, 0.01f, 0.1f);
        Assert.InRange(loudest, 0.9f, 1);

        table.Press(table.Scatters);
        table.PlayUntil(() => table.Shows(Game.Core.EM_AlertStyle.FreeSpinStart));
        table.Player.Wait(0.2f);
        Assert.True(table.World.Sounds.Playing.Single(sound => sound.Clip.Name == "Spin").Paused, "it plays under the fanfare");
        table.Console.DelaySpin(20);        // as before a wheel: it doesn't fade until the free spins begin
        table.Look = () => table.Game.Root.m_PhoneHelper.AdminTestValue = table.Blank;      // a win in the last one would lower it
        table.PlayOut();
        table.Player.Wait(4);
        Assert.InRange(loudest, 0.1f, 0.4f);
    }

    [Fact]
    public void Respins_have_music_of_their_own()
    {
        using var table = new MachineTable("RoseCastle", level: 20);
        var heard = new HashSet<string>();
        table.Look = () => heard.UnionWith(table.Tunes);
        table.Play("apart");
        table.Player.Wait(8);
        Assert.Contains("RespinNewBg", heard);
        Assert.Equal(["Spin"], table.Tunes);
    }

    /// <summary>Also its short fanfares.</summary>
    [Fact]
    public void Respins_keep_their_music_after_a_machine_without_any()
    {
        using var table = new MachineTable("RoyalRoses", 200);
        table.Play(table.Blank);
        table.Game.GoTo("Scence");
        table.Game.Enter("PiggyTower");
        table.PlayUntil(() => table.IsReady);
        table.Press("top");
        table.PlayUntil(() => table.Tunes.Contains("RespinNewBg"));
    }

    [Theory]
    [InlineData("CosmicFortune", "picks", "AlightBonusEndBG")]
    [InlineData("PearlPalace", "", "WinMiniGameBGM")]
    public void A_pick_game_has_one_tune_at_a_time(string machine, string round, string end)
    {
        using var table = new MachineTable(machine, level: 9);
        string[] tunes = ["Spin", "MiniGameBGM", "MiniGameBGSound", "AlightBonusStartBG", "AlightBonusEndBG", "WinMiniGameBGM"];
        var heard = new HashSet<string>();
        table.Game.Watch = () => heard.Add(string.Join('+', table.World.Sounds.Playing
            .Where(sound => sound is { IsPlaying: true, Paused: false, Volume: > 0 }).Select(sound => sound.Clip.Name).Intersect(tunes)));
        table.Play(round == "" ? table.Icons(12, [0, 4, 8]) : round);
        Assert.Contains(end, heard);
        Assert.None(heard.Where(together => together.Contains('+')));
    }

    /// <summary>On machines without a background the music comes with the spins.</summary>
    [Theory]
    [InlineData("false", "0", 0.2f, true)]
    [InlineData("true", "0", 0.2f, false)]       // it ends with the reels
    [InlineData("false", "0", 7, false)]         // after a loss it goes on for five seconds
    [InlineData("false", "", 7, true)]           // or eight
    public void Music_may_come_with_the_spins(string onlySpin, string afterLoss, float later, bool isHeard)
    {
        using var table = new MachineTable("PearlPalace", level: 9);
        table.Slots.Put(("V_BGSound", ""), ("OnlySpinPlaySound", onlySpin), ("V_NoWin", afterLoss));
        table.Game.Root.m_SoundMgr.F_StopAllNewAudioClip();
        table.Console.InitScenceSpinEff();

        table.Press(table.Blank);
        table.PlayUntil(() => table.Heard.Count(Game.Core.EM_GAMEEVENT.SpinEnd) > 0);
        table.Player.Wait(later);

        Assert.Equal(isHeard, table.Tunes.Any());
    }

    /// <summary>A machine with music of its place may have other music for its spins.</summary>
    [Theory]
    [InlineData("", "FreeSpin")]
    [InlineData("<BGAndSpinSound sound='1' />", "Spin")]
    public void Spins_may_have_their_own_tune(string settings, string tune)
    {
        using var table = new MachineTable("PearlPalace", level: 9);
        table.Dress("<BGMusic music='FreeSpin' />" + settings);
        table.Press(table.Blank);
        table.Player.Wait(1);

        Assert.Equal([tune], table.Tunes);
    }

    /// <summary>Also for a player who takes his time: meanwhile the machine's own music would become soft, and rest.</summary>
    [Theory]
    [InlineData("PearlPalace")]
    [InlineData("CosmicFortune")]
    public void Big_wins_and_totals_have_their_tune_alone(string machine)
    {
        using var table = new MachineTable(machine, level: 9);
        var heard = new HashSet<string>();
        table.Game.Watch = () =>
        {
            heard.UnionWith(table.Tunes);
            Assert.True(table.Tunes.Length < 2, $"at once: {string.Join(", ", table.Tunes)}");
        };
        string win = table.Icons(4, [1, 4, 7, 10, 13]);
        table.Press(win);
        table.Player.Wait(25);
        Assert.Empty(table.Tunes);
        table.PlayOut();
        Assert.Equal(["Spin"], table.Tunes);

        table.Look = () => table.Player.Wait(table.World.Find("FreeSpinEnd") is null ? 0 : 3);
        heard.Clear();
        table.PlayInFreeSpins(win);
        Assert.Contains("BigwinNew4", heard);
    }

    [Fact]
    public void A_game_has_its_tune_alone_and_switching_sounds_off_ends_all_until_they_are_on_again()
    {
        using var table = new MachineTable("PearlPalace", level: 9);
        table.Player.Wait(5);
        table.Press("mini-jackpot");
        table.PlayUntil(() => table.Tunes.Contains("MiniGameBGM"));
        Assert.Single(table.Tunes);
        table.PlayOut();
        Assert.Equal(["Spin"], table.Tunes);

        table.Player.Press("Setting");
        table.Player.Press("Sound");
        table.Player.Wait(0.1f);
        Assert.Empty(table.Tunes);
        table.Player.Press("Sound");
        table.Player.Wait(0.5f);
        Assert.Equal(["Spin"], table.Tunes);
    }
}
