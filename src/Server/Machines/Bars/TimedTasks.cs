namespace Server.Machines.Bars;

/// <summary>
/// One task after another: spin, win, collect. Each pays back a share of what was staked on it, so no bet is better than another:
/// more for who is in time, or whatever a wheel makes of it.
/// </summary>
sealed class TimedTasks(bool hasWheel) : Bar
{
    const int Spins = 21, Wins = 22, Seconds = 300;
    const double Share = 0.05, InTime = 0.02, WheelShare = 0.115;

    static readonly (int Kind, int Needed)[] s_tasks = [(3, 36), (Wins, 12), (Spins, 30), (1, 30)];

    /// <summary>What the wheel's segments make of the prize, 1 on average; the highest is the surprise.</summary>
    static readonly double[] s_wheel = [0.5, 1, 0.4, 1.5, 0.6, 0.8, 3, 0.5, 0.7];

    public override Trick[] Tricks => [new("task", 0, Finish)];

    public override string Query(MachineState state, long bet, DateTime now) => "169:" + Stand(Kept(state), now);

    static string Stand(Progress task, DateTime now)
    {
        (int kind, int needed) = s_tasks[task.Step];
        if (task.Worth == 0)        // the clock starts with the first spin
            task.Until = now.AddSeconds(Seconds);
        return $"{Math.Max(0, (int)(task.Until - now).TotalSeconds)}_{kind}_{task.Count}_{needed}";
    }

    void Finish(Draft spin)
    {
        Progress task = Kept(spin.State);
        Stand(task, spin.Now);
        task.Worth += (s_tasks[task.Step].Needed - task.Count) * spin.Stake;
        task.Count = s_tasks[task.Step].Needed;
    }

    public override void Review(Draft spin)
    {
        Progress task = Kept(spin.State);
        if (spin.IsFreeSpin)        // the task waits, and is there again afterwards
        {
            spin.Tell(169, Stand(task, spin.Now));
            return;
        }
        (int kind, int needed) = s_tasks[task.Step];
        int[] cells = spin.Find(kind);
        int more = kind switch { Spins => 1, Wins => spin.Win > 0 ? 1 : 0, _ => cells.Length };
        int most = spin.IsPlain ? needed : needed - 1;
        task.Count = Math.Min(most, task.Count + more);
        string stand = Stand(task, spin.Now);
        task.Worth += spin.Stake;
        if (cells.Length > 0)
            spin.Say("collect169", List(cells));
        spin.Tell(169, task.Count < needed ? stand : $"{stand}_{Pay(spin, task)}");
    }

    string Pay(Draft spin, Progress task)
    {
        (long staked, int next) = (task.Worth, (task.Step + 1) % s_tasks.Length);
        task.Clear();
        task.Step = next;
        if (!hasWheel)
        {
            long bonus = (long)(staked * InTime), paid = spin.Now <= task.Until ? bonus : 0;
            return $"{spin.Prize += (long)(staked * Share) + paid}_{paid}_{bonus}";
        }
        long[] coins = [.. s_wheel.Select(factor => Round(staked * WheelShare * factor))];
        int stop = spin.Random.Next(coins.Length);
        return $"{spin.Prize += coins[stop]}_0_0_{List(coins.Select(each => each == coins.Max() ? -1 : each))}_{stop}";
    }

    /// <summary>Rounds to what the wheel can write: whole thousands or millions.</summary>
    static long Round(double coins)
    {
        long unit = coins < 1e3 ? 10 : coins < 1e6 ? 1000 : 1_000_000;
        return (long)Math.Max(1, Math.Round(coins / unit)) * unit;
    }
}
