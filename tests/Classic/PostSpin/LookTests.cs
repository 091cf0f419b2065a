using Engine;
using Engine.Widgets;
using Game.Core;
using Tests.Rig;

namespace Tests.Classic.PostSpin;

/// <summary>Looks that a machine gets by its settings alone, and that no machine of the house has at the moment.</summary>
public class LookTests
{
    const string Nothing = "icons='1,2,3,4,5,6,7,8,9,10,1,2,3,4,5'", OnFourRows = "icons='1,2,3,4,5,6,7,8,9,10,1,2,3,4,5,6,7,8,9,10'";

    /// <summary>Each has a picture of its own.</summary>
    [Theory]
    [InlineData("DynamiteMine", "<LockWildSound LockWildType='bg' />", Nothing + " isLock='7'", "WolfBg7")]
    [InlineData("RocketReels", "<NewWildAnim newWildAnim='GoldWild' />", Nothing + " isWildCh='7'", "GoldWild")]
    [InlineData("RocketReels", "<NewWildAnim newWildAnim='GoldWild' />", Nothing + " collectWildCh='7'", "GoldWild")]
    [InlineData("RocketReels", "<NewWildAnim newWildAnim='GoldWild' />", Nothing + " iconCh='7_11'", "GoldWild")]
    [InlineData("PearlPalace", "<MultiWild Wild_1='WildAnim' Wild_2='WildX2' Wild_3='WildX3' />",
        "icons='9,1,2,9,3,4,11,5,6,7,8,10,1,2,3' win='600' line='0,9,0_3_6,600' wildMultiply='3'", "WildX3")]
    [InlineData("RocketReels", "<LongIcon id='31' show='31,32,33' active='RocketAnim' icon='5' />",
        "icons='1,2,3,31,32,33,5,6,7,8,9,10,1,2,3' isToCh='3,4,5'", "IconRocketAnim")]
    [InlineData("RocketReels", "<LongIconNew longIconNew='1' /><LongIcon id='31' show='31,32,33' active='RocketAnim' icon='5' />",
        "icons='1,2,3,31,32,33,5,6,7,8,9,10,1,2,3' isToCh='3,4,5'", "IconRocketAnim")]
    [InlineData("RocketReels", "<HighIcon6 high6='1' />", "icons='6,1,2,6,3,4,6,5,1,7,8,9,10,1,2' win='600' line='0,6,0_3_6,600'", "icon_6_Anim")]
    [InlineData("ZeusThunder", "<LongIconNew256 longIconNew256='1' />", OnFourRows + " play='35:4,5,6,7_11'", "BigRankWild")]
    [InlineData("PearlPalace", "<ChangeIcon changeIcon='1' />",
        "icons='9,1,2,9,3,4,11,5,6,7,8,10,1,2,3' win='600' line='0,9,0_3_6,600' free='3' freerst='8,600'", "WildAnimFree")]
    [InlineData("PearlPalace", "<FreeSpinEff changeWild='1' />", "icons='8,1,2,9,3,4,11,5,6,7,8,10,1,2,3' isToCh='0'", "icon_8_AnimEff")]
    [InlineData("RocketReels", "<ChangeWild active='WildAnim' ChangeWildEffNum='14' />", Nothing + " isWildCh='7'", "icon_9_Anim")]
    public void Its_picture_shows(string machine, string settings, string result, string picture)
    {
        using var table = new MachineTable(machine, 40);
        table.Dress(settings, picture + "=WildAnim");
        bool isSeen = false;
        table.Look = () => isSeen |= table.World.Find("Game")!.GetAllInChildren<Sprite>().Exists(sprite => sprite.Atlas?.Name == picture);
        PlayOut(table, result);

        Assert.True(isSeen);
    }

    [Theory]
    [InlineData("", 10)]
    [InlineData("<BigAnim bigAnim='1' />", 22)]
    public void Tall_symbols_have_two_speeds(string settings, int frames)
    {
        using var table = new MachineTable("RocketReels", 40);
        table.Dress(settings);
        string? Frame() => table.World.Find("Game")!.GetAllInChildren<Sprite>().Find(sprite => sprite.Atlas?.Name == "RocketAnim")?.SpriteName;
        Press(table, "icons='30,30,30,30,30,30,30,30,30,8,9,10,1,2,3' win='600' line='0,30,0_3_6,600'");
        table.PlayUntil(() => Frame() != null);

        int changes = 0;
        for (float time = 0; time < 1; time += World.Delta)
        {
            string? before = Frame();
            table.World.Step();
            changes += before == Frame() ? 0 : 1;
        }
        Assert.InRange(changes, frames - 1, frames + 1);
    }

    /// <summary>What a wild shows before it is there.</summary>
    [Theory]
    [InlineData(1, "Gold")]
    [InlineData(2, "Swirl")]
    [InlineData(3, "Ice")]
    [InlineData(4, "Fire")]
    public void Wilds_come_with_an_effect(int number, string effect)
    {
        using var table = new MachineTable("RocketReels", 40);
        table.Dress($"<ChangeWild active='WildAnim' ChangeWildEffNum='7' FristChangeWildEffNum='{number}' />");
        bool isSeen = false;
        table.Look = () => isSeen |= table.World.Find("wildAnim_7")?.Find(effect) is { Active: true };
        PlayOut(table, Nothing + " isWildCh='7'");

        Assert.True(isSeen);
        Assert.True(table.World.Find("wildAnim_7")!.Find("Frames")!.Active);
    }

    /// <summary>All at once in free spins, or out of three shooters of a reel.</summary>
    [Theory]
    [InlineData("<ChangeWild active='WildAnim' freeSpinWild='1' ChangeWildEffNum='7' />", " free='3' freerst='8,600'")]
    [InlineData("<ChangeWild shoot='Bolt' shootThree='1' />", "")]
    public void Wilds_come_another_way(string settings, string more)
    {
        using var table = new MachineTable("RocketReels", 40);
        table.Dress(settings, "Bolt=WildAnim");
        bool isSeen = false;
        table.Look = () => isSeen |= table.World.Find("wildAnim_7") != null && table.World.Find("wildAnim_1") != null;
        PlayOut(table, Nothing + " isWildCh='1,7_2'" + more);

        Assert.True(isSeen);
    }

    /// <summary>The player chooses among numbers, or coins and numbers, or takes the only offer.</summary>
    [Theory]
    [InlineData(0, "1_0_8,2_0_6,3_0_4", "Numbers/Cards/2", 6)]
    [InlineData(1, "1_900_8,2_700_6,3_500_4", "Coins/Cards/3", 4)]
    [InlineData(2, "1_0_8,2_0_6,3_0_4", "TAKE THEM", 4)]
    public void Free_spins_are_chosen(int kind, string offer, string press, int spins)
    {
        using var table = new MachineTable("MagicLeprechaun", 40);
        table.Dress($"<FreeSpinEff freeSpinType='{kind}' freeSpinEff='1' />");
        table.PressTold(icons: table.Scatters, more: $"special='0,13,0_4_8' selfree='{offer}'");
        table.Player.Until(press, 40);
        table.Player.Wait(1);
        table.Player.Press(press);
        table.Player.Until(() => table.Slots.V_FreeSpinNum > 0, () => "no free spins");

        Assert.Equal(spins, table.Slots.V_FreeSpinAll);
    }

    /// <summary>What passes over the reels is as large as the machine's other pictures.</summary>
    [Theory]
    [InlineData("", "Small")]
    [InlineData("<NewAnim newAnim='0' />", "Large")]
    public void Pictures_have_two_sizes(string settings, string expected)
    {
        using var table = new MachineTable("RocketReels", 40);
        table.Dress("<ChangeWild active='WildAnim' />" + settings);
        HashSet<string> seen = [];
        table.Look = () => seen.UnionWith(table.World.Find("ChangingAnim")?.Children.Where(child => child.Active).Select(child => child.Name) ?? []);
        PlayOut(table, Nothing + " isWildCh='7'");

        Assert.Equal([expected], seen);
    }

    /// <summary>The first reel has a rocket, unless the machine does without in free spins.</summary>
    [Theory]
    [InlineData("", 30)]
    [InlineData("<FreeNotLongIcon freeNotLongIcon='1' />", -1)]
    public void Tall_symbols_may_stay_away_in_free_spins(string settings, int expected)
    {
        using var table = new MachineTable("RocketReels", 40);
        table.Dress(settings);
        table.PressTold(icons: "30,30,30,4,5,6,7,8,9,10,1,2,3,4,5", more: "free='3' freerst='8,600'");
        table.PlayUntil(() => table.Slots.V_FreeSpinNum > 0);

        Assert.Equal(expected, table.Slots.F_GetExitsBigIconByRow(0));
    }

    /// <summary>Scatters come to life, but not where lines multiply.</summary>
    [Theory]
    [InlineData("", true)]
    [InlineData("<LineMultiple LineMultiple='1' />", false)]
    public void Scatters_may_stand_still(string settings, bool expected)
    {
        using var table = new MachineTable("PearlPalace", 40);
        table.Dress(settings);
        HashSet<string> frames = [];
        table.Look = () => frames.UnionWith(table.World.Find("LinePanel")!.GetAllInChildren<Sprite>()
            .Where(sprite => sprite.Atlas?.Name == "ScatterAnim").Select(sprite => sprite.SpriteName));
        table.PressTold(icons: table.Scatters, more: "special='0,13,0_4_8'");
        table.PlayOut();

        Assert.Equal(expected, frames.Count > 1);
    }

    /// <summary>Locked wilds stay until the server releases them, or go when free spins begin or end.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Locked_wilds_may_go_with_the_free_spins(bool stay)
    {
        using var table = new MachineTable("DynamiteMine", 40);
        table.Slots.Put(("outterFreeSpin_AutoCleanWildAnim", !stay));
        PlayOut(table, Nothing + " isLock='7'");
        Assert.NotNull(table.World.Find("wildAnim_7"));
        table.Game.Root.m_EventMgr.SendEvent(EM_GAMEEVENT.EndFreeSpin, "1");
        table.Player.Wait(1);

        Assert.Equal(stay, table.World.Find("wildAnim_7") != null);
    }

    static void PlayOut(MachineTable table, string result)
    {
        Press(table, result);
        table.PlayOut();
    }

    static void Press(MachineTable table, string result)
    {
        table.Game.Reply("spin", _ =>
        {
            table.Game.Restore("spin");
            return $"<root><result {result} /></root>";
        });
        table.Press();
    }
}
