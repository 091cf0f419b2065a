/*
 * Gathers the winning cells of a spin from the win lines, the scatter data and the sections sent
 * to several play types. One group of methods turns them into animation orders, win by win;
 * GetAllRewordIcon puts them into a single list for lookups. Cells are worked out anew on each
 * call through the shared NewSlotModel, so they follow its current panel and line table.
 */
using Game.Framework.Engine;
using Game.Framework.Reels.Layouts;

namespace Game.Framework.Reels.Results;

/// <summary>Here: wins and the cells that take part in them.</summary>
public partial class SpinResultData
{
    public List<WinLineInfo>? GetWinLines => _lineInfos;

    public bool CheckHaveScatter => GetPlayByType(PlayType.Type_82_Scatter) != null;

    /// <summary>
    /// A line list counts as soon as it was sent, whatever it holds.
    /// </summary>
    public bool CheckHaveLine => _lineInfos != null || CheckHaveScatter;

    public bool CanPlayWinLine => true;

    /// <summary>The cells of every win that follows a pay line.</summary>
    public List<List<IconAnimInfo>> GetWinLineAnimInfos(AnimType animType)
    {
        var wins = new List<List<IconAnimInfo>>();
        // TableCells is empty for wins in the old form, so those are left out here.
        foreach (WinLineInfo line in _lineInfos ?? [])
            if (line.TableCells is { Count: > 0 } cells)
                wins.Add(IconAnimInfo.Of(cells, animType));
        return wins;
    }

    /// <summary>All wins, the scatters as one more.</summary>
    public List<List<IconAnimInfo>> GetAllLineAnimInfos(AnimType animType)
    {
        List<List<IconAnimInfo>> wins = GetWinLineAnimInfos(animType);
        if (ScatterCells is { Count: > 0 } scatters)
            wins.Add(IconAnimInfo.Of(scatters, animType));
        return wins;
    }

    /// <summary>The wins themselves, each with orders for its symbols.</summary>
    public List<WinLineInfo>? GetDynamicAnimInfos(AnimType animType)
    {
        // Works in place: callers share these win objects, and a later call with another animType
        // replaces the orders an earlier caller sees.
        _lineInfos?.ForEach(line => line.SetIconAnimInfo(animType));
        return _lineInfos;
    }

    /// <summary>All wins, the scatters as one more.</summary>
    public List<WinLineInfo> GetAllWinIcons(AnimType animType)
    {
        // The spread makes a new list, so the scatter win added below doesn't end up in _lineInfos
        // and pile up with each call.
        List<WinLineInfo> wins = [.. GetDynamicAnimInfos(animType) ?? []];
        if (ScatterCells is { Count: > 0 } scatters)
        {
            // With null the constructor reads nothing; SetScatterAnimInfo then marks the win as
            // scatters.
            var win = new WinLineInfo(null);
            win.SetScatterAnimInfo(IconAnimInfo.Of(scatters, animType));
            wins.Add(win);
        }
        return wins;
    }

    List<GridLocation> ScatterCells => Cells(Section(PlayType.Type_82_Scatter, 0));

    /// <summary>Every cell that has won anything.</summary>
    public List<GridLocation> GetAllRewordIcon
    {
        get
        {
            var won = new List<GridLocation>();
            // Cells serves both forms of a win, unlike TableCells.
            _lineInfos?.ForEach(line => Add(line.Cells));
            Add(specialInfo?.scatrerIndexs ?? []);
            Add(Cells(Section(PlayType.Type_124_RewordIcon, 0)));
            // Section 3 names whole columns, so all that FindColIcons gives for each is added.
            foreach (int column in Section(PlayType.Type_137_ColMove, 3)?.Ints() ?? [])
                Add(NewSlotModel.Instance.FindColIcons(column));
            foreach (Fields slots in GetPlayByType(PlayType.Type_138_ChangeLongWild)?.Sections.Each(',') ?? [])
                Add(Cells(slots));
            // With "3~500,8~200" in section 2, the cells of slots 3 and 8 are added.
            Add(PrizeCells(PlayType.Type_187_ZerudaVurur2));
            // These prizes count only if section 1 lists something.
            if (Section(PlayType.Type_189_ZezuriduvazeVuri2, 1) is { Any: true })
                Add(PrizeCells(PlayType.Type_189_ZezuriduvazeVuri2));
            won.AddRange(wildMul81?.indexs ?? []);
            return won;

            void Add(List<GridLocation> cells) => cells.ForEach(cell => CheckAddToResult(won, cell));
        }
    }

    /// <summary>Section 2 lists prizes as slot~...</summary>
    List<GridLocation> PrizeCells(PlayType type) =>
        Section(type, 2) is { } prizes ? GridLocation.Find(prizes.Each('~').Select(prize => prize.Int(0))) : [];

    static List<GridLocation> Cells(Fields? slots) => GridLocation.Find(slots?.Ints() ?? []);

    public void CheckAddToResult(List<GridLocation> resultLs, GridLocation check)
    {
        // GridLocation is a record and compares by value, so a cell shared by two lines is added
        // once.
        if (!resultLs.Contains(check))
            resultLs.Add(check);
    }

    /// <summary>
    /// Builds the whole list anew for each question; when asking about many cells, fetch
    /// GetAllRewordIcon once.
    /// </summary>
    public bool CheckIconColIndexInRewordIcon(GridLocation iconColIndex) => GetAllRewordIcon.Contains(iconColIndex);

    public bool CheckIconColIndexInRewordIcon(int slotIndex) => Cell(slotIndex) is { } cell && CheckIconColIndexInRewordIcon(cell);
}
