namespace Game.Core.Views;

/// <summary>A quiet pager that may turn by itself and moves the dot of a page indicator.</summary>
[Unused("for templates; none needs it now")]
public class UICenterOnChild_Old : FlickPager
{
    /// <summary>Told the page by its method MovePoint.</summary>
    public Node? MessageFather;

    /// <summary>1 turns by itself.</summary>
    public int MoveType;

    /// <summary>Seconds between the turns.</summary>
    public float m_StartMoveTyoeTime = 6;

    /// <summary>The page to which a first turn forwards leads.</summary>
    public int StartIndex = 2;

    bool m_IfCanMove = true;
    float m_StartMoveTyoeGo;

    public UICenterOnChild_Old() => OffsetMove = 54;

    protected override int FirstTurn(int turn)
    {
        if (turn > 0)
            m_PageIndex = StartIndex - 1;
        return turn < 0 && Offset != 0 ? 0 : turn;
    }

    protected override void OnFrame()
    {
        if (MoveType != 1 || !m_IfCanMove || (m_StartMoveTyoeGo += World.Delta) <= m_StartMoveTyoeTime)
            return;
        m_StartMoveTyoeGo = 0;
        ChangeNextGroup();
    }

    public void OnPressPanel()
    {
        m_IfCanMove = false;
        m_StartMoveTyoeGo = 0;
    }

    public void OnReleasePanel() => m_IfCanMove = true;

    public override void ChangeNextGroup()
    {
        if (Count > 1)
            base.ChangeNextGroup();
    }

    public override void ChangeUpGroup()
    {
        if (Count > 1)
            base.ChangeUpGroup();
    }

    protected override void CenterOn(int page)
    {
        base.CenterOn(page);
        MessageFather?.Send("MovePoint", page);
    }
}
