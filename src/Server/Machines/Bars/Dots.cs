/*
 * Counts tokens per bet and turns each full count into a higher multiplier, which the next free
 * spins won at that bet use up. Collect changes the count during the spin's trick; Review runs
 * after it, once the symbols are final, and either reports the standing or hands the multiplier
 * over. Step is one less than the multiplier.
 */
using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>Ten tokens raise the multiplier of the next free spins. Every bet has its own.</summary>
sealed class Dots : Bar
{
    const int Needed = 10, Most = 7, Type = 161;
    const string Name = $"{nameof(Dots)} ";

    public override Trick[] Tricks => [new("tokens", 8, spin => Collect(spin, 1)), new("dots", 0, spin => Collect(spin, Needed))];

    static Progress Of(MachineState state) => state.Bars.Of(Name + state.Bet);

    static string Stand(Progress dots) => $"{dots.Count}_{dots.Step + 1}";

    public override string Describe(Machine machine, MachineState state, XElement entry)
    {
        Progress dots = Of(state);
        // The rest of the key after the prefix is the bet, so each bet played so far is listed.
        return Draft.Entry(Type, dots.Count, Times(dots),
            state.Bars.Kept.Where(kept => kept.Key.StartsWith(Name)).Select(kept => $"{kept.Key[Name.Length..]}-{kept.Value.Count}-{Times(kept.Value)}"));

        // free spins that wait have taken theirs with them
        int Times(Progress bar) => bar == dots && state.FreeLeft > 0 ? state.FreeTimes : bar.Step + 1;
    }

    static void Collect(Draft spin, int count)
    {
        Progress dots = Of(spin.State);
        spin.Strew(Token, 1, 1);
        dots.Count += count;
        // Tokens beyond the tenth are dropped, and Step stops at 6, which is times 7.
        if (dots.Count >= Needed)
            (dots.Count, dots.Step) = (0, Math.Min(dots.Step + 1, Most - 1));
    }

    /// <summary>Free spins take the multiplier with them.</summary>
    public override void Review(Draft spin)
    {
        if (spin is { IsFreeSpin: true, IsLastFreeSpin: false })
            return;
        Progress dots = Of(spin.State);
        if (!spin.WinsFreeSpins)
        {
            spin.Tell(Type, Stand(dots));
            return;
        }
        spin.FreeTimes = dots.Step + 1;
        // Only the multiplier starts over, the tokens stay: with Step 2 and 4 tokens, the free
        // spins get times 3 and the bar goes on at 4 tokens and times 1.
        dots.Step = 0;
        spin.Tell(Type, dots.Count, spin.FreeTimes, spin.FreeTimes);
    }
}
