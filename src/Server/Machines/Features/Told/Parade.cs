namespace Server.Machines.Features.Told;

/// <summary>
/// Reels full of one sweet come together under a huge one, and win on every line as if they began on the left. Coins are a game beside it.
/// </summary>
sealed class Parade : Teller
{
    const int Apart = 1, InRow = 2;

    /// <summary>The symbols that come as huge ones.</summary>
    static readonly int[] s_sweets = [7, 8, 9];

    static readonly int[][] s_three = [[0, 2, 4], [0, 2, 3], [0, 3, 4], [1, 2, 4], [1, 3, 4], [1, 2, 3], [2, 3, 4]],
        s_more = [[0, 2, 3, 4], [1, 2, 3, 4], [0, 2, 3, 4], [1, 2, 3, 4], [0, 1, 2, 3, 4]];

    public override string[] Asks => ["parade", "great-parade", "coins", "jackpot"];

    public override string Describe(MachineState state, long stake) => CoinDrop.Describe();

    protected override void Tell(Draft spin)
    {
        if (!spin.IsPaid)
            return;
        if (spin.Comes("great-parade", 900))
            March(spin, spin.OneOf(s_more));
        else if (spin.Comes("sugar-parade", 95) || spin.IsAsked("parade"))
            March(spin, spin.OneOf(s_three));
        else
            CoinDrop.Play(spin, coins: 9, jackpots: 300);
    }

    static void March(Draft spin, int[] reels)
    {
        int symbol = spin.OneOf(s_sweets);
        spin.DrawPlain();
        spin.Put(symbol, reels.SelectMany(spin.Reel));
        bool isApart = reels[^1] - reels[0] >= reels.Length;
        long coins = spin.Machine.Pay(symbol, reels.Length) * spin.Stake;
        if (reels.Length < spin.Starts.Length - 1)
            spin.Coins += coins;        // all five win on the lines themselves
        spin.Tell(137, isApart ? Apart : InRow, reels[2..], symbol, reels, coins);
    }
}
