namespace Game.Core.Views;

/// <summary>
/// A page snapper that goes one page on when a drag was long enough, around the ends. After such a turn the page's number
/// stays one round outside the pages, which tells the listeners which way it went.
/// </summary>
public abstract class FlickPager : PageSnapper
{
    /// <summary>Middle and half width of the band in which a page springs back instead of turning, in layout pixels.</summary>
    public float Offset, OffsetMove = 108;

    protected int m_PageIndex;

    /// <summary>The turn under way: 1 forwards, -1 back.</summary>
    protected int m_FrontOrBack;

    int Turned(int by) => ((m_PageIndex + by) % Count + Count) % Count;

    public override void Recenter()
    {
        if (Count == 0)
            return;
        if (centeredObject is null)
        {
            m_PageIndex = 0;
            Go(FirstTurn(TurnFor(Node.Children[0].Position.X)));
        }
        else if (centeredObject.Exists())
            Go(TurnFor(Shift(centeredObject)));
        else
            Go(Math.Sign(NearestPage() - Turned(0)));
    }

    int TurnFor(float shift) => shift < Offset - OffsetMove ? 1 : shift > Offset + OffsetMove ? -1 : 0;

    /// <summary>What becomes of the turn that the place of the first page asks for, while no page has been centred.</summary>
    protected abstract int FirstTurn(int turn);

    void Go(int turn)
    {
        if (turn == 0)
            CenterOn(Turned(0));
        else
            Turn(turn);
    }

    protected override void Roll(float notches) => Turn(-Math.Sign(notches));

    public virtual void ChangeNextGroup() => Turn(1);

    public virtual void ChangeUpGroup() => Turn(-1);

    void Turn(int by)
    {
        if (Count == 0)
            return;
        mDrag!.Dragging = false;
        m_FrontOrBack = by;
        m_PageIndex = Turned(by);
        OnTurn();
        CenterOn(m_PageIndex);
    }

    protected virtual void OnTurn() { }

    public override void OnFinished()
    {
        mDrag!.Dragging = true;
        int left = m_PageIndex - m_FrontOrBack;
        if (m_FrontOrBack != 0 && (left < 0 || left >= Count))
            m_PageIndex += m_FrontOrBack * Count;
        OnArrived(m_FrontOrBack, m_PageIndex - m_FrontOrBack);
        m_FrontOrBack = 0;
    }

    /// <param name="turn">0 when the page only sprang back.</param>
    /// <param name="left">The page that was left.</param>
    protected virtual void OnArrived(int turn, int left) { }
}
