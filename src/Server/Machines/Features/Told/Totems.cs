namespace Server.Machines.Features.Told;

/// <summary>Free spins with frames, in which the two best symbols also come three cells tall, and every spin has a multiplier.</summary>
sealed class Totems : FramedFreeSpins
{
    const int FirstPiece = 25, Pieces = 3;
    static readonly int[] s_multipliers = [2, 3, 5, 10, 25];

    protected override void Tell(Draft spin)
    {
        for (int cell = 0; cell < spin.Cells.Length; cell++)
            if (spin.Cells[cell] >= FirstPiece)
                spin.CountAs(1 + (spin.Cells[cell] - FirstPiece) / Pieces, [cell]);
        if (!spin.IsFreeSpin)
        {
            Sweep(spin);
            return;
        }
        AddFrames(spin, 1);
        if (spin.IsLastFreeSpin)
            spin.LetWin(spin.TurnWild(FramesOf(spin.State).Keys), Draft.MostOfSmallWin);
        int multiplier = s_multipliers[spin.Weigh(280, 70, 14, 3, 1)];
        spin.Times = multiplier;
        spin.Tell(145, "", FramesOf(spin.State).Keys, IsLast(spin));
        spin.Tell(110, multiplier);
    }
}
