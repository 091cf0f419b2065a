using Engine.Widgets;
using Game.Framework.Engine;
using Game.Framework.Reels.Results;
using Game.PlayTypes.Claws;
using Tests.Rig;

namespace Tests.PlayTypes;

public class ClawTests
{
    [Fact]
    public void Whichever_boxes_are_picked_they_show_what_the_server_has_paid()
    {
        using var table = new MachineTable("TigerClaw", 9);
        var random = new Random(1);
        for (int game = 0; game < 4; game++)
        {
            string[] ladder = Ladder();
            table.Play();
            Assert.DoesNotContain(Ladder(), ladder.Contains);       // every stake feeds all rungs
            table.Press("claws");
            table.PlayUntil(() => table.Text("Picks") == "3" && !table.Game.Root.m_AlertMgr.F_IsHasAlert());
            foreach (int box in Enumerable.Range(0, 15).OrderBy(_ => random.Next()).TakeWhile(_ => table.Text("Picks") != "0"))
            {
                table.Player.Wait(0.5f);
                table.Player.Press($"Box{box}");
            }
            table.Player.Until("COLLECT");
            SpinResultData result = NewSlotModel.Instance.spinResult!;
            long lines = result.GetWinLines?.Sum(line => line.reward) ?? 0;
            Assert.Equal($"{result.win - lines:n0}", table.Text("Total"));
            table.PlayOut();
            table.AssertPaid();
        }

        string[] Ladder() => [.. table.One<PlayType_zurevozarer_bonus_pre>().jackpotLabels.Select(label => label.Node.Get<Label>()!.Text)];
    }
}
