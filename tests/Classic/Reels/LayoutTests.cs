using Game.Classic.PostSpin;
using Tests.Rig;

namespace Tests.Classic.Reels;

public class LayoutTests
{
    [Theory]
    [InlineData("PearlPalace", 15)]
    [InlineData("DragonTemple", 20)]
    [InlineData("ShamrockFields", 25)]
    [InlineData("BlossomPeak", 19)]
    [InlineData("BigTop", 15)]
    public void The_cells_of_a_winning_line_come_to_life_on_every_layout(string machine, int cells)
    {
        using var table = new MachineTable(machine, level: 12);
        int alive = 0;
        table.Look = () => alive = Math.Max(alive, table.World.Find("LinePanel")!.GetAllInChildren<RewardBoxNew_pre>().Count(box => box.Node.Active));

        table.Play(string.Join(',', Enumerable.Repeat(5, cells)));

        Assert.InRange(alive, 5, cells);
        table.AssertPaid();
    }
}
