using Game.Framework.Engine;
using Game.Framework.Reels.Layouts;

namespace Game.Framework.Reels.Results;

/// <summary>
/// A win: a stretch of a pay line, or cells that the server lists itself (the old form, which has no line).
/// </summary>
public class WinLineInfo
{
    /// <summary>Place in the table of pay lines; -1 for the old form.</summary>
    public int cfgIndex;

    public int startIndexInSlot;

    /// <summary>Cells that win, counted from the line's first.</summary>
    public int serialCount;

    public long reward;
    public List<IconAnimInfo> lineIconAmiInfo = [];
    public List<IconAnimInfo> scatterIconAmiInfo = [];

    // the old form
    public string oldVersionRewordLine = ""; // its cells, joined by "_"
    public bool isLineIcon;
    public int lineIconIndex = -1; // symbol
    public int lineIconNum; // number of cells
    public string lineIconBonus = ""; // what it wins, as written on the screen
    public string lineIconInfo = "";

    /// <summary>No line at all, but the scatters that have won.</summary>
    public bool isScatterInfo;

    public WinLineInfo(string? dataStr)
    {
        if (dataStr is null)
            return;
        var parts = new Fields(dataStr, ',', "line");
        cfgIndex = parts.Int(0) - 1;
        if (cfgIndex >= 0)
        {
            startIndexInSlot = parts.Int(1);
            serialCount = parts.Int(2);
            reward = parts.Long(3);
        }
        else if (IsOldVersionLine)
        {
            isLineIcon = true;
            lineIconIndex = parts.Int(1);
            oldVersionRewordLine = parts[2];
            lineIconNum = parts[2].Split('_').Length;
            if (parts.Count > 3)
                lineIconBonus = parts.Long(3).ToString("n0");
            if (parts.Count == 5)
                lineIconInfo = parts[4];
        }
    }

    public bool IsOldVersionLine => cfgIndex == -1;

    /// <summary>The win reaches the last column.</summary>
    public bool IsOldVersionFiveOfKinds
    {
        get
        {
            NewSlotModel model = NewSlotModel.Instance;
            return IsOldVersionLine && OldSlots is [.., int last] && model.FindIconColIndex(last)?.colIndex == model.ColCount - 1;
        }
    }

    /// <summary>The cells that win, for both forms.</summary>
    internal List<GridLocation> Cells => IsOldVersionLine ? GridLocation.Find(OldSlots) : TableCells;

    internal List<GridLocation> TableCells =>
        cfgIndex < 0 ? [] : NewSlotModel.Instance.lineConfigInfo?.GetLineIconDatasByIndex(cfgIndex, serialCount) ?? [];

    List<int> OldSlots => new Fields(oldVersionRewordLine, '_', "line").Ints();

    public void SetIconAnimInfo(AnimType animType)
    {
        List<GridLocation> cells = Cells;
        if (cells.Count > 0 || IsOldVersionLine)
            lineIconAmiInfo = IconAnimInfo.Of(cells, animType);
    }

    public void SetScatterAnimInfo(List<IconAnimInfo> scatterIcons)
    {
        isScatterInfo = true;
        cfgIndex = -1;
        scatterIconAmiInfo = scatterIcons;
    }
}
