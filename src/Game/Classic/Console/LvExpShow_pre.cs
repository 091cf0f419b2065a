namespace Game.Classic.Console;

/// <summary>The player's level, and a bar with the experience earned in it.</summary>
public partial class LvExpShow_pre : Listening
{
    public Label LvNum = null!;
    public Slider ExpSlider = null!;
    public Label? Percent;

    /// <summary>Rides on the end of the bar while it grows.</summary>
    public Node? ExpAddEff;
    public Node? thumbStartPos, thumbEndPos;

    /// <summary>The road to the next machine, and whether it shows in the lobby's place.</summary>
    public Template? CountLevelPre;
    public bool IfScence = true;

    /// <summary>The player has asked for it; once is enough until it is closed.</summary>
    public bool HasClick;

    /// <summary>Shown while the server is asked for the road.</summary>
    public Node? Waiting;

    Node? m_CountLevelObj;
    decimal m_nowExp, m_Speed;
    bool m_AnimPlayValue;
    float m_UpLevelPercent;

    static float Part(decimal experience) => Player.V_NowNeedExpNum > 0 ? (float)(experience / Player.V_NowNeedExpNum) : 0;

    protected override void OnStart()
    {
        Hear(EM_GAMEEVENT.PlayerInfoChange, EM_GAMEEVENT.SelfLog);
        m_UpLevelPercent = Part(Player.V_CutExpNum);
        showInfo();
    }

    public override void HandleEventMsg(EM_GAMEEVENT eventId, string? Parameter1, string? Parameter2)
    {
        if (eventId == EM_GAMEEVENT.SelfLog)
            Waiting?.SetActive(false);
        if (eventId == EM_GAMEEVENT.SelfLog && Parameter1 == "0")
            HasClick = false;       // the request was lost
        else if (eventId == EM_GAMEEVENT.SelfLog)
            ShowRoad();
        else
            showInfo();
    }

    public void OnClick()
    {
        if (HasClick)
            return;
        HasClick = true;
        Waiting?.SetActive(true);
        Settings.F_GetSelfLog();
    }

    void ShowRoad()
    {
        m_CountLevelObj?.Destroy();
        m_CountLevelObj = CountLevelPre?.Create(Node);
        if (m_CountLevelObj?.Get<CountLevel_pre>() is not { } road)
            return;
        m_CountLevelObj.Name = "CountLevel";
        m_CountLevelObj.Position = IfScence ? new(20, -50, -130) : new(-490, 24, -130);
        SettingDB.WinsLog report = Settings.V_SelfLog;
        road.InitCountLevel(report.MyLevel, report.LeftLevel, report.RightLevel, report.LeftName ?? "", report.RightName ?? "",
            report.NextLevelExp, report.NextLevelBonus, report.NextLevelBet, false);
    }

    /// <summary>The road is closed.</summary>
    public void OnClickClose()
    {
        m_CountLevelObj?.Destroy();
        HasClick = false;
    }

    void showInfo()
    {
        LvNum.Text = Player.V_Level.ToString();
        if (m_nowExp < Player.V_CutExpNum)
        {
            m_Speed = Player.V_CutExpNum - m_nowExp;
            m_AnimPlayValue = true;
            ExpAddEff?.SetActive(true);
            CancelInvoke(nameof(CloseExpAddEff));
            Invoke(nameof(CloseExpAddEff), 1.5f);
        }
        else
        {
            m_nowExp = Player.V_CutExpNum;
            Show(Part(m_nowExp));
        }
        float part = MathF.Min(Part(Player.V_CutExpNum), 1);
        if (part > m_UpLevelPercent)
            return;
        m_UpLevelPercent = part;
        Show(part);
    }

    protected override void OnFrame()
    {
        if (!m_AnimPlayValue)
            return;
        m_nowExp += m_Speed * (decimal)World.Delta;
        if (m_nowExp >= Player.V_CutExpNum)
        {
            m_nowExp = Player.V_CutExpNum;
            m_AnimPlayValue = false;
        }
        Show(Part(m_nowExp));
    }

    void Show(float part)
    {
        ExpSlider.Value = part;
        Percent?.Text = $"{MathF.Floor(ExpSlider.Value * 100)}%";
        if (ExpAddEff != null && thumbStartPos != null && thumbEndPos != null)
            ExpAddEff.Position = new(thumbStartPos.X + (thumbEndPos.X - thumbStartPos.X) * ExpSlider.Value, 0, 0);
    }

    public void CloseExpAddEff() => ExpAddEff?.SetActive(false);
}
