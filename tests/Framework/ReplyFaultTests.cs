using Tests.Rig;

namespace Tests.Framework;

/// <summary>What a reply says, or fails to say, never keeps the reels turning.</summary>
public class ReplyFaultTests
{
    [Theory]
    [InlineData("PearlPalace")]
    [InlineData("CosmicFortune")]
    public void The_reels_stop_on_a_broken_result(string machine)
    {
        const string Icons = "icons='1,2,3,4,5,6,7,8,9,10,1,2,3,4,5'";
        using var table = new MachineTable(machine);
        foreach (string result in (string[])
        [
            "icons='1,2,x,4'", $"{Icons} win='many'", $"{Icons} line='3,x'", $"{Icons} line='0,13'", $"{Icons} special='0'",
            $"{Icons} play='12345:1;abc;901:x'", $"{Icons} speedUpReel='x' speedUpVoice='y' isExpWild='z' wildMul81='?'",
        ])
        {
            table.Game.Reply("spin", $"<root><result {result}/></root>");
            int spins = table.Spins;
            table.Press();
            table.PlayUntil(() => table.Spins > spins && table.IsReady);
            Assert.True(table.Game.Errors.Count <= 1, $"{result}: {string.Join('\n', table.Game.Errors)}");
            table.Game.Forgive("can't be read");
        }
    }

    [Fact]
    public void A_spin_without_a_catch_can_be_read()
    {
        using var table = new MachineTable("PolarCatch");
        for (int i = 0; i < 3; i++)
        {
            table.Press();
            table.PlayUntil(() => table.Spins > i && table.IsReady);
        }
        Assert.None(table.Game.Errors);
    }
}
