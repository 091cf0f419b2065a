namespace Server.Machines.Features.Told;

/// <summary>A tall wild breaks, and splashes wilds on the reels beside it. In free spins a wave of two wild reels rolls to the left.</summary>
sealed class Waves : Teller
{
    const int Reels = 5, Rows = 3;

    protected override void Tell(Draft spin)
    {
        if (spin.IsFreeSpin)
        {
            int front = Reels - 1 - spin.FreeSpinsPlayed;
            spin.Put(Symbols.Wild, ((int[])[front, front + 1]).Where(reel => reel is >= 0 and < Reels).SelectMany(spin.Reel));
        }
        else if (spin.Comes("waves", 32.5))
        {
            int[] reel = spin.Reel(spin.Random.Next(Reels)), tall = spin.OneOf(reel, reel[1..], reel[..2]);
            int[] splashed = spin.PickCells(spin.Random.Next(1, 4),
                tall.SelectMany(cell => (int[])[cell - Rows, cell + Rows]).Where(cell => cell is >= 0 and < Reels * Rows));
            spin.Put(Symbols.Wild, tall);
            spin.TurnWild(splashed);
            spin.LetWin([.. tall, .. splashed]);
            spin.Tell(138, tall, splashed);
        }
    }
}
