using Tests.Rig;

namespace Tests.Classic.Console;

public sealed class BetTests : IDisposable
{
    readonly MachineTable m_table = new();

    public void Dispose() => m_table.Dispose();

    long Total => long.Parse(m_table.Text("TotalBet").Replace(",", ""));

    [Fact]
    public void The_bet_goes_round_the_ladder()
    {
        List<long> ladder = m_table.Game.DB.m_LvDB.m_Multiple;
        int lines = m_table.Slots.V_SelectRuleNum;
        m_table.Slots.F_SetMinBet();

        var up = new List<long>();
        for (int i = 0; i <= ladder.Count; i++)
        {
            up.Add(Total);
            m_table.Player.Wait(1);
            m_table.Player.Press("Add");
        }
        Assert.Equal([.. ladder.Select(bet => bet * lines), ladder[0] * lines], up);

        m_table.Slots.F_SetMinBet();
        m_table.Player.Wait(1);
        m_table.Player.Press("Minus");
        Assert.Equal(ladder[^1] * lines, Total);
        m_table.Player.Press("Minus");
        Assert.Equal(ladder[^2] * lines, Total);
        m_table.Player.Press("MaxBet");
        Assert.Equal(ladder[^1] * lines, Total);
        Assert.Equal("MAX BET", m_table.Text("BetTitle"));
    }

    /// <summary>Who taps in haste to play small doesn't get the highest bet, and the other way round.</summary>
    [Fact]
    public void A_quick_series_of_taps_ends_at_the_end_of_the_ladder()
    {
        List<long> ladder = m_table.Game.DB.m_LvDB.m_Multiple;
        foreach ((string key, long end) in ((string, long)[])[("Minus", ladder[0]), ("Add", ladder[^1])])
        {
            for (int i = 0; i <= ladder.Count; i++)
                m_table.Player.Press(key);
            Assert.Equal(end * m_table.Slots.V_SelectRuleNum, Total);
        }
    }

    [Fact]
    public void A_machine_doesnt_open_with_a_bet_that_takes_nearly_all_coins()
    {
        m_table.Player.Press("MaxBet");
        long coins = m_table.Game.Account.Coins = Total + 1000;
        m_table.Game.DB.m_LvDB.F_SetPlayerPoint(coins);
        m_table.ComeBack();
        Assert.InRange(Total, 1, coins / 10);
    }

    [Fact]
    public void A_spin_is_played_with_the_bet_that_shows()
    {
        m_table.Player.Press("Add");
        long total = Total;

        m_table.Play();

        IReadOnlyDictionary<string, string> sent = m_table.Game.Requests.Last(request => request.Action == "spin").Form;
        Assert.Equal(total, long.Parse(sent["bet"]) * long.Parse(sent["line"]));
    }
}
