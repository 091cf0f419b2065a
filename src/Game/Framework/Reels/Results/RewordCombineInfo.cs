/*
 * Decodes one block of cells and its prize from a text whose sections are joined by "~". Sections
 * left out at the end keep zero, empty or null values.
 */
using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;

namespace Game.Framework.Reels.Results;

/// <summary>A block of cells that pays as one. A text that can't be read throws.</summary>
public class RewordCombineInfo
{
    /// <summary>Rows and columns, written as 2x3.</summary>
    public string rowColInfo = "";

    public int leftBottomIndex, rightTopIndex;
    public int rewordIndex;
    public long rewordValue;
    public string rewordEfectInfo = "";
    public int rowCount, colCount;
    public int blockIndex;
    public List<int>? ramdomRateLs;

    public RewordCombineInfo(string info)
    {
        // The size must be read before the anchor, because the opposite corner is worked out from
        // rowCount and colCount.
        PlayTexts sections = new PlayText(info).Cut('~');
        if (sections.Optional(0) is { } size)
        {
            rowColInfo = size.Text;
            (rowCount, colCount) = (size.Cut('x')[0].Int(), size.Cut('x')[1].Int());
        }
        if (sections.Optional(1) is { } anchor)
        {
            leftBottomIndex = anchor.Int();
            GridLocation first = PlayTypeParseBase.Cell(leftBottomIndex);
            // Both ends are inclusive, hence the -1: a 2x3 block from column 1, row 0 ends at
            // column 3, row 1.
            rightTopIndex = NewSlotModel.Instance.TramsfornIconColIndex(new(first.colIndex + colCount - 1, first.rowIndex + rowCount - 1));
        }
        blockIndex = sections.Optional(2)?.Int() ?? 0;
        rewordIndex = sections.Optional(3)?.Int() ?? 0;
        rewordValue = sections.Optional(4)?.Long() ?? 0;
        if (sections.Optional(5) is { } effect)
        {
            rewordEfectInfo = effect.Text;
            // For "10|20=x" the rates are 10 and 20.
            ramdomRateLs = effect.Cut('=')[0].Ints('|');
        }
    }
}
