using Game.Framework.Engine.PlayData;

namespace Game.Framework.Reels.Results;

/// <summary>Here: what the result says to the machine's play types.</summary>
public partial class SpinResultData
{
    /// <summary>The first entry for a play type, as it was sent.</summary>
    public PlayInfo? GetPlayByType(PlayType type) => _playInfos?.Find(play => play.type == type);

    /// <summary>The decoded entries for a play type.</summary>
    public List<PlayTypeParseBase> GetPlayTypeParseData(PlayType playType) => _playTypeParseData.FindAll(data => data.playType == playType);

    public PlayTypeParseBase? GetOnePlayTypeParseData(PlayType playType) => _playTypeParseData.Find(data => data.playType == playType);

    /// <summary>The first decoded entry of a kind.</summary>
    public T? Play<T>() where T : PlayTypeParseBase => _playTypeParseData.OfType<T>().FirstOrDefault();

    /// <summary>The first decoded entry for each play type.</summary>
    public IEnumerable<PlayTypeParseBase> FirstRecords => _playTypeParseData.DistinctBy(data => data.playType);

    public void AddPlayTypeData(PlayTypeParseBase data) => _playTypeParseData.Add(data);

    public void RemovePlayTypeData(PlayType playType) => _playTypeParseData.RemoveAll(data => data.playType == playType);

    /// <summary>What stands on a symbol, or null.</summary>
    public string? GetIconLabel(int slotIndex)
    {
        foreach (PlayTypeParseBase data in _playTypeParseData)
            if (data.GetIconLableStr(slotIndex) is { Length: > 0 } label)
                return label;
        return null;
    }

    public string? GetIconLabel(GridLocation gridIndex) => GetIconLabel(Slot(gridIndex));

    public string? GetIconLabel(int colIndex, int rowIndex) => GetIconLabel(new GridLocation(colIndex, rowIndex));

    /// <summary>What a symbol is worth: coins, -1 to -4 for a jackpot, or 0.</summary>
    public long GetIconLabelValue(int slotIndex)
    {
        foreach (PlayTypeParseBase data in _playTypeParseData)
            if (data.GetIconLableValue(slotIndex) is var value && value != PlayTypeParseBase.LableValueNoneDefault)
                return value;
        return 0;
    }

    public long GetIconLabelValue(GridLocation gridIndex) => GetIconLabelValue(Slot(gridIndex));

    public long GetIconLabelValue(int colIndex, int rowIndex) => GetIconLabelValue(new GridLocation(colIndex, rowIndex));

    /// <summary>A section of what a play type is told; null when it says nothing of it.</summary>
    Fields? Section(PlayType type, int section, char separator = ',') =>
        GetPlayByType(type)?.Sections is { } sections && section < sections.Count ? sections.Split(section, separator) : null;

    bool Lists(PlayType type, int section, int column) => Section(type, section)?.Ints().Contains(column) == true;
}
