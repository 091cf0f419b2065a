namespace Game.Classic.Console;

/// <summary>The player's level, and a bar with the experience earned in it.</summary>
public partial class LvExpShow_pre : ViewBase, EventHandler
{
    public Label LvNum = null!;
    public Slider ExpSlider = null!;

    /// <summary>Rides on the end of the bar while it grows.</summary>
    public Node? ExpAddEff;
    public Node? thumbStartPos, thumbEndPos;

    decimal m_nowExp, m_Speed;
    bool m_AnimPlayValue;
    float m_UpLevelPercent;

    static LevelDB Player => m_ControlMgr.m_DBMgr.m_LvDB;

    static float Part(decimal experience) => Player.V_NowNeedExpNum > 0 ? (float)(experience / Player.V_NowNeedExpNum) : 0;

    protected override void OnStart()
    {
        RegisterEventHandle(EM_GAMEEVENT.PlayerInfoChange, this);
        m_UpLevelPercent = Part(Player.V_CutExpNum);
        showInfo();
    }

    protected override void OnDestroy() => UnregisterObjEvent(this);

    public void HandleEventMsg(EM_GAMEEVENT eventId, string? Parameter1, string? Parameter2) => showInfo();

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
        if (ExpAddEff != null && thumbStartPos != null && thumbEndPos != null)
            ExpAddEff.Position = new(thumbStartPos.X + (thumbEndPos.X - thumbStartPos.X) * ExpSlider.Value, 0, 0);
    }

    public void CloseExpAddEff() => ExpAddEff?.SetActive(false);
}
