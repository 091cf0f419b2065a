namespace Game.Net.StandIns;

/// <summary>A rewarded video: a short countdown that may be watched to its end or closed early.</summary>
public class VideoWindow : PhoneWindow
{
    const float Length = 5;

    public Label? Left;
    public Node? Skip, Done;
    float m_left = Length;
    Action<bool>? m_end;

    /// <param name="end">Told once whether it was watched to the end.</param>
    public static void Open(Action<bool> end)
    {
        if (Create<VideoWindow>("Phone/VideoWindow") is { } window)
            window.m_end = end;
        else
            end(false);
    }

    protected override void OnFrame()
    {
        if (m_left <= 0)
            return;
        m_left -= World.Delta;
        if (Left != null)
            Left.Text = Math.Max(0, (int)MathF.Ceiling(m_left)).ToString();
        Skip?.SetActive(m_left > 0);
        Done?.SetActive(m_left <= 0);
    }

    public void OnClickClose()
    {
        Action<bool>? waiting = m_end;
        m_end = null;
        Node.Destroy();
        waiting?.Invoke(m_left <= 0);
    }

    protected override void GoBack() => OnClickClose();

    protected override void OnDestroy()
    {
        base.OnDestroy();
        m_end?.Invoke(false);
        m_end = null;
    }
}
