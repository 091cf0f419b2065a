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
    public static void Open(Action<bool> end) => _ = Open("Phone/VideoWindow", end);

    /// <summary>Shows an advert, which stays while the scene behind it changes.</summary>
    public static void OpenAd(Action end)
    {
        if (Open("Phone/AdWindow", _ => end()) is { } window)
            Engine.World.Current.Keep(window.Node);
    }

    static VideoWindow? Open(string template, Action<bool> end)
    {
        var window = Create<VideoWindow>(template);
        if (window != null)
            window.m_end = end;
        else
            end(false);
        return window;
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
