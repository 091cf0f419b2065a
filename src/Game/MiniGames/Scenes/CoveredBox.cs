namespace Game.MiniGames.Scenes;

/// <summary>A box of a classic game. It has its value as soon as it is touched, and trembles for a moment before it shows it.</summary>
public abstract class CoveredBox : PickPiece
{
    const float OpenWait = 0.5f, FlashShowTime = 0.7f, FlashHideTime = 0.3f;
    const int FlashMaxCount = 2;

    public TouchArea SelectClickBox = null!;
    public Sprite covertImg = null!, ContentImg = null!;
    public Label ScoreNum = null!;

    /// <summary>Light and sparks around what the player has found.</summary>
    public Node Found = null!;

    protected int m_Index;
    protected bool m_IsEndOpen;

    public bool V_IsOpen { get; private set; }

    public long Value { get; private set; }

    protected float Zoom => GamePos.CovertImgZoom?.ElementAtOrDefault(m_Index) is float zoom and > 0 ? zoom : 1;

    public void F_InitSelBox(string cover, int index)
    {
        m_Index = index;
        ShowPicture(covertImg, cover, Zoom);
        SelectClickBox.Size = GamePos.CovertImgSize;
        Place(ScoreNum.Node, GamePos.UpLabPos);
        Dress(ScoreNum, GamePos.UpLabSize, GamePos.ScoreColor);
        covertImg.Node.Get<Tween>()!.Delay = index * 0.13f;     // they sway one after the other
    }

    public void OnClick()
    {
        if (!V_IsOpen)
            Node.Parent!.Send(nameof(BoxBoard.askOpenOther), m_Index);
    }

    public void F_OpenItem(long value)
    {
        Play("MiniGameHitItem");
        covertImg.Node.Shake(OpenWait, new(9, 5), 30);
        Open(value, OpenWait);
    }

    /// <summary>Turns it over, greyed, to show what the player has missed.</summary>
    public void F_GameEnd(long value)
    {
        m_IsEndOpen = true;
        Open(value, EndWait);
    }

    protected virtual float EndWait => OpenWait;

    void Open(long value, float wait)
    {
        (V_IsOpen, Value, SelectClickBox.Enabled) = (true, value, false);
        Invoke(nameof(Reveal), wait);
    }

    protected void Reveal()
    {
        covertImg.Node.Get<Tween>()!.Enabled = false;
        ShowContent();
        if (m_IsEndOpen)
        {
            ContentImg.Color = ScoreNum.Color = GamePos.NotSelColor;
            return;
        }
        Found.SetActive(!IsMiss);
        Play(IsMiss ? "MiniGameHitFails" : "MiniGameHitScore");
    }

    protected virtual bool IsMiss => false;

    protected abstract void ShowContent();

    protected void Show(string? picture, string text)
    {
        ScoreNum.Text = text;
        FadeIn(ScoreNum.Node);
        if (ShowPicture(ContentImg, picture, Zoom))
            FadeIn(ContentImg.Node);
    }

    protected void HideCover() => covertImg.Node.FadeTo(0, 0.2f);

    public void Flash(Widget widget) => StartRoutine(Flashes(widget));

    static IEnumerator<Wait> Flashes(Widget widget)
    {
        for (int count = 0; count < FlashMaxCount; count++)
        {
            yield return Wait.Seconds(FlashShowTime);
            widget.Enabled = false;
            yield return Wait.Seconds(FlashHideTime);
            widget.Enabled = true;
        }
    }
}
