namespace Server.Machines.Features.Told;

/// <summary>A tall wild breaks, and splashes wilds on the reels beside it. In free spins a wave of two wild reels rolls to the left.</summary>
sealed class Waves : Teller
{
    const int Reels = 5, Rows = 3;

    protected override void Tell(Telling spin)
    {
        if (spin.IsFreeSpin)
        {
            int front = Reels - 1 - spin.FreeSpinsPlayed;
            spin.Put(((int[])[front, front + 1]).Where(reel => reel is >= 0 and < Reels).SelectMany(spin.Reel), Symbols.Wild);
        }
        else if (spin.Comes("waves", 30))
        {
            int[] reel = spin.Reel(spin.Random.Next(Reels)), tall = spin.OneOf(reel, reel[1..], reel[..2]);
            int[] splashed = spin.Pick(spin.Random.Next(1, 4),
                tall.SelectMany(cell => (int[])[cell - Rows, cell + Rows]).Where(cell => cell is >= 0 and < Reels * Rows));
            spin.Put(tall, Symbols.Wild);
            spin.Count(splashed);
            spin.Play(138, tall, splashed);
        }
    }
}
