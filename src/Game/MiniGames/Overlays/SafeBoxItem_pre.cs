namespace Game.MiniGames.Overlays;

/// <summary>A safe. It says what it holds a moment after it has opened.</summary>
public class SafeBoxItem_pre : Component
{
    const float TextDelay = 1;

    public PickCover cover = null!;

    string m_text = "";

    public void Open(string text, string picture)
    {
        m_text = text;
        cover.Open("", picture);
        Invoke(nameof(ShowText), TextDelay);
    }

    void ShowText() => cover.text.Text = m_text;
}
