using Engine.Widgets;
using Tests.Rig;

namespace Tests.Classic.FeatureBars;

/// <summary>Looks of the bars that a machine gets by its settings or its name, and that no machine of the house has at the moment.</summary>
public class LookTests
{
    [Theory]
    [InlineData("LanternFestival", "<Alight alight='Phoenix' FlyEffNum='1' />", "play='72:1,4_0'", "FromLeft(Clone)")]
    [InlineData("LanternFestival", "<Alight alight='Phoenix' FlyEffNum='2' />", "play='72:1,4_0'", "FromAbove(Clone)")]
    [InlineData("PhoenixFlame", "<Alight alight='Phoenix2' FlyEffNum='3' />", "play='201:0,0,0,0_1,4_0_'", "Blue(Clone)")]
    [InlineData("ThunderPlains", "<BigIcon bigIconName='Ziroverezara' FlyEffNum='1' />", "chunkIconChange='11_2*2-3,4,6,7'", "BlueRain(Clone)")]
    [InlineData("RagingBuffalo", "<ALLTopCollect ChWildEffNum='1' />", "c63='0,2,0,0,0'", "BlueReelMark(Clone)/On")]
    [InlineData("PhoenixFlame", "<TurntableType TurntableType='0' />", "play='39:3_5,8,12,400,8'", "Intro0")]
    [InlineData("PhoenixFlame", "<TurntableType TurntableType='2' />", "play='39:3_5,8,12,400,8'", "Intro2")]
    [InlineData("TigerTrail", "<TurntableType TurntableType='4' />", "play='170:1_5,8,12,400,8,0,0,0,0,0,0,0_900'", "Intro4")]
    [InlineData("TridentTides", "<ALLTopCollect CollectEffNum='3' />", "play='195:10,10,10,10,10,10,10_3_0_4,7_0'", "CollectMoveIcon/Green")]
    public void It_shows(string machine, string settings, string says, string node)
    {
        using var table = new MachineTable(machine, 40);
        table.Dress(settings);
        bool isSeen = false;
        table.Look = () => isSeen |= table.World.Find(node) is { Active: true };
        table.PressTold(more: says);
        table.PlayOut();

        Assert.True(isSeen);
    }

    /// <summary>Pictures that a machine may have of its own, in place of those of the house.</summary>
    [Theory]
    [InlineData("PhoenixFlame", "", "play='39:3_5,8,12,400,8'", "Turntable")]
    [InlineData("PhoenixFlame", "", "play='39:3_5,8,12,400,8'", "TurntableSpin")]
    [InlineData("PhoenixFlame", "", "play='39:3_5,8,12,400,8'", "TurntableRow")]
    [InlineData("DesertLamp", "", "play='76:4,13,5'", "slots3")]
    [InlineData("ArcticWild", "<SlotIcon slotIcon='1' />", "play='20:65_2_0.5_3_900'", "slots3")]
    [InlineData("LanternFestival", "", "play='57:12_12_5_4_5_900_2_0_2,3,2,5,2,3,5,3,5'", "MiniGameIcon")]
    [InlineData("LanternFestival", "", "play='57:12_12_5_4_5_900_2_0_2,3,2,5,2,3,5,3,5'", "x2")]
    [InlineData("TridentTides", "", "special='0,14,0_4_8' play='94:100,200,300,400_200_2,1,2,3,2,1,3,4,4,4,1,3'", "RezezoMiniGameBg")]
    [InlineData("LanternFestival", "", "play='57:12_12_1_4_1_900'", "WinStepButton")]
    public void Its_own_picture_shows(string machine, string settings, string says, string picture)
    {
        using var table = new MachineTable(machine, 40);
        table.Dress(settings, picture + "=WildAnim");
        bool isSeen = false;
        table.Look = () => isSeen |= table.World.Find("Game")!.Parent!.GetAllInChildren<Sprite>().Exists(sprite => sprite.Atlas?.Name == picture);
        table.PressTold(more: says);
        table.PlayOut();

        Assert.True(isSeen);
    }

    [Theory]
    [InlineData("PhoenixFlame", "ZivareZad", "", "fill", "Ruby")]
    [InlineData("PhoenixFlame", "RadovIradi", "<Diamonds bar='DiamondBar' collectBonus='Crowns collected:' />", "fill", "Crown")]
    [InlineData("LanternFestival", "DuzaVozUvava", "", "step-1", "Treasure")]
    [InlineData("LanternFestival", "RuzeRizav", "", "step-2", "Stars")]
    [InlineData("CaptainsCove", "ZadaRaded", "", "free", "TwelveLamps")]
    public void The_name_of_a_machine_brings_it(string machine, string name, string settings, string asked, string node)
    {
        using var table = new MachineTable(machine, 40);
        table.Dress(settings);
        table.Slots.V_NowMission.name = name;
        bool isSeen = false;
        table.Look = () => isSeen |= table.World.Find(node) is { Active: true };
        table.Play(asked == "free" ? table.Scatters : asked);

        Assert.True(isSeen);
    }
}
