/*
 * Three tricks share this bar, but only the respin keeps anything between spins: the places in its
 * progress are the held reels. Respin fills them with wilds and asks for itself again as long as a
 * reel joins; the first spin without a new one pays and clears them. Expand and Pick are done
 * within one spin.
 */
using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>A reel full of wilds is held for a respin, as is each one that joins it. Single wilds may expand, and three keys open a pick game.</summary>
sealed class HeldReels : Bar
{
    const int Key = Emblem, Tiles = 12, MostHeld = 3;
    const string Name = "respin";

    static readonly int[] s_prizes = [4, 8, 20, 60];

    public override Trick[] Tricks => [new(Name, 132, Respin), new("expand", 106, Expand), new("tiles", 190, Pick)];

    public override string Describe(Machine machine, MachineState state, XElement entry) => $"95:{Held(Kept(state))}";

    static string Held(Progress reels) => reels.Places.Count > 0 ? $"true_{List(reels.Places)}_{Symbols.Wild}" : "false";

    public override void Prepare(Draft spin) => spin.Tell(96, "");

    void Respin(Draft spin)
    {
        Progress reels = Kept(spin.State);
        // The first reel joins without a draw; a second or third has one chance in four per
        // respin. With three held none can join, so the series ends.
        bool joins = reels.Places.Count == 0 || reels.Places.Count < MostHeld && spin.OnceIn(4);
        if (joins)
        {
            reels.Places.AddRange(spin.Pick(1, Enumerable.Range(1, 4).Except(reels.Places)));
            spin.Tell(96, $"{reels.Places[^1]}");
            spin.GoOn(Name, isFree: true);
        }
        int[] wilds = spin.Put(Symbols.Wild, reels.Places.SelectMany(spin.Reel));
        if (!joins)
        {
            // Wins are let through only in the last spin. Clearing before Held is told makes that
            // message \"false\", and leaves the next series to start from no reels.
            spin.LetWin(wilds);
            reels.Clear();
        }
        spin.Tell(95, Held(reels));
    }

    static void Expand(Draft spin)
    {
        // The upper bound is exclusive, so reel 1, 2 or 3 expands.
        int reel = spin.Random.Next(1, 4);
        spin.Put(Symbols.Wild, spin.Pick(1, spin.Reel(reel)));
        spin.LetWin(spin.TurnWild(spin.Reel(reel)));
        spin.Tell(96, $"{reel}_{reel}");
    }

    static void Pick(Draft spin)
    {
        // The value is a prize's place counted from 1: with a stake of 100, 3 pays 20 * 100 =
        // 2000. A 4 can come only through the last entry.
        int won = spin.OneOf(1, 1, 1, 1, 1, 2, 2, 2, 3, spin.OneOf(3, 4));
        spin.Prize = s_prizes[won - 1] * spin.Stake;
        spin.Say("special", $"0,{Key},{string.Join('_', spin.Strew(Key, 3, 3))}");
        spin.Tell(94,
            $"{List(s_prizes.Select(stakes => stakes * spin.Stake))}_{spin.Prize}_{List(Features.Covers.Hide(won, s_prizes.Length, Tiles, spin.Random))}");
    }
}
