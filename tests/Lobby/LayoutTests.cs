using Engine;
using Engine.Widgets;
using Game.Lobby;
using Tests.Rig;

namespace Tests.Lobby;

/// <summary>What many subjects put on the same screens stays out of each other's way.</summary>
public sealed class LayoutTests : IDisposable
{
    readonly GameRig m_game = new();

    public void Dispose() => m_game.Dispose();

    [Theory]
    [InlineData(1, "Side/Turns TaskBar Side/Pig Side/Target")]
    [InlineData(30, "Side/Turns TaskBar Side/Pig")]
    public void The_widgets_beside_the_reels_stand_in_one_column_without_gaps(int level, string widgets)
    {
        m_game.LogIn();
        m_game.Account.Level = level;
        m_game.LogIn();
        m_game.DB.m_LvDB.TasksOpenLvl = 3;
        m_game.Enter("PearlPalace");
        m_game.Player.Wait(1);

        Node[] column = [.. widgets.Split(' ').Select(name => m_game.World.Find(name)!)];
        Assert.All(column, widget => Assert.Equal(column[0].WorldPosition.X, widget.WorldPosition.X));
        Assert.All(column.Zip(column[1..]), pair => Assert.InRange(pair.Second.WorldPosition.Y - pair.First.WorldPosition.Y, 60, 66));

        float first = column[0].WorldPosition.Y;
        m_game.Watch = () => Assert.Equal(first, column[0].WorldPosition.Y);
        m_game.Player.Press("Spin");
        m_game.Player.Wait(1);
    }

    [Theory]
    [InlineData("PearlPalace")]
    [InlineData("CandyTower")]
    public void The_lines_and_the_bet_on_each_stand_in_the_middle_of_their_plate(string machine)
    {
        m_game.LogIn();
        (m_game.Account.Level, m_game.Account.Coins) = (60, 50_000_000);
        m_game.LogIn();
        m_game.Enter(machine);
        foreach (string key in (string[])["Add", "MaxBet"])
        {
            m_game.Player.Press(key);
            m_game.Player.Wait(0.1f);
            Area plate = m_game.Place("PlayLineBg"), lines = m_game.Place("PlayLine"), bet = m_game.Place("Bet");
            Assert.Equal(plate.Left + plate.Right, lines.Left + bet.Right, 2f);
        }
    }

    /// <summary>It would wash them out.</summary>
    [Theory]
    [InlineData("PearlPalace")]
    [InlineData("CandyTower")]
    public void The_light_of_the_way_out_lies_behind_its_words(string machine)
    {
        m_game.LogIn();
        m_game.Enter(machine);
        m_game.Player.Wait(1);
        var screen = new DrawList();
        m_game.World.Draw(screen);

        string[] order = [.. screen.Widgets.Select(widget => widget.Node.Path)];
        Assert.InRange(Array.FindIndex(order, path => path.EndsWith("/BackHomeEff")), 0, Array.FindIndex(order, path => path.EndsWith("/Lobby")) - 1);
    }

    [Fact]
    public void The_tabs_stand_in_the_middle_of_the_lobby_and_cover_no_quest()
    {
        m_game.LogIn();
        m_game.GoTo("Scence");
        Area first = m_game.Place("Tabs/Featured/On");
        Assert.Equal(0, first.Left + m_game.Place("Tabs/HighRollers/Off").Right, 2f);
        ClipPanel quest = m_game.Find<ClipPanel>("QuestMgr/Second");
        Assert.InRange(quest.ClipArea.Transform(quest.Node.WorldMatrix).Right, -640, first.Left);
    }

    [Fact]
    public void Coins_on_their_way_and_their_balance_stay_behind_the_next_popup()
    {
        m_game.LogIn();
        m_game.GoTo("Scence");
        m_game.Player.Until("BUY");
        m_game.World.Find("Bars")!.Get<ScenceAddCoins_pre>()!.F_StartPlay();
        Node balance = m_game.World.Find("Bars/Golden")!, coins = m_game.World.Find("CoinsFlyEff")!;

        m_game.Player.Press("BUY");
        m_game.Player.Until("COIN SHOP", 2);
        m_game.Player.Wait(0.1f);
        Assert.All([balance, coins], behind => Assert.True(behind.WorldZ > m_game.Root.m_AlertMgr.FrontPopup!.WorldZ));
    }
}
