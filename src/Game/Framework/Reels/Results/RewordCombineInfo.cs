using Game.Framework.Engine;

namespace Game.Framework.Reels.Results;

/// <summary>A block of cells that pays as one.</summary>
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
        var sections = new Fields(info, '~', "combined reward");
        if (sections.Has(0))
        {
            rowColInfo = sections[0];
            Fields size = sections.Split(0, 'x');
            (rowCount, colCount) = (size.Int(0), size.Int(1));
        }
        if (sections.Has(1))
        {
            leftBottomIndex = sections.Int(1);
            NewSlotModel model = NewSlotModel.Instance;
            if (model.FindIconColIndex(leftBottomIndex) is { } first)
                rightTopIndex = model.TramsfornIconColIndex(new(first.colIndex + colCount - 1, first.rowIndex + rowCount - 1));
        }
        if (sections.Has(2))
            blockIndex = sections.Int(2);
        if (sections.Has(3))
            rewordIndex = sections.Int(3);
        if (sections.Has(4))
            rewordValue = sections.Long(4);
        if (sections.Has(5))
        {
            rewordEfectInfo = sections[5];
            ramdomRateLs = sections.Split(5, '=').Split(0, '|').Ints();
        }
    }
}
