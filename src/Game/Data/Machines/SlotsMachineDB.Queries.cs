namespace Game.Data.Machines;

/// <summary>Questions about the last result. Cells and wins that don't exist have an answer, too.</summary>
public partial class SlotsMachineDB
{
    public string F_GetIconByIndex(int index) => HasCell(index) ? m_slotsIcon[index].ToString() : "1";

    public int F_GetIconIntByIndex(int index) => HasCell(index) ? m_slotsIcon[index] : 0;

    bool HasCell(int index)
    {
        if (index < m_slotsIcon.Count)
            return true;
        Log.Error("查询位置的图标信息没有，位置为：" + index);
        return false;
    }

    public void F_SetIconIntByIndex(int index, int Value)
    {
        if (index >= 0 && index < m_slotsIcon.Count)
            m_slotsIcon[index] = Value;
    }

    public bool F_IfIconContains(int Result) => m_slotsIcon.Contains(Result);

    /// <summary>The cells that hold a symbol, in order.</summary>
    public List<int> F_IconContainsList(int Result) =>
        [.. Enumerable.Range(0, m_slotsIcon.Count).Where(cell => m_slotsIcon[cell] == Result)];

    /// <summary>The reel of a cell, -1 outside the grid.</summary>
    public int F_GetRowNum(int index)
    {
        int end = 0;
        for (int reel = 0; reel < m_IconEachRow.Count; reel++)
            if (index < (end += m_IconEachRow[reel]))
                return reel;
        return -1;
    }

    public int F_GetLineIdByIndex(int index) => At(m_winLine, index, -1);

    public int F_GetWinIconIdByLine(int lineIndex) => At(m_winPoint, lineIndex, -1, "查询中奖图标时超过了中奖线数的上限");

    public int F_GetWinIconNumByLine(int lineIndex) => At(m_winNum, lineIndex, 1, "查询中奖图标数目的超过了中奖线的上限");

    public string F_GetLineBonusByIndex(int index) => At(m_winLineBonus, index, "");

    public string? F_GetLineIdListByIndex(int index) => At<string?>(m_winLineList!, index, null);

    public string F_GetLineInfoByIndex(int index) => At(m_winLineInfos, index, "");

    public int F_GetSpeWinLineIdByIndex(int index) => At(m_speLine, index, 0, "当前特殊中奖里面没有指定序号的线：" + index);

    public int F_GetSpeWinIconIdByIndex(int index) => At(m_spePoint, index, 0, "当前特殊中奖里面没有指定序号的图标：" + index);

    public string F_GetSpeWinIconPosByIndex(int index) => At(m_spePos, index, "", "当前特殊中奖里面没有指定序号的图标位置：" + index);

    public bool F_IsAllSpeWinLineHasId() => !m_speLine.Contains(0);

    static T At<T>(List<T> list, int index, T otherwise, string complaint = "")
    {
        if (index < list.Count)
            return list[index];
        if (complaint != "")
            Log.Error(complaint);
        return otherwise;
    }

    /// <summary>Adds a special win: line, symbol and cells joined by ",", the cells by "_".</summary>
    public void SplitSpecWinStr(string WinStr)
    {
        var win = new Fields(WinStr, ',', "special");
        m_speLine.Add(win.Int(0));
        m_spePoint.Add(win.Int(1));
        m_spePos.Add(win[2]);
    }

    public void HandleSpecialInfo(int IconId)
    {
        if (IconId == (int)EM_SoltsIconInfo.icon_scattee)
            Log.Info("发现免费摇动");
        else if (IconId == (int)EM_SoltsIconInfo.icon_bonus)
            Log.Info("发现小游戏中奖");
        else
            Log.Error("特殊中奖类型的图标不存在，图标id为：" + IconId);
    }

    public bool F_IsExitsSlotsType(int type) => m_NowMission.SlotsType.Contains(type.ToString());

    public short StrToShort(string str) => short.Parse(str);

    /// <summary>Draw depth of a symbol that reaches into its neighbours: it falls from cell to cell, and from reel to reel to the left.</summary>
    public int GetDepth(int position, int maxrank, int rank)
    {
        if (maxrank == rank)
            return -(rank * m_IconInRowCount * m_RowCount) - 1;
        int reel = F_GetRowNum(position);
        int cellsBefore = m_IconEachRow.Skip(1).Take(Math.Max(reel, 0)).Sum();
        return cellsBefore - position - 1 - m_IconInRowCount * (rank + (m_RowCount - 1 - reel) * maxrank);
    }

    public int F_GetExitsBigIconByRow(int rowNum) => OfReel(m_BigIconInRow, rowNum);

    public int F_GetExitsBigIconStartByRow(int rowNum) => OfReel(m_BigIconStartIndex, rowNum);

    static int OfReel(List<int> list, int reel) => reel >= 0 && reel < list.Count ? list[reel] : -1;

    /// <summary>The piece of the reel's long symbol that a cell shows, "-1" for none.</summary>
    public string F_IsNeedChangeForBigIcon(int row, int index)
    {
        if (!m_CanShowLongIcon.TryGetValue(F_GetExitsBigIconByRow(row), out LongIcon? icon))
            return "-1";
        int piece = F_GetExitsBigIconStartByRow(row) - index;
        return piece >= 0 && piece < icon.show.Length ? icon.show[piece] : "-1";
    }

    /// <summary>
    /// The server puts the number of a long symbol into every cell that it covers. Where it reaches below the reel,
    /// the cells get its pieces; where it reaches above, the views ask for them.
    /// </summary>
    public void CheckSpecAndShow2()
    {
        bool inFreeSpins = m_IsStartFreeSpin && !m_IsNewFreeSpin || m_IsEndFreeSpin;
        if (!F_IsExitsSlotsType((int)EM_SlotsGameStyle.LongIcon) || V_FreeNotLongIcon != "" && inFreeSpins)
            return;
        for (int reel = 0; reel < m_RowCount; reel++)
            PlaceLongIcon(reel, m_AddIconEachRow[reel], m_IconEachRow[reel]);
    }

    void PlaceLongIcon(int reel, int first, int cells)
    {
        int id = m_slotsIcon.Skip(first).Take(cells).FirstOrDefault(m_CanShowLongIcon.ContainsKey, -1);
        if (id == -1)
            return;
        int above = m_slotsIcon.Skip(first + 1).Take(cells - 1).Count(icon => icon == id);
        bool reachesBelow = m_slotsIcon[first] == id;
        int start = reachesBelow ? above : 2 * cells - above;
        (m_BigIconInRow[reel], m_BigIconStartIndex[reel]) = (id, start);
        string[] pieces = m_CanShowLongIcon[id].show;
        for (int i = 0; reachesBelow && i <= start; i++)
            m_slotsIcon[first + i] = int.Parse(pieces[start - i]);
    }
}
