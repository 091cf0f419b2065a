using Tests.Rig;

namespace Tests.Whole;

/// <summary>
/// Every machine of the lobby plays each of its rounds to the end, whatever is pressed in its popups and games, and one tune at a time.
/// </summary>
public class EveryMachineTests
{
    public static TheoryData<string> Machines =>
        [.. new DirectoryInfo(Path.Combine(GameRig.Content, "machines")).GetDirectories().Select(folder => folder.Name).Order()];

    /// <summary>What was seen while each machine played, also what is no fault.</summary>
    static readonly string s_findings = Path.Combine(GameRig.Packages, "..", "motion");

    [Theory]
    [MemberData(nameof(Machines))]
    public void Rounds_end_and_the_coins_agree(string name)
    {
        using var table = new MachineTable(name, 200, account => account.Coins = 5_000_000_000) { IsCareless = true };
        table.Look = () => Assert.True(table.Tunes.Length < 2, $"at once: {string.Join(", ", table.Tunes)}");
        var motion = new MotionFaults(table.Game, () => table.IsReady || table.Console.SpinBoxCanSpin);
        table.Game.Watch = motion.Look;
        foreach (string round in (string[])["", .. table.Machine.Names, table.Blank])
        {
            motion.Begin(round);
            table.Play(round);
            for (int exits = 0; !table.IsReady; exits++)
            {
                Assert.True(exits < 5, $"no way back after {round}");
                table.ComeBack();       // a popup has led him out of the machine
                table.PlayOut();
            }
            long shown = table.SettledCoins, known = table.Game.DB.m_LvDB.V_GetNowPoint, coins = table.Game.Account.Coins;
            Assert.True(coins == known && coins == shown, $"after {round} the server has {coins:n0} coins, the game {known:n0}, the screen {shown:n0}");
            Assert.Empty(table.Game.Errors);
        }
        Directory.CreateDirectory(s_findings);
        File.WriteAllLines(Path.Combine(s_findings, name + ".txt"), motion.Faults);
    }
}
