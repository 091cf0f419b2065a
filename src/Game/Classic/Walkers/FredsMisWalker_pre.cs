using Game.Classic.PostSpin.Overlays;

namespace Game.Classic.Walkers;

/// <summary>A figure that walks to the left, reel by reel, and turns each cell wild that it stands on.</summary>
public class FredsMisWalker_pre : ReelPiece
{
    public const int ReelCells = 4;

    const float Stride = 180, walkTime = 0.5f, RestTime = 1;

    /// <summary>Moves the figure, and tells of the end of each step by <see cref="WalkEnd"/>.</summary>
    public TweenPosition FredsMisWalkerTp = null!;

    public Sprite Icon = null!;

    FredsMis_pre fatherPre = null!;
    int walkerFrom, walkerNum, walkerNow;

    int Cell => walkerFrom - ReelCells * walkerNow;

    public void InitScr(int cell, int steps, FredsMis_pre bar)
    {
        (walkerFrom, walkerNum, fatherPre) = (cell, steps, bar);
        Icon.Depth = 9 - cell % ReelCells;      // lower figures stand in front
        TurnWild();
        Invoke(steps > 0 ? nameof(WalkStart) : nameof(WalkEnd), steps > 0 ? walkTime : RestTime);
    }

    void TurnWild()
    {
        Send(EM_GAMEEVENT.ChangeIconPicAlpha, $"{Cell}", $"{Wild}");
        Slots.F_SetIconIntByIndex(Cell, Wild);
    }

    void WalkStart()
    {
        FredsMisWalkerTp.From = new(-Stride * walkerNow, 0, 0);
        FredsMisWalkerTp.To = new(-Stride * ++walkerNow, 0, 0);
        FredsMisWalkerTp.ResetToStart();
        FredsMisWalkerTp.PlayForward();
        Play("AudioFredsMisWalk");
    }

    public void WalkEnd()
    {
        if (walkerNow != 0)
            TurnWild();
        Play("WildChanger");
        Invoke(nameof(WalkEndLate), RestTime);
    }

    public void WalkEndLate()
    {
        fatherPre.CreatLockkFredsMisGreen(Cell);
        if (walkerNow < walkerNum)
        {
            Invoke(nameof(WalkStart), walkTime);
            return;
        }
        fatherPre.CreatLockkFredsMisIcon(Cell);
        fatherPre.WalkerEnd();
    }
}
