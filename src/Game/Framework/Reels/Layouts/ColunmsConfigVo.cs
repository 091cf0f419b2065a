using Game.Framework.Engine;

namespace Game.Framework.Reels.Layouts;

/// <summary>The columns of a reel panel.</summary>
public class ColunmsConfigVo
{
    /// <summary>The columns from left to right: the order in which the panel's cells are counted.</summary>
    public List<ColunmConfig> colunms = [];

    public Dictionary<int, ColunmConfig> colunmMaps = [];

    public ColunmsConfigVo(Reply colunmsContent)
    {
        foreach (Reply element in colunmsContent.Children)
        {
            var column = new ColunmConfig(element);
            colunms.Add(column);
            colunmMaps.Add(column.index, column);
            if (column.isSpecial)
                NewSlotModel.Instance.haveSpecialCol = true;
        }
    }
}
