using Game.Framework.Engine;

namespace Game.PlayTypes.Garden;

/// <summary>Here: the cycle of ten spins and its marked cells. Each bet has its own.</summary>
public partial class PlayType_zezorividirer_collectwildpos_pre
{
    const int MaxTime = 10, Wild = NewSlotConst.IconType_11_Wild;

    /// <summary>The count of spins, its number, and its light at ten.</summary>
    public Node time10Obj = null!, time10EftPre = null!;
    public Label turnTimeLabel = null!;

    /// <summary>Around a marked cell; over a rose that lands, over a cell that turns wild, and around a wild that wins.</summary>
    public Template? wildBorder, roseLands, wildAppears, wordFrame;

    /// <summary>Holds the borders of the marked cells.</summary>
    public Node turnBorders = null!;

    readonly Dictionary<long, (int Time, List<int> Cells)> _betWildPosInfoMap = [];
    readonly OrderedDictionary<int, Node> _turnWildPos = [];
    readonly List<Node> m_wordFrames = [];
    long _curBet, _resultMapBet;
    int _curTime;

    /// <param name="saved">For each bet "bet-count-cells", joined by "|".</param>
    void ReadCycles(string saved)
    {
        foreach (Fields cycle in new Fields(saved, '|', "cycles").Each('-'))
            _betWildPosInfoMap[cycle.Long(0)] = (cycle.Int(1), cycle.Split(2).Ints());
        ForgetEnded();
    }

    /// <summary>The wilds of a cycle that is over lie there until the reels turn.</summary>
    void ForgetEnded()
    {
        foreach ((long bet, (int time, _)) in _betWildPosInfoMap)
            if (time == MaxTime)
                _betWildPosInfoMap.Remove(bet);
    }

    void UpdateCurWildPosInfo() => _betWildPosInfoMap[_curBet] = (_curTime, [.. _turnWildPos.Keys]);

    /// <summary>That of the bet that is chosen now.</summary>
    void ShowCycle()
    {
        _curBet = Model.curSelMult;
        Clear(m_wordFrames);
        CleanBorders();
        (int time, List<int> cells) = _betWildPosInfoMap.GetValueOrDefault(_curBet, (0, []));
        cells.ForEach(AddTurnWildBorder);
        if (cells.Count > 0 && _curBet == _resultMapBet)
            CheckAddWildWordFrameAni();
        UpdateTime(time);
    }

    void UpdateTime(int time) => turnTimeLabel.Text = (_curTime = time).ToString();

    void CountSpin()
    {
        UpdateTime(_curTime % MaxTime + 1);
        if (_curTime != MaxTime)
            return;
        Sound("Spin10Clip");
        Restart(time10EftPre);
    }

    void MarkRoses(int colIndex)
    {
        foreach ((int cell, _) in Landed(colIndex).Where(landed => landed.Icon.GetIconIndex() == PrizeSymbol))
        {
            Sound("CollectIconAppearClip");
            Put(roseLands, cell, Layer200, -5, "roseLands_")?.Destroy(0.75f);
            if (Record?.turnWildPos?.Contains(cell) == true)
                AddTurnWildBorder(cell);
        }
    }

    /// <summary>All borders begin anew, to shine in step.</summary>
    void AddTurnWildBorder(int cell)
    {
        if (_turnWildPos.ContainsKey(cell) || Put(wildBorder, cell, turnBorders, name: "TurnWildBorder") is not { } border)
            return;
        _turnWildPos[cell] = border;
        foreach (Node each in _turnWildPos.Values)
            Restart(each);
    }

    void CleanBorders()
    {
        Clear([.. _turnWildPos.Values]);
        _turnWildPos.Clear();
    }

    /// <summary>Returns the seconds that it takes.</summary>
    float TurnWild(List<int> cells)
    {
        const float Seconds = 0.75f;
        cells = cells.FindAll(cell => slotView.GetIconByIndex(cell) != null);
        foreach (int cell in cells)
        {
            Sound("ChangeWildClip");
            Put(wildAppears, cell, Layer200, -5, "wildAppears_")?.Destroy(Seconds);
            After(0.55f, () => slotView.ChangeSlotIcon(cell, Wild));
        }
        if (cells.Count == 0)
            return 0;
        After(Seconds, CheckAddWildWordFrameAni);
        return Seconds;
    }

    void CheckAddWildWordFrameAni() => m_wordFrames.AddRange((Result?.GetAllRewordIcon ?? [])
        .Where(cell => slotView.GetIconByIconColIndex(cell)?.GetIconIndex() == Wild)
        .Select(cell => Put(wordFrame, Model.TramsfornIconColIndex(cell), Layer200, -2, "WildWordFrame")).OfType<Node>());
}
