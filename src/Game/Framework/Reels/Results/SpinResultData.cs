using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;
using Game.Framework.Reels.Layouts;

namespace Game.Framework.Reels.Results;

/// <summary>The answer to a spin on the configurable framework: all that reels, play types and win display know of it.</summary>
public partial class SpinResultData
{
    readonly ColunmsConfigVo? _colunmsConfig;

    /// <summary>The landed symbols, by column; row 0 is a column's lowest.</summary>
    List<int[]> _colResults = [];

    /// <summary>Null when the answer has none.</summary>
    List<PlayInfo>? _playInfos;

    /// <inheritdoc cref="_playInfos"/>
    List<WinLineInfo>? _lineInfos;

    readonly List<PlayTypeParseBase> _playTypeParseData = [];

    /// <summary>All that the spin wins.</summary>
    public long win;

    /// <summary>-1, or a mini-game follows.</summary>
    public int game = -1;

    public SpeedUpReelInfo? speedUpReelInfo;
    public SpecialInfo? specialInfo;
    public SpeedUpVoiceInfo? speedUpVoiceInfo;
    public ExpWildInfo? expWildInfo;
    public WildMul81Info? wildMul81;

    /// <summary>Slot indexes of symbols that turn into wilds, sorted as texts.</summary>
    public List<string> ChangeWildIndex = [];

    /// <summary>The symbols as they were sent.</summary>
    public string[] iconsData = [];

    /// <summary>Sounds of symbols before the reels stop: symbol_cells joined by "|".</summary>
    public string? beforeVoice;

    /// <summary>Columns that a respin machine speeds up.</summary>
    public string? reserveField1;

    public SpinResultData(string data, ColunmsConfigVo? colunmsConfig)
    {
        _colunmsConfig = colunmsConfig;
        Parse(data);
    }

    public void Parse(string xml)
    {
        Log.Info(" result -> " + xml);
        Reply result = Reply.Parse(xml)["result"];
        if (result.Has("isExpWild"))
            expWildInfo = new(result.Text("isExpWild"));
        if (result.Has("icons"))
            ReadSymbols(result.Split("icons"));
        if (result.Read("line", out string lines))
            ReadLines(lines, isFiveSmall: result.Text("five") == "false");
        win = result.Long("win");
        game = result.Int("game", -1);
        if (result.Read("speedUpReel", out string suspense))
            speedUpReelInfo = new(suspense);
        if (result.Read("special", out string special))
            specialInfo = new(special);
        if (result.Read("speedUpVoice", out string voices))
            speedUpVoiceInfo = new(voices);
        if (result.Read("before", out string before))
            beforeVoice = before;
        if (result.Read("play", out string plays))
            ReadPlays(plays);
        ChangeWildIndex = [.. result.Split("isWildCh", '_').Array(0) ?? []];
        ChangeWildIndex.Sort(string.CompareOrdinal);
        if (result.Read("s140", out string columns))
            reserveField1 = columns;
        if (result.Read("wildMul81", out string multiplied))
            wildMul81 = new(multiplied);
    }

    void ReadSymbols(Fields icons)
    {
        iconsData = icons.Texts();
        if (_colunmsConfig is null)
            return;
        _colResults.Clear();
        int next = 0;
        foreach (ColunmConfig column in _colunmsConfig.colunms)
        {
            var symbols = new int[column.iconCount];
            for (int row = 0; row < symbols.Length && next < icons.Count; row++)
                symbols[row] = icons.Int(next++);
            _colResults.Add(symbols);
        }
    }

    /// <param name="isFiveSmall">Five of a kind that pay less than the stake aren't cheered.</param>
    void ReadLines(string lines, bool isFiveSmall)
    {
        _lineInfos = [.. lines.Split('|', StringSplitOptions.RemoveEmptyEntries).Select(line => new WinLineInfo(line))];
        if (_lineInfos.Exists(line => line.IsOldVersionLine)
            ? _lineInfos.Exists(line => line.IsOldVersionFiveOfKinds)
            : !isFiveSmall && _lineInfos.Exists(line => line.serialCount == 5))
            Slots.NoteFiveOfAKind();
    }

    /// <summary>Entries joined by ";", each the number of a play type, ":" and what it is told.</summary>
    void ReadPlays(string plays)
    {
        _playInfos = [];
        foreach (string entry in plays.Split(';'))
        {
            int colon = entry.IndexOf(':');
            if (colon < 0 || !Fields.Number(entry[..colon], "play", out int number))
            {
                Log.Warning($"play: \"{entry}\" speaks to no play type");
                continue;
            }
            var play = new PlayInfo((PlayType)number, entry[(colon + 1)..]);
            _playInfos.Add(play);
            Decode(play);
            if (play.type == PlayType.Type_144_SpeeUpInfo)
                speedUpReelInfo = new(play.content);
            else if (play.type == PlayType.Type_901_SurpriseJackpot)
                (Machine.SurpriseJackpotIndex, Machine.SurpriseJackpotBonus) =
                    (play.Sections.Int(0), play.Sections.Long(1));
        }
    }

    /// <summary>One play type that can't be read must not stop the reels.</summary>
    void Decode(PlayInfo play)
    {
        try
        {
            if (PlayTypeParseBase.ParseData((int)play.type, play.content) is { } data)
                AddPlayTypeData(data);
        }
        catch (Exception error)
        {
            Log.Error($"{play.type} can't read \"{play.content}\"", error);
        }
    }

    public int[]? GetColResultByColIndex(int colIndex) =>
        colIndex >= 0 && colIndex < _colResults.Count ? _colResults[colIndex] : null;

    /// <summary>The symbol in a cell, or -1.</summary>
    public int GetGridResult(GridLocation? grid) => Has(grid) ? _colResults[grid!.colIndex][grid.rowIndex] : -1;

    public int GetGridResult(int slotIndex) => GetGridResult(Cell(slotIndex));

    public void ChangeGridResult(GridLocation? grid, int value)
    {
        if (Has(grid))
            _colResults[grid!.colIndex][grid.rowIndex] = value;
    }

    public void ChangeGridResult(int slotIndex, int value) => ChangeGridResult(Cell(slotIndex), value);

    /// <summary>For machines that change the shape of their panel.</summary>
    public void UpdateColResult(List<int[]> colResults) => _colResults = colResults;

    bool Has(GridLocation? grid) =>
        grid is { rowIndex: >= 0 } && GetColResultByColIndex(grid.colIndex) is { } column && grid.rowIndex < column.Length;

    static GridLocation? Cell(int slotIndex) => NewSlotModel.Instance.FindIconColIndex(slotIndex);

    static int Slot(GridLocation cell) => NewSlotModel.Instance.TramsfornIconColIndex(cell);
}
