using Game.Features;

namespace Game.Framework.Engine;

/// <summary>Here: the symbols that pass by while the reels roll, and the amounts on them.</summary>
public partial class NewSlotModel
{
    /// <summary>Between two fillers there is an empty place.</summary>
    public bool needRamdomEmpty;

    public List<int> ramdomIconLs = [];

    /// <summary>Columns with fillers of their own.</summary>
    public readonly Dictionary<int, List<int>> colRamdomIconLsMap = [];

    /// <summary>Symbols that a column never shows as fillers.</summary>
    public Dictionary<int, List<int>> colOffRangeLsMap = [];

    public List<int> iconOutOffFreeSpin = [];

    /// <summary>Fillers of special columns: from the first up to, but without, the second.</summary>
    public int specialIconMin = 25, specialIconMax = 29;

    /// <summary>Multiples of the bet from which an amount is written in purple, and in yellow.</summary>
    public List<int> labelRateColorLimitMap = [10, 50];

    /// <summary>A play type's own template for amounts on symbols.</summary>
    public string? SlotIconLabelPath;

    /// <summary>Digits kept when an amount is shortened.</summary>
    public int defaultRetainCount;

    readonly List<int> _offRandomRange = [];

    /// <summary>Fillers in whose place several others come.</summary>
    Dictionary<int, List<int>>? ramdomReplaceMap;

    /// <summary>Of those that come instead, the ones that a column still has to show.</summary>
    readonly Dictionary<int, Queue<int>> _colRamdomReplaceMap = [];

    public string GetRandomIcon(int colIndex, bool isSpecial)
    {
        if (_colRamdomReplaceMap.TryGetValue(colIndex, out Queue<int>? waiting) && waiting.TryDequeue(out int next))
            return next.ToString();
        if (isSpecial)
            return GetRandomSpecialIcon(specialIconMin, specialIconMax);
        int icon = GetIcon(colIndex);
        if (GetRamdomReplaceIcon(icon) is not { Count: > 0 } others)
            return icon.ToString();
        _colRamdomReplaceMap[colIndex] = new(others.Skip(1));
        return others[0].ToString();
    }

    /// <summary>Any of the column's fillers that it may show; when it may show none, the first.</summary>
    public int GetIcon(int colIndex)
    {
        List<int> fillers = colRamdomIconLsMap.GetValueOrDefault(colIndex, ramdomIconLs);
        int drawn = fillers.Count > 0 ? fillers[0] : 1;
        int allowed = 0;
        foreach (int icon in fillers)
            if (!CheckInOffRange(colIndex, icon) && World.Random.Next(++allowed) == 0)
                drawn = icon;
        return drawn;
    }

    public string GetRandomSpecialIcon(int from, int to) => World.Random.Next(from, to).ToString();

    /// <summary>The symbols in whose place several others come.</summary>
    public IEnumerable<int> LongSymbols => ramdomReplaceMap?.Keys.AsEnumerable() ?? [];

    public List<int>? GetRamdomReplaceIcon(int icon) =>
        ramdomReplaceMap != null && ramdomReplaceMap.TryGetValue(icon, out List<int>? others) ? [.. others] : null;

    public void AddColRamdomIcon(int colIndex, List<int> icons) => colRamdomIconLsMap[colIndex] = icons;

    public void RemoveColRamdomIcon(int colIndex, List<int>? icons = null) => colRamdomIconLsMap.Remove(colIndex);

    public void CleanColRamdomIcon() => colRamdomIconLsMap.Clear();

    public void AddOffRandomRange(int icon) => AddOnce(_offRandomRange, icon);

    public void RemoveOffRandomRange(int icon) => _offRandomRange.Remove(icon);

    public bool CheckInOffRandomRange(int icon) => _offRandomRange.Contains(icon);

    public void CleanOffRandomRange() => _offRandomRange.Clear();

    public bool CheckInOffRange(int colIndex, int icon) =>
        _offRandomRange.Contains(icon)
        || FreespinManager.Instance.IsInFreespin && iconOutOffFreeSpin.Contains(icon)
        || colOffRangeLsMap.TryGetValue(colIndex, out List<int>? off) && off.Contains(icon);

    public bool CheckAddIconLabelCfg() => addIconLabelCfg != null;

    public bool CheckNeedAddLabel(string iconIndex) => int.TryParse(iconIndex, out int icon) && CheckNeedAddLabel(icon);

    public bool CheckNeedAddLabel(int iconIndex) => addIconLabelCfg?.CheckInIndex(iconIndex) == true;

    /// <summary>An amount for a filler.</summary>
    public long GetRamdomLabel(bool needInt = true) => totalBet * World.Random.Next(1, 5);

    /// <summary>The symbol that shows a factor on a special column.</summary>
    public string GetRateIconIndex(int rate) => rate switch
    {
        1 => "21",
        2 => "25",
        4 => "26",
        10 => "27",
        25 => "28",
        -1 => "29",
        -2 => "30",
        -3 => "31",
        _ => "",
    };
}
