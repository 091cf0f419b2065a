namespace Server.Events;

/// <summary>How far a player has come on this week's trip.</summary>
public sealed class Voyage
{
    /// <summary>Each level of difficulty multiplies tasks, coins and love points.</summary>
    public static readonly int[] Factors = [1, 2, 4];

    internal const int FinalLove = 100;

    /// <summary>The Monday after it.</summary>
    public DateTime Ends;

    /// <summary>The measure of its tasks and prizes, fixed when it begins.</summary>
    public long Unit;

    /// <summary>A machine for each stage.</summary>
    public List<int> Machines = [];

    /// <summary>Stages done, which is also the number of the open one.</summary>
    public int Stage;

    /// <summary>Chosen for the open stage; 0 until then.</summary>
    public int Factor;

    /// <summary>The last spin in the open stage's machine was one of the trip.</summary>
    public bool IsPlayed;

    /// <summary>What is done of each task.</summary>
    public long[] Progress = new long[3];

    public long Love;

    internal bool IsOver => Stage >= Machines.Count;

    internal long FinalBonus => 400 * Unit;

    internal long CoinsOf(int stage, int factor) => (15 + 5 * stage) * factor * Unit;

    internal static int LoveOf(int stage, int factor) => (10 + 5 * stage) * factor;

    /// <summary>What the open stage asks for.</summary>
    internal (string Text, long Amount)[] Tasks()
    {
        long spins = (8 + 2 * Stage) * Factor, wins = (3 + Stage) * Factor, coins = spins * Players.Purse.StakeOf(Unit);
        return [($"Spin {spins} times", spins), ($"Win on {wins} spins", wins), ($"Win {coins:n0} coins", coins)];
    }

    internal bool IsStageDone => Factor > 0 && Tasks().Zip(Progress).All(task => task.Second >= task.First.Amount);

    /// <summary>Opens the next stage; the last one adds the final bonus.</summary>
    /// <returns>What the finished one pays.</returns>
    internal (long Coins, int Love) FinishStage()
    {
        (long coins, int love) = (CoinsOf(Stage, Factor), LoveOf(Stage, Factor));
        (Stage, Factor) = (Stage + 1, 0);
        if (IsOver)
            (coins, love) = (coins + FinalBonus, love + FinalLove);
        Love += love;
        return (coins, love);
    }

    internal bool IsOpen(long machine) => !IsOver && Machines[Stage] == machine;

    /// <summary>0 locked, 1 open, 2 done.</summary>
    internal string WriteStatus() => string.Join(',', Machines.Select((machine, stage) => $"{machine}-{Math.Sign(Stage - stage) + 1}"));
}
