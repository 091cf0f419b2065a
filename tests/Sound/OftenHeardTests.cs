using Engine;
using Sound.Files;
using Sound.Mix;
using Tests.Rig;

namespace Tests.Sound;

/// <summary>What comes hundreds of times an hour must not sound like an event.</summary>
public class OftenHeardTests
{
    const int Spins = 30;
    const float Longest = 0.8f;

    [Theory]
    [InlineData("ChiliFiesta")]
    [InlineData("PandaGrove")]
    [InlineData("PearlPalace")]
    [InlineData("SnowQueen")]
    [InlineData("StormTemple")]
    public void What_comes_in_every_third_spin_without_a_win_is_short_and_softer_than_any_win(string machine)
    {
        using var table = new MachineTable(machine, level: 40);
        int quiet = 0;
        HashSet<Clip> heard = [];
        var often = new Dictionary<Clip, int>();
        table.Game.Watch = () => heard.UnionWith(table.World.Sounds.Playing.Where(sound => !sound.Loop).Select(sound => sound.Clip));
        for (int i = 0; i < Spins; i++)
        {
            int spins = table.Spins;
            heard.Clear();
            table.Press();
            table.PlayUntil(() => table.Spins > spins && table.IsReady);
            table.Player.Wait(1);
            if (table.Spins > spins + 1 || table.Slots.V_LastWin > 0)
                continue;
            quiet++;
            foreach (Clip clip in heard.Where(clip => !clip.Name.StartsWith("spinbg")))     // the reels whirr
                often[clip] = often.GetValueOrDefault(clip) + 1;
        }
        double smallest = LoudnessOf(table.Game.Root.m_SoundMgr.GetAudioClip("tinytinyWin")!);
        Assert.None(often.Where(each => each.Value > quiet / 3 && (each.Key.Seconds > Longest || LoudnessOf(each.Key) > smallest))
            .Select(each => $"{each.Key.Name}: in {each.Value} of {quiet} spins, {each.Key.Seconds:0.0} s, {LoudnessOf(each.Key):0.0} LUFS"));
    }

    static double LoudnessOf(Clip clip) => Loudness.Of(Qoa.Decode(clip.Encoded));
}
