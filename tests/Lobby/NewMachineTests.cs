using Desktop.Scripts;
using Engine.Content;
using Game.Core;
using Game.Lobby.Tiles;
using Tests.Rig;

namespace Tests.Lobby;

public sealed class NewMachineTests : IDisposable
{
    readonly GameRig m_game = new(edition: "900");

    public void Dispose() => m_game.Dispose();

    /// <summary>Edition 900 presents what a new level has opened, once, and the player can go there from the stage.</summary>
    [Fact]
    public void A_new_machine_is_presented_and_entered()
    {
        m_game.LogIn();
        m_game.Account.Level = 2;
        m_game.DB.m_SettingDB.V_NoviceTips = 1;
        m_game.GoTo("Scence");
        m_game.Player.Until("LV 2", 60);        // on its lock, before that breaks
        m_game.Player.Until("PLAY NOW", 60);
        Assert.Null(m_game.DB.m_MissionDB.unLockMission_Daily);

        m_game.Player.Press("PLAY NOW");
        m_game.Player.Until(() => m_game.World.SceneName == "Loading", () => "the machine isn't entered");
        Assert.Equal(2, m_game.DB.m_slotsDB.V_NowMission!.askValue);
        m_game.GoTo("Popups");
    }

    /// <summary>A level opens several machines, and the show is for one: the others must not wait behind their locks for theirs.</summary>
    [Fact]
    public void All_machines_of_a_new_level_are_open_once_their_show_is_over()
    {
        m_game.LogIn();
        m_game.Account.Level = 6;
        m_game.DB.m_SettingDB.V_NoviceTips = 1;
        m_game.DB.m_MissionDB.V_NeedMissionType = "1";
        m_game.GoTo("Scence");
        m_game.Player.Until(() => m_game.DB.m_MissionDB.unLockMission_Daily != null, () => "nothing is new", 60);
        new PatientPlayer(m_game.Player).Calm();
        m_game.Player.Until(() => m_game.DB.m_MissionDB.unLockMission_Daily == null, () => "the show isn't called for", 60);
        m_game.Player.Wait(12);
        Assert.DoesNotContain("PLAY NOW", m_game.Player.Texts);     // the tournaments have no tile for it

        m_game.Root.m_EventMgr.SendEvent(EM_GAMEEVENT.ShowFeatur, null, null);
        m_game.Player.Until("PLAY NOW", 20);
        Assert.DoesNotContain(m_game.DB.m_MissionDB.m_MissionDic0.Values, machine => machine is { askType: 0, askValue: <= 6, islcok: true });
        m_game.Player.Back();
        Assert.False(m_game.Player.Sees("PLAY NOW") || m_game.Root.m_AlertMgr.HasPopups);
    }

    /// <summary>Some are shared with other machines, some are a machine's own, and not every machine has each of them.</summary>
    [Fact]
    public void A_tile_calls_its_jackpots_as_the_machine_does()
    {
        m_game.LogIn();
        m_game.GoTo("Scence");
        foreach ((string machine, string names) in new[]
        {
            ("PearlPalace", "MINOR MAJOR"), ("ZeusThunder", "MINOR MAJOR GRAND MAXI"), ("SugarParade", "MINI MINOR MAJOR GRAND"),
            ("RoseCastle", "MINI MINI MINOR MAJOR"),
        })
        {
            MissionBox_Daily_pre tile = Templates.Create("Lobby/TileDaily", m_game.World.Root)!.Get<MissionBox_Daily_pre>()!;
            tile.DailInit(m_game.DB.m_MissionDB.F_GetChapterInfoByName(machine)!, false);
            Assert.Equal(names, string.Join(' ', tile.PageNames.Where(name => name.Text != "").Select(name => name.Text)));
        }
    }

    [Theory]
    [InlineData("PearlPalace")]
    [InlineData("CandyTower")]
    public void The_host_walks_through_the_keys_and_leaves_with_the_cocktail(string machine)
    {
        m_game.LogIn();
        m_game.Account.Level = 20;
        m_game.DB.m_LvDB.JWJ_CallBack("""<root><cocktail left="0" bonus="3000" m="1" /></root>""", null);
        m_game.Enter(machine);
        foreach (string words in (string[])["Here you read what pays.", "Plus raises your bet.", "Minus lowers it.", "This is MAX BET.", "And now: SPIN!"])
        {
            m_game.Player.Until(words);
            m_game.Player.Wait(4);
            m_game.Player.Press("Taps");
        }
        m_game.Player.Until("Your cocktail is ready.");
        m_game.Player.Wait(4);
        m_game.Player.Press("JWJ");

        m_game.Player.UntilGone("Taps", 1);
        Assert.True(m_game.DB.m_MirethVersionDB!.IsGameGuideOver);
    }
}
