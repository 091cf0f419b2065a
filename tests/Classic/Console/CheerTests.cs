using Engine.Widgets;
using Tests.Rig;

namespace Tests.Classic.Console;

/// <summary>Popups that cheer a win and go by themselves.</summary>
public sealed class CheerTests : IDisposable
{
    readonly MachineTable m_table = new("AmazonTreasure");

    public void Dispose() => m_table.Dispose();

    [Fact]
    public void A_multiplied_win_is_shown_before_and_after()
    {
        m_table.Press("times");
        m_table.Player.Until("After", 20);
        Assert.Contains($"{m_table.Slots.V_LastWin / 7:n0}", m_table.Player.Texts);
        Assert.Contains($"{m_table.Slots.V_LastWin:n0}", m_table.Player.Texts);
        m_table.PlayOut();
        m_table.Settle();
        Assert.Equal(m_table.Game.Account.Coins, m_table.Coins);
    }

    [Fact]
    public void The_multiplier_stands_lower_while_the_window_is_narrow()
    {
        m_table.Press("times");
        m_table.Player.Until("After", 20);
        List<float> places = [];
        foreach ((int width, int height) in ((int, int)[])[(1280, 720), (1280, 800), (1280, 720)])
        {
            m_table.World.Window = new(width, height);
            m_table.World.Step();
            places.Add(m_table.World.Find("FreeBet(Clone)")!.Y);
        }
        Assert.Equal([0, -35, 0], places);
    }

    /// <summary>How the multiplier looks is the machine's choice.</summary>
    [Theory]
    [InlineData("0")]
    [InlineData("2")]
    [InlineData("3")]
    [InlineData("4")]
    [InlineData("5")]
    [InlineData("6")]
    [InlineData("7")]
    [InlineData("8")]
    public void Every_machine_shows_the_multiplier_in_its_own_way(string style)
    {
        m_table.Slots.Put(("V_Mulitiply", style));
        m_table.Press("times");
        m_table.Player.Until(() => m_table.Player.Texts.Contains("X7") || Shows("Times") || Shows("Alone"), () => "no multiplier", 20);
        m_table.PlayOut();
        m_table.AssertPaid();

        bool Shows(string picture) => m_table.World.Find(picture) is { Active: true, WorldPosition.Y: < 300 } times && times.Get<Sprite>()?.Atlas != null;
    }

    [Fact]
    public void A_tap_as_the_count_of_a_big_win_ends_takes_no_choice_away()
    {
        long win = 20 * m_table.Slots.V_PlayCost;
        m_table.Game.Reply("spin", $"""<root><result icons="{m_table.Blank}" win="{win}" plg="{m_table.Game.Account.Coins}" /></root>""");
        m_table.Press();
        m_table.Player.Until(() => long.TryParse(m_table.Text("Plaque/Number").Replace(",", ""), out long shown) && shown > 0.97 * win, () => "no count", 30);
        m_table.Player.Press("Skip");
        m_table.Player.Wait(3);
        Assert.True(m_table.Player.Sees("COLLECT"));
    }

    [Fact]
    public void Five_of_a_kind_is_cheered_and_then_counted()
    {
        m_table.Press("7,10,8,9,10,1,8,10,7,6,10,9,4,10,5");
        m_table.Player.Until(m_table.Game.Root.m_AlertMgr.F_IsHasAlert, () => "no cheer", 20);
        Assert.Equal("", m_table.Text("WinNum"));
        m_table.PlayOut();
        m_table.Settle();
        Assert.Equal($"{m_table.Slots.V_LastWin:n0}", m_table.Text("WinNum"));
    }
}
