namespace Game.Net.StandIns;

/// <summary>A video: a short countdown. A rewarded one may be closed early, for nothing; an advertisement only at its end.</summary>
public class VideoWindow : PhoneWindow
{
    const float Length = 5;

    public Label? Left;
    public Node? Skip, Done;
    float m_left = Length;
    Action<bool>? m_end;

    /// <param name="end">Told once whether it was watched to the end.</param>
    public static void Open(Action<bool> end) => Open("Phone/VideoWindow", end);

    public static void OpenAd(Action end) => Open("Phone/AdWindow", _ => end());

    static void Open(string template, Action<bool> end)
    {
        if (Create<VideoWindow>(template) is { } window)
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
