namespace Game.Classic.Reels;

/// <summary>
/// The strip: symbols one cell apart, counted from the lowest. Whenever the reel stands, its window shows those that have as many
/// symbols above them as the window has cells; enough are left below to pull the strip up.
/// </summary>
public partial class Slots_RowPre
{
    /// <summary>The strip is longer than this, by up to a window.</summary>
    public int StartIconNum = 12;

    /// <summary>More symbols than this go round at a time.</summary>
    public int AddIconNum;

    /// <summary>Cells in the window.</summary>
    public int m_IconSlotRow;

    /// <summary>The reel's place while its lowest symbols are in the window.</summary>
    public int m_RollFixPosY;

    /// <summary>Number of the reel's first cell in the grid.</summary>
    public int m_AddIndex;

    const float FadeSeconds = 0.8f;

    /// <summary>Symbols that have given way to others.</summary>
    readonly List<Node> m_fading = [];

    /// <summary>Cells from the bottom of the strip to the place above it.</summary>
    int m_nowIconPos;

    protected override List<string> Names => Slots.F_GetImg(m_RowNum)!;

    protected override int Cells => m_IconSlotRow;

    protected override int FirstInWindow => m_ImgObj.Count - 2 * m_IconSlotRow;

    public void InitStartRoll()
    {
        m_AddIndex = Slots.V_AddIconEachRow[m_RowNum];
        AddIconNum = ToWindows(AddIconNum);
        StartIconNum = ToWindows(StartIconNum);
        for (; m_nowIconPos < StartIconNum; m_nowIconPos++)
        {
            Names.Add(GetFiller(m_nowIconPos));
            if (CreateIcon(m_nowIconPos, m_nowIconPos * m_IconH) is { } icon)
                Show(icon, icon.SpriteName);
        }
        m_NextCheckPos = m_RollFixPosY - (StartIconNum - 2 * m_IconSlotRow) * m_IconH;
        if (m_IsFirstNew)
        {
            Node.Y = m_NextCheckPos;
            ChangeIconInStart();
            ShowHeldPrizes();
        }
        m_nowRollPos = Node.Y;
        CheckLongIconNeedChange();
    }

    /// <summary>The next multiple of the window's height.</summary>
    int ToWindows(int count) => (count / m_IconSlotRow + 1) * m_IconSlotRow;

    string GetFiller(int place) => Slots.F_GetRandomSlotsIcon(m_RowNum, place).ToString();

    /// <summary>A machine opens on the symbols it was left with.</summary>
    void ChangeIconInStart()
    {
        string[] result = GetResult();
        for (int cell = 0; cell < result.Length; cell++)
            if (Find(cell) is { } icon)
            {
                SetDepth(icon, m_AddIndex + cell);
                Show(icon, result[cell]);
            }
    }

    void Show(Sprite icon, string symbol)
    {
        icon.SpriteName = symbol == Wild && Slots.CircleAnim == 1 ? "1" : symbol;
        ChangeWildIcon(icon);
    }

    /// <summary>Two machines have a different wild on their fourth reel.</summary>
    void ChangeWildIcon(Sprite icon)
    {
        if (m_RowNum == 3 && icon.SpriteName == Wild
            && (m_myMission.name == "DoVov2" || m_myMission is { name: "DoVov", AllJackPotPanelType: 2 }))
            icon.SpriteName = "21";
    }

    protected override void AddSymbols()
    {
        AddRollIcon(AddIconNum);
        m_NextCheckPos -= AddIconNum * m_IconH;
    }

    /// <summary>Takes symbols from below the window to the top of the strip.</summary>
    public void AddRollIcon(int count)
    {
        for (int place = 0; place < count && m_ImgObj.Count > 0; place++)
        {
            Names.RemoveAt(0);
            Names.Add(GetFiller(place));
            Sprite icon = m_ImgObj[0];
            m_ImgObj.RemoveAt(0);
            m_ImgObj.Add(icon);
            icon.SpriteName = Names[^1];
            icon.Node.Y = m_nowIconPos++ * m_IconH;
            ChangeWildIcon(icon);
        }
    }

    /// <summary>The stop line comes to lie less than two windows below, and the result where the window will be then.</summary>
    protected override void CountStopIconPos()
    {
        int way = 2 * m_IconSlotRow;
        int rows = (int)MathF.Ceiling((m_nowRollPos - m_NextCheckPos) / m_IconH);
        if (rows < way)
            AddRollIcon(way - rows);
        else
            TakeFromTop(rows - way);
        m_NextCheckPos += (rows - way) * m_IconH;
        m_isRecv2 = true;
        splitImgList();
        CheckLongIconNeedChange();
        Send(EM_GAMEEVENT.BeginStop);
    }

    void TakeFromTop(int count)
    {
        for (; count > 0 && m_ImgObj.Count > 0; count--)
        {
            Names.Insert(0, Names[^1]);
            Names.RemoveAt(Names.Count - 1);
            Sprite icon = m_ImgObj[^1];
            m_ImgObj.RemoveAt(m_ImgObj.Count - 1);
            icon.Node.Y = m_ImgObj[0].Node.Y - m_IconH;
            m_ImgObj.Insert(0, icon);
            m_nowIconPos--;
        }
    }

    /// <summary>Writes the result on the strip, from the top cell down, with all that machines put on their symbols.</summary>
    void splitImgList()
    {
        string[] result = GetResult();
        for (int cell = Math.Min(result.Length, m_IconSlotRow) - 1; cell >= 0; cell--)
            if (Find(cell) is { } icon)
            {
                Names[FirstInWindow + cell] = icon.SpriteName = result[cell];
                MarkCell(cell, icon, result[cell]);
                SetDepth(icon, m_AddIndex + cell);
            }
        PassBelowHeld();
    }

    /// <summary>Long symbols may stick out of the window at both ends.</summary>
    void CheckLongIconNeedChange()
    {
        bool inFreeSpins = !Slots.V_IsNewFreeSpin2 && Slots.V_IsStartFreeSpin || Slots.V_FirstEndFreeSpin;
        if (!HasLongIcons(inFreeSpins))
            return;
        for (int i = 1; i < m_IconSlotRow; i++)
        {
            ShowPiece(-i);
            ShowPiece(m_IconSlotRow - 1 + i);
        }
    }

    /// <summary>Brings the strip back to the bottom of its column, so that its numbers never grow; the picture stays.</summary>
    void Rebase()
    {
        int way = (m_nowIconPos - StartIconNum) * m_IconH;
        foreach (Sprite icon in m_ImgObj)
            icon.Node.Y -= way;
        foreach (Node mark in m_PosBonusObj.Concat(m_PosCollectObj))
            mark.Y -= way;
        m_nowIconPos = StartIconNum;
        m_NextCheckPos += way;
        m_nowRollPos += way;
    }

    /// <summary>Shows another symbol on a cell, which fades in while the old one fades out.</summary>
    public override void F_ChangeIconPicByIndexAlpha(int cell, string icon)
    {
        if (Find(cell) is not { } shown || shown.SpriteName == icon)
            return;
        if (shown.Node.Get<TweenAlpha>() is { } alpha)
        {
            if (shown.Enabled)
                FadeOut(shown);
            alpha.Duration = FadeSeconds;
            alpha.ResetToStart();
        }
        base.F_ChangeIconPicByIndexAlpha(cell, icon);
    }

    void FadeOut(Sprite symbol)
    {
        Node old = SlotsIcon_pre.CopyBelow(symbol);
        old.FadeTo(0, FadeSeconds, Ease.InQuad, () => old.Destroy());
        m_fading.Add(old);
    }

    void ClearFading()
    {
        m_fading.ForEach(static old => old.Destroy());
        m_fading.Clear();
    }

    /// <summary>Shows what was hidden, without the boosters' wilds.</summary>
    public override void F_ShowHideIcon()
    {
        for (int cell = 0; cell < m_IconSlotRow; cell++)
            Find(cell)?.Node.Get<SlotsIcon_pre>()?.ResetPropWildAnim();
        base.F_ShowHideIcon();
    }
}
