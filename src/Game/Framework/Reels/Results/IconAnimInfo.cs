using Game.Framework.Reels.Layouts;

namespace Game.Framework.Reels.Results;

/// <summary>An order to a symbol to move.</summary>
/// <param name="iconIndex">Its row.</param>
public sealed record IconAnimInfo(int colIndex, int iconIndex, AnimType animType)
{
    public static List<IconAnimInfo> Of(List<GridLocation> cells, AnimType animType) =>
        cells.ConvertAll(cell => new IconAnimInfo(cell.colIndex, cell.rowIndex, animType));
}
