namespace Game.Net.StandIns;

/// <summary>A video: a short countdown. A rewarded one may be closed early, for nothing; an advertisement only at its end.</summary>
public class VideoWindow : AskingWindow<bool>
{
    const float Length = 5;

    public Label? Left;
    public Node? Skip, Done;
    float m_left = Length;

    protected override bool Refusal => false;

    /// <param name="end">Told once whether it was watched to the end.</param>
    public static void Open(Action<bool> end) => Ask<VideoWindow>("Phone/VideoWindow", end, false);

    /// <summary>Shows an advert, which stays while the scene behind it changes.</summary>
    public static void OpenAd(Action end)
    {
        if (Ask<VideoWindow>("Phone/AdWindow", _ => end(), false) is { } window)
            Engine.World.Current.Keep(window.Node);
    }

    protected override void OnFrame()
    {
        if (m_left <= 0)
            return;
        m_left -= World.Delta;
        Left?.Text = Math.Max(0, (int)MathF.Ceiling(m_left)).ToString();
        Skip?.SetActive(m_left > 0);
        Done?.SetActive(m_left <= 0);
    }

    public void OnClickClose() => Answer(m_left <= 0);

    protected override void GoBack() => OnClickClose();
}
