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
}
