namespace Server.Machines.Features.Told;

/// <summary>A fourth reel multiplies what the other three win, or adds a jackpot to it.</summary>
sealed class RewardReel : Teller
{
    static readonly int[] s_jackpots = [20, 60, 400], s_rewards = [1, 2, 4, 10, 25, -1, -2, -3];

    public override string[] Asks => ["jackpot"];

    public override string Describe(MachineState state, long stake) => Draft.Entry(171, Three, s_jackpots);

    protected override void Tell(Draft spin)
    {
        bool isAsked = spin.IsAsked("reward-reel") || spin.IsAsked("jackpot");
        if (isAsked)
            spin.Put(5, spin.Machine.Lines[0].Cells);
        bool wins = new Deal(spin.Machine, 1, 0, spin.ToSpin(), spin.Random).Win > 0;
        int reward = spin.IsAsked("jackpot") ? -2 : isAsked ? 4 : s_rewards[spin.Weigh(3600, 900, 200, 40, 8, 20, 5, 1)];
        if (reward < 0 && !wins)
            reward = 1;
        long jackpot = reward < 0 ? s_jackpots[-reward - 1] * spin.Stake : 0;
        spin.Times = Math.Max(1, reward);
        spin.Show(jackpot, jackpot > 0);
        if (reward > 0)
            spin.Tell(127, reward);
        spin.Tell(171, Three);
        spin.Tell(172, reward, jackpot);
    }
}
