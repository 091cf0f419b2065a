namespace Game.Classic.Console;

/// <summary>A panel that slides out, and back by itself after a while.</summary>
[Unused("for templates; none needs it now")]
public class ShowInfo_pre : Component
{
    /// <summary>Shown while the panel is pushed in.</summary>
    public Node FirstObj = null!;
    public TweenPosition SecondTween = null!;
    public TouchArea RaceBox = null!;

    /// <summary>The panel goes back by itself only while both are set.</summary>
    public bool m_IfShowInfo1 = true, m_IfShowInfo2 = true;

    public float m_showTime = 6;

    bool m_IfShowInfo;
    float m_showGo;

    public void OnClickFirst()
    {
        m_IfShowInfo = !m_IfShowInfo;
        if (m_IfShowInfo)
            FirstObj.SetActive(false);
        SecondTween.Play(m_IfShowInfo);
    }

    /// <summary>The panel has arrived.</summary>
    public void MoveEnd()
    {
        if (m_IfShowInfo)
            return;
        FirstObj.SetActive(true);
        RaceBox.Enabled = true;
    }

    protected override void OnFrame()
    {
        if (!m_IfShowInfo || !m_IfShowInfo1 || !m_IfShowInfo2 || (m_showGo += World.Delta) <= m_showTime)
            return;
        m_showGo = 0;
        OnClickFirst();
    }
}
