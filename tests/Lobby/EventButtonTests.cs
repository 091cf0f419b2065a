using System.Numerics;
using Engine;
using Engine.Content;
using Engine.Widgets;
using Game.Core;
using Game.Data.Players;
using Game.Lobby.Events;

namespace Tests.Lobby;

public sealed class EventButtonTests : IDisposable
{
    readonly LobbyRig m_lobby = new();

    public void Dispose() => m_lobby.Dispose();

    SettingDB Marks => m_lobby.Game.DB.m_SettingDB;
    SceneBtnCtrl Row => m_lobby.Get<SceneBtnCtrl>();

    [Theory]
    [InlineData(86_401, "2 DAYS")]
    [InlineData(86_399, "23:59:59")]
    public void An_event_tells_how_long_it_runs(int left, string text)
    {
        (Marks.beachStatus, Marks.razizIvezeOpenLv, Marks.razizIveze_leftTime, Marks.VuderEzar_leftTime) = (1, 1, left, left);
        Row.UpadteView();
        m_lobby.Game.World.Step();
        Assert.Equal((text, text), (Row.txt_time.Text, Row.DayLeft_VuderEzar!.Text));
        Assert.True(Row.btn_RazizIveze.ActiveSelf && !Row.razizIvezeLock.ActiveSelf);
        Assert.Equal(122, Row.buttonsGrid.CellSize.X);

        (Marks.beachStatus, Marks.VuderEzar_leftTime) = (0, 0);
        m_lobby.Send(EM_GAMEEVENT.DynamicinfoHandlerComplete);
        Assert.False(Row.btn_RazizIveze.ActiveSelf || Row.vuderEzarButtom!.ActiveSelf);
        Assert.Equal(150, Row.buttonsGrid.CellSize.X);
    }

    [Fact]
    public void A_locked_event_only_says_so_and_names_its_level()
    {
        (Marks.beachStatus, Marks.razizIvezeOpenLv) = (1, 50);
        Row.UpadteView();
        Row.OnClickRazizIveze();
        m_lobby.Game.Player.Wait(1);
        Row.OnClickRazizIveze();
        m_lobby.Game.Player.Wait(1.5f);
        Assert.True(Row.razizIvezeUnLockTips.ActiveSelf && Row.razizIvezeLock.ActiveSelf);
        Assert.Equal("LV50", Row.txt_time.Text);
        m_lobby.Game.Player.Wait(1);
        Assert.False(Row.razizIvezeUnLockTips.ActiveSelf);
        Assert.Equal("Scence", m_lobby.Game.World.SceneName);
    }

    [Fact]
    public void A_row_that_can_be_dragged_leaves_all_buttons_their_presses_up_to_the_rim()
    {
        (Marks.beachStatus, Marks.razizIvezeOpenLv, Marks.razizIveze_leftTime, Marks.VuderEzar_leftTime) = (1, 1, 100, 100);
        foreach (TokenBoard board in (TokenBoard[])[Marks.vezazevOdeviData, Marks.thanksgivingData, Hub.Global.scratchData])
            (board.status, board.leftTime) = (1, 100);
        Row.UpadteView();
        m_lobby.Game.Player.Wait(2);
        m_lobby.Send(EM_GAMEEVENT.ClickAmazingTips);       // the hints go
        m_lobby.Game.Player.Wait(1);

        string[] pictures = ["MissionBox_0/Icon/Img_MissionIcon4/Play", "Shell/Clam", "TimeTurntable2/Node/Node/Sprite", "Friends/Label", "Dice/Label"];
        Assert.None((string[])[..
            from shown in pictures
            let box = m_lobby.Game.Place(shown)
            from point in (Vector2[])[new((box.Left + box.Right) / 2, box.Top - 4), new((box.Left + box.Right) / 2, box.Bottom + 4)]
            let taker = m_lobby.Game.World.Input.AreaAt(point)
            where taker is not Button || !m_lobby.Game.World.Find(shown)!.Path.StartsWith(taker.Node.Path)
            select $"{shown} at {point}: {taker?.Node.Path}"]);

        float before = m_lobby.Game.Place("Friends/Label").Left;
        m_lobby.Game.Player.Drag("Friends", new(-40, 0));
        Assert.InRange(m_lobby.Game.Place("Friends/Label").Left, before - 100, before - 20);
    }

    /// <summary>An older way to dress them.</summary>
    [Theory]
    [InlineData(0, "Icon/1")]
    [InlineData(1, "Icon/2")]
    [InlineData(2, null)]
    public void An_events_module_wears_the_look_that_the_server_names(int type, string? look)
    {
        SimpleModuleSkinHelper trip = MakeModule(), gifts = MakeModule();
        var modules = new SceneModuleActivityMgr_pre { vuderEzarSkinMgr = trip, thanksgivingDaySkinMgr = gifts };
        m_lobby.View.Node.Add(modules);
        (Marks.VuderEzar_leftTime, Marks.VuderEzar_Type, Marks.thanksgivingData.status) = (100, type, 0);
        modules.UpdateSkins();

        Assert.Equal(look is null ? null : Assets.Texture(look), trip.alertMats[0].Texture);
        Assert.Equal(look is null ? null : Assets.Texture(look), trip.spriteMats[0].Texture);
        Assert.Null(modules.thanksgivingDaySkinMgr);
        Assert.False(gifts.Exists());
    }

    static SimpleModuleSkinHelper MakeModule()
    {
        var module = new SimpleModuleSkinHelper
        {
            alertMats = [new("board", [], 1, null)],
            alertSkinTexs1 = [Assets.Texture("Icon/1")!],
            alertSkinTexs2 = [Assets.Texture("Icon/2")!],
            spriteMats = [new("button", [], 1, null)],
            spriteTextures = ["Icon/{0}"],
            spriteSkin = ["1", "2"],
        };
        new Node("Module").Add(module);
        return module;
    }
}
