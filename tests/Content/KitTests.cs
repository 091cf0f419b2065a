using Engine;
using Engine.Scripting;
using Engine.Widgets;
using Tests.Rig;

namespace Tests.Content;

public class KitTests
{
    [Theory]
    [InlineData("Gallery")]
    [InlineData("Gallery-s")]
    public void Tabs_lead_through_the_whole_gallery(string scene)
    {
        using var rig = new GameRig(scene);
        Pilot player = rig.Player;

        foreach ((string tab, string text) in new[] { ("BUTTONS", "SPIN"), ("PIECES", "BEST VALUE"), ("WORDS", "COIN SHOP"), ("MOTION", "OutBounce"),
            ("WINDOWS", "SETTINGS") })
        {
            Assert.False(player.Sees(text));
            player.Press(tab);
            Assert.True(player.Sees(text), $"{tab} doesn't show {text}");
            player.Wait(1);
        }
        Assert.Single(rig.World.Find("Tabs")!.Children, tab => tab.Get<Toggle>() is { On: true });
    }

    [Fact]
    public void Words_go_down_with_their_button_and_up_again()
    {
        using var rig = new GameRig("Gallery");
        Node yes = rig.World.Find("Yes")!, content = yes.Find("Content")!;
        float rest = content.Y;

        rig.World.Input.Move(yes.Get<Button>()!.ScreenCenter);
        rig.World.Input.Press();
        rig.World.Step();
        Assert.InRange(content.Y, rest - 6, rest - 3);

        yes.Get<Button>()!.Enabled = false;
        rig.World.Input.Release();
        rig.World.Step();
        Assert.Equal(rest, content.Y);
    }

    [Fact]
    public void Switches_change_by_themselves_and_radios_in_turn()
    {
        using var rig = new GameRig("Gallery");
        rig.Player.Press("PIECES");
        Toggle[] radios = [.. rig.World.Find("Choice")!.Children.Select(node => node.Get<Toggle>()!)];
        Toggle check = rig.World.Find("Check")!.Get<Toggle>()!;

        Click(rig, check);
        Click(rig, radios[1]);
        Assert.Equal((false, false, true), (check.On, radios[0].On, radios[1].On));
        Click(rig, check);
        Click(rig, radios[1]);
        Assert.Equal((true, false, true), (check.On, radios[0].On, radios[1].On));
        Assert.Equal((true, false), (check.Node.Find("On")!.Active, check.Node.Find("Off")!.Active));
    }

    static void Click(GameRig rig, Toggle toggle)
    {
        rig.World.Input.Move(toggle.Node.Get<TouchArea>()!.ScreenCenter);
        rig.World.Input.Press();
        rig.World.Step();
        rig.World.Input.Release();
        rig.World.Step();
    }
}
