namespace Game.Classic.Reels;

/// <summary>
/// A reel for one spin. It grows upwards while it turns; when it has landed, the panel hangs the next one above it, and at the next
/// spin it leaves the window below and goes for good.
/// </summary>
public class Slots_Row5_4Pre : ReelColumn
{
    const int CellHeight = 138, Normal = 13, MostSymbols = 50;

    /// <summary>From the stop line to the order for the next reel, as a part of the way back.</summary>
    public int m_RollSlowLevel = 3;

    /// <summary>Speed of the way back.</summary>
    public int m_RollSlowSpeed = 18;

    public float m_BonusScatterDelayTime = 2, m_BonusScatterDelayLongTime = 6;

    readonly List<string> m_Img = [];

    public Slots_Row5_4Pre()
    {
        m_IconH = CellHeight;
        m_RollSpeed = Normal;
        m_RollBackHeight = (int)(-0.6f * CellHeight);
    }

    /// <summary>The speed of the stop when the player asks for it while this reel turns.</summary>
    protected virtual float PlayerStopSpeed => 50;

    protected override List<string> Names => m_Img;
    protected override int Cells => 4;
    protected override int FirstInWindow => m_ImgObj.Count - 5;

    public void F_InitImg(int rowNum, bool isFirst) => (m_RowNum, m_IsFirstNew) = (rowNum, isFirst);

    protected override void OnStart()
    {
        RegisterEventHandle(EM_GAMEEVENT.SpinStop, this);
        RegisterEventHandle(EM_GAMEEVENT.SpinEnd, this);
        m_myMission = Machine;
        AddRollIcon(Normal);
        m_NextCheckPos = -CellHeight / 2 - CellHeight * (Normal - 5);
        if (m_IsFirstNew)
            ShowOldResult();
        if (!HasLongIcons(Slots.V_IsStartFreeSpin || Slots.V_FirstEndFreeSpin))
            return;
        ShowPiece(6, 1);
        ShowPiece(5, 0);
    }

    void ShowOldResult()
    {
        string[] result = GetResult();
        for (int cell = 0; cell < result.Length && cell + 1 < m_ImgObj.Count; cell++)
        {
            m_ImgObj[cell + 1].SpriteName = result[cell];
            SetDepth(m_ImgObj[cell + 1], cell + 4 * m_RowNum);
        }
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.SpinEnd)
        {
            m_EndChangeIcon = false;
            if (m_isRoll)
                StopOnResult(40);
        }
        else if (m_IfBonusScatterDelay)
        {
            m_IfBonusScatterDelay = false;
            StopOnResult(PlayerStopSpeed);
        }
        else
            m_RollSpeed = PlayerStopSpeed;
    }

    public override void F_RunOut(bool freeSpin)
    {
        m_ifFreeSpin = freeSpin;
        m_RollSpeed = freeSpin ? 25 : Normal;
        StartRolling();
    }

    public override void F_RecvEnd(bool delay, bool playerStop, bool spinResult, bool scatterBonus = false)
    {
        if (playerStop)
            StopOnResult(40);
        else if (delay)
        {
            Panel?.PlayBonusScatterEff();
            m_IfBonusScatterDelay = true;
            Accelerate(25);
            m_BonusScatterDelayTimeGo = spinResult ? m_BonusScatterDelayLongTime : m_BonusScatterDelayTime;
        }
        else
            StopOnResult(m_RollSpeed);
    }

    protected override void OnDelayOver() => StopOnResult(m_ifFreeSpin ? 16 : Normal);

    /// <summary>One that has landed before only rolls out.</summary>
    void StopOnResult(float speed)
    {
        Accelerate(speed);
        if (!m_IsDestroy)
            StopNow();
    }

    protected override void AddSymbols()
    {
        AddRollIcon((int)m_RollSpeed);
        m_NextCheckPos -= (int)m_RollSpeed * m_IconH;
    }

    void AddRollIcon(int count)
    {
        for (; count > 0; count--)
        {
            if (m_ImgObj.Count > MostSymbols)
            {
                m_ImgObj[0].Node.Destroy();
                m_ImgObj.RemoveAt(0);
            }
            m_Img.Add(Slots.F_GetRandomSlotsIcon(0, 0).ToString());
            CreateIcon(m_Img.Count - 1, (m_Img.Count - 2) * CellHeight);
        }
    }

    /// <summary>The stop line comes to lie five cells below at most, and the newest symbols but one show the result there.</summary>
    protected override void CountStopIconPos()
    {
        int rows = (int)MathF.Ceiling((m_nowRollPos - m_NextCheckPos) / m_IconH);
        AddRollIcon(5 - rows);
        for (int left = rows - 5; left > 0 && m_ImgObj.Count > 0; left--)
        {
            m_ImgObj[^1].Node.Destroy();
            m_ImgObj.RemoveAt(m_ImgObj.Count - 1);
            m_Img.RemoveAt(m_Img.Count - 1);
        }
        m_NextCheckPos += (rows - 5) * m_IconH;

        string[] result = GetResult();
        for (int cell = 0; cell < result.Length; cell++)
            if (Find(cell) is { } icon)
            {
                m_Img[m_Img.Count - 5 + cell] = icon.SpriteName = result[cell];
                SetDepth(icon, cell + 4 * m_RowNum);
            }
        if (HasLongIcons(Slots.V_IsStartFreeSpin || Slots.V_FirstEndFreeSpin))
            foreach (int outside in (int[])[-3, -2, -1, 4])
                ShowPiece(outside);
    }

    /// <summary>A reel that hasn't turned yet has hidden nothing.</summary>
    public override void F_ShowHideIcon()
    {
        if (m_ImgObj.Count > Normal)
            base.F_ShowHideIcon();
    }

    protected override float TurnBackStart => -0.1f * m_RollBackHeight;

    protected override float TurnBackSpeed => CellHeight * m_RollSpeed;

    protected override (float, float) ReturnSpeeds => (100 * m_RollSlowSpeed, 5 * m_RollSlowSpeed);

    protected override float ReturnRate => 25;

    protected override void OnComeBack()
    {
        if (HasJustTurned)
            PlayStopSounds("");
        if (!m_checkOnceEnd || m_DelayNext || m_NextCheckPos - m_nowRollPos > -(float)m_RollBackHeight / m_RollSlowLevel)
            return;
        m_checkOnceEnd = false;
        recvObj?.Send("RowStartEnd");
    }

    protected override void OnBounceInEnd()
    {
        m_IsDestroy = true;
        m_NextCheckPos -= m_IconH * m_RollSpeed;
        base.OnBounceInEnd();
    }
}
