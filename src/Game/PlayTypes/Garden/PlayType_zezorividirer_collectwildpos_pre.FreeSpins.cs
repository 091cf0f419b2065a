using System.Numerics;

namespace Game.PlayTypes.Garden;

/// <summary>Here: free spins, in which borders move to the cells that will turn wild.</summary>
public partial class PlayType_zezorividirer_collectwildpos_pre
{
    /// <summary>The number of wilds that the wheel has given for free spins.</summary>
    public int freespinWildCount;

    public Vector3 slotView_Freespin_toPos = new(0, 31, -10), slotView_Freespin_toScale = new(1.04f);

    /// <summary>Away during the free spins, and shown only then.</summary>
    public Node jackpotObj = null!, activeMoveTips = null!;

    /// <summary>The flash with which a border arrives, and the frame that stays.</summary>
    public Template? borderEftPre, borderFrame;

    readonly List<Node> _freespinBorder = [], _freespinBorderFrameAniLs = [];
    bool isInFreespin, _hadHideGrayInFreespin;

    /// <summary>Seconds that the first spin waits for the reels when the machine was entered during free spins.</summary>
    float initThenEnterFreespinCost;

    /// <summary>Returns the seconds that it takes.</summary>
    float OnEnterFreespin(float duration)
    {
        if (isInFreespin)
            return 0;
        isInFreespin = true;
        GenerateFreespinBorder(freespinWildCount);
        ShowBeam();
        MoveReels(slotView_Freespin_toPos, slotView_Freespin_toScale, duration, null);
        return duration;
    }

    const float ExitTime = 0.8f;

    void OnOuterFreespin(float duration)
    {
        isInFreespin = false;
        MoveReels(slotView_toPos, slotView_toScale, duration, () =>
        {
            ShowBeam();
            Clear(_freespinBorder);
            Clear(_freespinBorderFrameAniLs);
        });
    }

    void MoveReels(Vector3 place, Vector3 scale, float duration, Action? then)
    {
        jackpotObj.SetActive(!isInFreespin);
        time10Obj.SetActive(!isInFreespin);
        slotView.PanelMoveAndScale(place, scale, duration, then);
    }

    void ShowBeam()
    {
        SetUnLockTipsState();
        activeMoveTips.SetActive(isInFreespin);
        foreach (Node usual in new[] { turnBorders, roseMark, boxMark })
            usual.SetActive(!isInFreespin);
    }

    void GenerateFreespinBorder(int count)
    {
        int[] cells = [.. Enumerable.Range(0, slotView.slotColumns.Sum(column => column.rowCount))];
        World.Random.Shuffle(cells);
        _freespinBorder.AddRange(cells.Take(count).Select(cell => Put(wildBorder, cell, Layer200, name: "FreespinWildBorder_")).OfType<Node>());
    }

    void OnFreespinBorderMove()
    {
        foreach ((Node border, int cell) in _freespinBorder.Zip(Record?.freespinWildPos?.Distinct() ?? []))
            FreespinBorderMoveTo(border, cell, 1);
    }

    void FreespinBorderMoveTo(Node border, int cell, float duration)
    {
        Sound("BorderMoveClip");
        border.MoveTo(Place(cell, Layer200) with { Z = border.Z }, duration, Ease.InOutSine);
        border.ScaleTo(new(1.2f), duration * 0.25f);
        After(duration * 0.75f, () => border.ScaleTo(Vector3.One, duration * 0.25f));
        After(duration, () =>
        {
            Put(borderEftPre, cell, Layer200, -5, "borderLocks_")?.Destroy(2);
            Sound("BorderLockClip");
            if (Put(borderFrame, cell, Layer200, -1, "FreespinBorderFrame") is { } frame)
                _freespinBorderFrameAniLs.Add(frame);
            _freespinBorderFrameAniLs.ForEach(Restart);
        });
    }
}
