using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;

namespace Game.Framework.Reels.Results;

/// <summary>Here: how the columns stop.</summary>
public partial class SpinResultData
{
    public bool HaveScatterInfo => speedUpReelInfo != null;

    static SpinResultData? Current => NewSlotModel.Instance.spinResult;

    public bool ColLightCheck(int colIndex) => Lists(PlayType.Type_125_LightSpeedUp, 0, colIndex);

    /// <summary>The column spins longer, by the word of one play type.</summary>
    public bool ColSpeedUpCheck(int colIndex, int playType) => SpinsLonger(colIndex) || (PlayType)playType switch
    {
        PlayType.Type_125_LightSpeedUp or PlayType.Type_137_ColMove => Lists((PlayType)playType, 1, colIndex),
        PlayType.Type_155_ZoredovOdir2_JiaSu => Play<PlayType155Parse>()?.CheckColSpeed(colIndex) == true,
        _ => false,
    };

    /// <summary>The column spins longer, asked when it is about to stop.</summary>
    public bool ColSpeedUpCheck2(int colIndex)
    {
        if (SpinsLonger(colIndex))
            return true;
        if (Play<PlayType155Parse>() is { } columns)
            return columns.CheckColSpeed(colIndex);
        NewSlotModel model = NewSlotModel.Instance;
        bool endsOnWin = model.playName is "viruviz777" or "vodeder7772" or "VuvaZizid" && colIndex == model.ColCount - 1;
        return Lists(PlayType.Type_137_ColMove, 1, colIndex)
            || Lists(PlayType.Type_125_LightSpeedUp, 1, colIndex)
            || (endsOnWin && Current is { win: > 0 })
            || Current?.SpeedCheck212(colIndex) == true;
    }

    public bool SpeedCheck212(int colIndex) => colIndex == 2 && Play<PlayType212Parse>() is { isCol3SpeedUp: true };

    public List<GridLocation>? GetScatterBonusApearIconIndexsByCol(int col) => speedUpReelInfo?.GetScatterApearIconIndexsByCol(col);

    /// <summary>Cells of a column under a long symbol, from row 0 on.</summary>
    public List<GridLocation>? CheckColHaveLongIcon(int colIndex) => LongCells(colIndex, 0);

    /// <summary>Cells of a column that turn into wilds under a long symbol.</summary>
    public List<GridLocation>? GetColChangeWildIconIndex(int colIndex) => LongCells(colIndex, 1);

    List<GridLocation>? LongCells(int column, int section) =>
        Section(PlayType.Type_138_ChangeLongWild, section) is { } slots
            ? [.. GridLocation.Find(slots.Ints()).Where(cell => cell.colIndex == column).OrderBy(cell => cell.rowIndex)]
            : null;

    bool SpinsLonger(int column) => speedUpReelInfo?.colSpeedUpIndexs?.Contains(column) == true;
}
