using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>
/// Tokens move the player from reward to reward: coins and free spins in turn, and a pick game at the end. They are played with the
/// average bet of the tokens that led there.
/// </summary>
/// <param name="isBoard">Seven rewards on a board, not five along a bar.</param>
sealed class MoveBar(bool isBoard) : Bar
{
    const int FreeSpins = 8, PickStakes = 4, Picks = 9;

    static readonly int[] s_factors = [2, 3, 5];

    int Type => isBoard ? 195 : 57;
    int Steps => isBoard ? 7 : 5;
    int Needed => isBoard ? 10 : 12;

    public override Trick[] Tricks =>
        [new("move", 10, Move), .. Enumerable.Range(1, Steps).Select(step => new Trick($"step-{step}", 0, spin => Reach(spin, step)))];

    public override string Describe(Machine machine, MachineState state, XElement entry) => $"{Type}:{Needed}_{Kept(state).Count}_{Kept(state).Step}";

    void Reach(Draft spin, int step)
    {
        Progress way = Kept(spin.State);
        (way.Step, way.Count, way.Worth) = (step - 1, Needed - 1, (Needed - 1) * spin.State.Bet);
        Move(spin);
    }

    void Move(Draft spin)
    {
        Progress way = Kept(spin.State);
        int[] cells = spin.Strew(Token, 1, 2);
        way.Count += cells.Length;
        way.Worth += cells.Length * spin.State.Bet;
        string play = $"{(isBoard ? List(Enumerable.Repeat(Needed, Steps)) : Needed)}_{way.Count}_{way.Step}_{List(cells)}";
        if (way.Count >= Needed)
        {
            long bet = way.Worth / way.Count;
            play += $"_{++way.Step}_{Reward(spin, way.Step, bet)}";
            way.Step %= Steps;
            way.Count = isBoard && way.Step > 0 ? way.Count - Needed : 0;
            way.Worth = way.Count * bet;
        }
        spin.Tell(Type, play);
    }

    string Reward(Draft spin, int step, long bet)
    {
        long stake = bet * spin.Machine.Lines.Count;
        if (step == Steps)
        {
            int won = spin.OneOf(1, 1, 1, 2, 2, 3), factor = s_factors[won - 1];
            spin.Prize = PickStakes * stake * factor;
            IEnumerable<int> covers = Features.Covers.Hide(won, s_factors.Length, Picks, spin.Random).Select(kind => s_factors[kind - 1]);
            return $"{PickStakes * stake}_{factor}_0_{List(covers)}";
        }
        if (step % 2 == 1)
            return $"{spin.Prize = (step + 2) * stake}";
        (spin.FreeSpins, spin.NextBet) = (FreeSpins, bet);
        return $"{bet}_{FreeSpins}";
    }
}
