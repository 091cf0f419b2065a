namespace Game.Classic.PostSpin;

/// <summary>One win: its cells, which show what their symbols can, its line and its sound.</summary>
public class ShowRewardRuleNew_pre : ViewBase
{
    const int Bonus = (int)EM_SoltsIconInfo.icon_bonus, SpinBonus = (int)EM_SoltsIconInfo.icon_17,
        Scatter = (int)EM_SoltsIconInfo.icon_scattee, Wild = (int)EM_SoltsIconInfo.icon_wild;

    /// <summary>Template of what stands on a cell.</summary>
    public Template? RewardBoxObjNew;

    public PayLine? Line;

    readonly List<RewardBoxNew_pre> m_BoxList = [];
    int m_lineId, m_IconId = -1;
    string m_LineInfo = "";

    /// <summary>The symbol of a special win; -1 for a line.</summary>
    int m_SpecIcon = -1;

    /// <summary>The sound of the special win has been played, or it has none.</summary>
    bool m_IsPlayedSpecAudio;

    /// <summary>The cells that pay.</summary>
    public IReadOnlyList<int> Cells { get; private set; } = [];

    public long Pay { get; private set; }

    /// <param name="lineId">0 for scattered symbols, whose cells come along.</param>
    /// <param name="iconNum">How many of the line's cells pay, from the left.</param>
    public void F_InitNewReward(int lineId, int iconNum, string? lineIdList, string bonus, int iconId, string info)
    {
        (m_lineId, m_IconId, m_SpecIcon, m_LineInfo) = (lineId, iconId, -1, info);
        Pay = long.TryParse(bonus, out long pay) ? pay : 0;
        List<int> line = new Fields(lineId != 0 ? DB.m_RuleConfig.F_GetRuleInfoById(lineId) : lineIdList ?? "", ',', "line").Ints();
        SetCells([.. line.Take(iconNum)]);
        Line?.Show(lineId, line, Cells.Count);
    }

    public void F_InitSpecReward(int id, string cells, int icon)
    {
        (m_lineId, m_SpecIcon, m_LineInfo, Pay) = (id, icon, "", 0);
        SetCells(new Fields(cells, '_', "special").Ints());
        Line?.Show(0, [], 0);
    }

    /// <summary>Puts a box on each cell that has none from another win.</summary>
    void SetCells(List<int> cells)
    {
        m_IsPlayedSpecAudio = false;
        if (cells.SequenceEqual(Cells))
            return;
        foreach (RewardBoxNew_pre box in m_BoxList)
        {
            Slots.V_RewardIconAnimFather.Remove(box.Cell);
            box.Node.Destroy();
        }
        m_BoxList.Clear();
        Cells = cells;
        foreach (int cell in cells)
        {
            if (Slots.V_RewardIconAnimFather.Contains(cell) || RewardBoxObjNew?.Create(Node) is not { } made || made.Get<RewardBoxNew_pre>() is not { } box)
                continue;
            Slots.V_RewardIconAnimFather.Add(cell);
            made.Name = "Box_" + m_BoxList.Count;
            made.Position = new(0, 0, -1);
            if (m_SpecIcon >= 0)
                box.F_InitBoxSpec(cell);
            else
                box.F_InitBox(cell);
            m_BoxList.Add(box);
        }
    }

    public void F_ShowAllAnim()
    {
        PlaySpecialSound();
        foreach (RewardBoxNew_pre box in m_BoxList)
            box.F_SetBoxShow(true);
        ShowPayLine(true);
    }

    public void F_Close()
    {
        foreach (RewardBoxNew_pre box in m_BoxList)
        {
            box.F_CloseThisBox();
            box.F_PlayAnimEnd();
            if (Slots.V_LineMultipe != "")
                box.F_PandaPlayAnimEnd();
        }
        ShowPayLine(false);
    }

    public void ShowPayLine(bool shown) => Line?.Node.SetActive(shown);

    /// <summary>Once for each result; a big win has its own sound.</summary>
    void PlaySpecialSound()
    {
        if (m_IsPlayedSpecAudio || World.Find("BigWinNew(Clone)").Exists() || Node.GetInParent<SlotsWinLineMgr>() is not { } panel)
            return;
        m_IsPlayedSpecAudio = true;
        if (m_SpecIcon == SpinBonus && Slots.v_SpinBonus.Count > 0)
        {
            panel.PlayBonusSound();
            m_BoxList.ForEach(static box => box.F_PlaySpinBonusAnim());
            return;
        }
        if (m_SpecIcon == Scatter || m_SpecIcon == Wild && Slots.V_WildFreeSpin)
            panel.PlayScatterSound();
        else if (m_SpecIcon >= 0 && (m_SpecIcon != Bonus || !Picks.V_IsPlayedMiniGame))
            panel.PlayBonusSound();
        else
            return;
        m_BoxList.ForEach(static box => box.F_PlaySpecAnim());
    }

    public string F_GetLineId() => m_lineId.ToString();

    public string F_GetLineBonus() => Pay.ToString("n0");

    public int F_GetLineIcon() => m_IconId;

    public string F_GetLineInfo() => m_LineInfo;

    public int F_GetLineIconNum() => Cells.Count;
}
