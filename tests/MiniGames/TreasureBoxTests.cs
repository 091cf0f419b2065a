using Engine.Content;
using Tests.Rig;

namespace Tests.MiniGames;

/// <summary>The pages of treasure boxes and what belongs to them.</summary>
public sealed class TreasureBoxTests : IDisposable
{
    readonly MachineTable m_table = new("SecretGarden", 30);

    public void Dispose() => m_table.Dispose();

    [Fact]
    public void The_pages_explain_themselves()
    {
        m_table.Player.Wait(2);
        m_table.Player.Press("BoxMark");
        m_table.Player.Press("Help");
        m_table.Player.Until("TREASURE BOXES");
    }

    [Fact]
    public void The_settlement_counts_the_win_of_the_last_game()
    {
        m_table.Press(m_table.Blank);
        m_table.PlayOut();
        m_table.PressTold("152:0_0_1___500_3", m_table.Icons(0, [], 20));
        m_table.PlayOut();
        m_table.Game.Root.m_AlertMgr.F_ShowAlert(Assets.Template("Bonus/BoxSettlement"));
        m_table.PlayUntil(() => m_table.Player.Sees("1,500"));
        m_table.Player.Press("COLLECT");
        m_table.PlayUntil(() => m_table.Heard.Lines.Contains("StartAddGold 1500 1"));
    }
}
