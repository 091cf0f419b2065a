using Server.Machines.Bars;

namespace Server.Machines.Features.Told;

/// <summary>
/// Fish are caught from the reels. A bear on the last reel calls them down again, as wilds; eight of them open the game of four jackpots
/// first. They belong to one bet, and fall onto the last three reels. In free spins all wilds multiply, by one number in each spin.
/// </summary>
/// <param name="factors">What they may multiply by.</param>
class Fish(int play, params int[] factors) : Teller
{
    const int Bear = 15, Catch = 16, Full = 8, FirstReel = 2, LastReel = 4;

    /// <summary>Caught at once by who asks for them.</summary>
    const int Many = 5;

    public override string[] Asks => [Draft.Free, "rain"];

    public override string Describe(MachineState state, long stake) => Draft.Entry(play, Four, Four, state.Collected, state.Counts[0]);

    protected override void Tell(Draft spin)
    {
        MachineState state = spin.State;
        if (HasNewBet(spin))
            state.Collected = 0;
        int[] falling = [], caught = [];
        string? game = null;
        int factor = spin.IsFreeSpin ? spin.OneOf(factors) : 1;
        if (state.Collected > 0 && spin.Comes("rain", 25))
        {
            spin.Put(Bear, spin.PickCells(1, spin.Reel(LastReel)));
            int[] first = spin.PickCells(1, spin.Reel(FirstReel));      // where a line soon wins through it
            int[] others = [.. Enumerable.Range(FirstReel, LastReel - FirstReel + 1).SelectMany(spin.Reel).Except(first)];
            falling = [.. first, .. spin.PickCells(state.Collected - first.Length, others)];
            state.Collected = 0;
        }
        else if (spin.IsPaid && spin.Comes(spin.Machine.Text("feature")!, 17))
            caught = spin.Put(Catch, spin.PickCells(Math.Min(Full - state.Collected, spin.IsAsked("") ? 1 + spin.Weigh(5, 1) : Many)));
        state.Collected += caught.Length;
        string collected = $"{state.Collected}" + (caught.Length > 0 ? $"-{Draft.Text(caught)}" : "");
        if (state.Collected == Full)
        {
            (game, long coins) = TierPicks.Play(spin.Stake, spin.Random);
            spin.Show(coins, isJackpot: true);
            state.Collected = 0;
        }
        spin.Tell(play, [state.Bet, Four, collected, .. falling.Length > 0 ? [Land(spin, falling, factor)] : game != null ? ["", game] : (object[])[]]);
        if (falling.Length > 0)
            spin.LetWin(falling);
        if (spin.IsFreeSpin && spin.Find(Symbols.Wild) is var wilds && wilds.Length + falling.Length > 0)
            spin.Say("wildMul81", $"{Draft.Text(spin.TurnWild(wilds, factor))}_{factor}");
    }

    /// <summary>Returns how the game is told where they have fallen.</summary>
    /// <param name="factor">What the spin's wilds multiply by.</param>
    protected virtual string Land(Draft spin, int[] cells, int factor) => Draft.Text(spin.TurnWild(cells, factor));
}
