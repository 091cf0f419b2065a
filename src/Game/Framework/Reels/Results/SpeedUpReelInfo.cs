/*
 * Splits one text at "_" into up to three lists, which the spin result then asks column by column.
 * A missing section leaves its list null.
 */
namespace Game.Framework.Reels.Results;

/// <summary>The suspense of a spin: landing scatters, columns to light, columns to spin longer.</summary>
public class SpeedUpReelInfo
{
    public List<GridLocation>? scatrerApearIndexs;
    public List<int>? colLightUpIndexs;
    public List<int>? colSpeedUpIndexs;

    public SpeedUpReelInfo(string dataStr)
    {
        var sections = new Fields(dataStr, '_', "speedUpReel");
        if (sections.Has(0))
            scatrerApearIndexs = GridLocation.Find(sections.Split(0).Ints());
        if (sections.Has(1))
            colLightUpIndexs = sections.Split(1).Ints();
        if (sections.Has(2))
            colSpeedUpIndexs = sections.Split(2).Ints();
    }

    /// <summary>
    /// Null means that no scatter section was sent; an empty list means that none lands in this
    /// column.
    /// </summary>
    public List<GridLocation>? GetScatterApearIconIndexsByCol(int col) =>
        scatrerApearIndexs?.FindAll(cell => cell.colIndex == col);
}
