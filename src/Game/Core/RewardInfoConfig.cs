using System.Numerics;

namespace Game.Core;

/// <summary>Where the cells of the classic reel panels lie. Cells are numbered reel by reel, each from the bottom up.</summary>
public class RewardInfoConfig : ConfigBase
{
    public const int m_MiddleX = 2, m_MiddleY = 57;

    readonly List<Vector3> m_IconPos = [];

    /// <summary>The bottom cell of each reel.</summary>
    public readonly List<Vector3> m_IconPosStart = [];

    public int m_RowNum;
    public readonly List<int> m_EachRowCount = [];

    /// <summary>Distance between reels.</summary>
    public int m_RowPexL;

    /// <summary>Distance between the cells of a reel.</summary>
    public int m_RowPexW;

    /// <summary>Nothing to read: the layout is computed for each panel.</summary>
    public override void F_LoadConfig() { }

    /// <summary>Cells of each reel, and the height of a cell.</summary>
    public static (int[] Cells, int CellHeight) F_GetReels(EM_SlotPanelType type) => type switch
    {
        EM_SlotPanelType.FourToFive => ([4, 4, 4, 4, 4], 138),
        EM_SlotPanelType.FiveToFive => ([5, 5, 5, 5, 5], 110),
        EM_SlotPanelType.ThreeFourFiveFourThree => ([3, 4, 5, 4, 3], 110),
        _ => ([3, 3, 3, 3, 3], 184),
    };

    public void F_InitIconPos(EM_SlotPanelType type)
    {
        (int[] cells, m_RowPexW) = F_GetReels(type);
        m_RowNum = cells.Length;
        m_RowPexL = 184;
        m_EachRowCount.Clear();
        m_EachRowCount.AddRange(cells);

        m_IconPosStart.Clear();
        m_IconPos.Clear();
        for (int reel = 0; reel < m_RowNum; reel++)
        {
            float x = m_MiddleX + (reel - (m_RowNum - 1) * 0.5f) * m_RowPexL;
            float bottom = m_MiddleY - (cells[reel] - 1) * 0.5f * m_RowPexW;
            m_IconPosStart.Add(new(x, bottom, -1));
            for (int cell = 0; cell < cells[reel]; cell++)
                m_IconPos.Add(new(x, bottom + cell * m_RowPexW, -1));
        }
    }

    public Vector3 F_GetPosByIconIndex(int index)
    {
        if (index >= 0 && index < m_IconPos.Count)
            return m_IconPos[index];
        Log.Warning("没有找到指定序号的位置，序号为：" + index);
        return default;
    }
}
