using Game.Framework.Engine;
using Game.Framework.Engine.Views;
using Game.Framework.Reels.Actions;

namespace Game.PlayTypes;

/// <summary>A column full of wilds that walks one reel to the left in every free spin, and from the first back to the last.</summary>
public sealed class WalkingWildColumn
{
    const int Reels = 5;
    const float StepSeconds = 0.6f;

    readonly ColunmMove _moveAction = new();
    readonly Waits m_waits = new();
    Node? _cloneColObj;

    /// <summary>The reel of its next step, counted from 1.</summary>
    int _curMoveColIndex = Reels;

    /// <summary>The machine is entered, perhaps in the middle of free spins.</summary>
    public void Restore(NewSlotView reels)
    {
        if (NewSlotCtrl.IsInFreeSpin)
            GenerateMoveCol(reels, Reels - NewSlotCtrl.FreeSpinCurTime % Reels);
    }

    public void OnSpinStart(NewSlotView reels)
    {
        if (!NewSlotCtrl.IsInFreeSpin)
            CleanMoveCol();
        else if (_cloneColObj is null)
            GenerateMoveCol(reels, Reels);
    }

    /// <summary>Returns the seconds that the reels roll on for its step.</summary>
    public float OnResult(NewSlotView reels)
    {
        if (_cloneColObj is not { } column)
            return 0;
        m_waits.After(0.1f, () => PlayColMove(reels, column));
        return 0.9f;
    }

    void GenerateMoveCol(NewSlotView reels, int reel)
    {
        _curMoveColIndex = reel;
        _cloneColObj = _moveAction.CloneColumn(reel - 1, reels.slotColumns[reel - 1], $"{NewSlotConst.IconType_11_Wild}", getFromCache: false);
    }

    void PlayColMove(NewSlotView reels, Node column)
    {
        _moveAction.MoveColumnTo(column, reels.slotColumns[_curMoveColIndex - 1], StepSeconds, 0);
        _curMoveColIndex = _curMoveColIndex > 1 ? _curMoveColIndex - 1 : Reels;
        NewSlotCtrl.PlaySound("FreespinMove", needStopPreClip: false);
        m_waits.After(StepSeconds, () => NewSlotCtrl.PlaySound("FreespinMoveStop", needStopPreClip: false));
    }

    public void CleanMoveCol()
    {
        m_waits.End();
        FunctionUtil.DestroyObj(ref _cloneColObj);
    }
}
