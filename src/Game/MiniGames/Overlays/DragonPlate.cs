namespace Game.MiniGames.Overlays;

/// <summary>One dragon of the bar: how many are collected, how many are needed, and what those pay. It hops when it is touched or joined.</summary>
public class DragonPlate : Component
{
    public Label DragonsGo = null!, DragonsAll = null!, Prize = null!;
    public Node DragonsEff = null!, DragonsAround = null!;
    public TweenPosition TweenDragons = null!;

    Action? m_atTop;
    int m_needed;

    public int Collected { get; private set; }

    public void Show(int collected, int? needed = null, bool sparkles = true)
    {
        (Collected, m_needed) = (collected, needed ?? m_needed);
        (DragonsGo.Text, DragonsAll.Text) = (Collected.ToString(), m_needed.ToString());
        DragonsAround.SetActive(Collected >= m_needed);
        DragonsEff.SetActive(false);
        DragonsEff.SetActive(sparkles);
    }

    /// <param name="atTop">Called when it turns back.</param>
    public void Hop(Action? atTop)
    {
        m_atTop += atTop;
        TweenDragons.PlayForward();
    }

    public void OnClickDragons()
    {
        if (!TweenDragons.Enabled)
            Hop(null);
    }

    public void MoveEndDragons()
    {
        if (!TweenDragons.Forward)
            return;
        TweenDragons.PlayReverse();
        m_atTop?.Invoke();
        m_atTop = null;
    }
}
