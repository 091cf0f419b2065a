namespace Game.Events.Pairs;

/// <summary>A card of the matching board.</summary>
public class VezazevOdeviIconItem_pre : ViewBase
{
    public const float Turning = 0.3f;
    const float Pulsing = 1.2f;

    /// <summary>The card's back, which covers its face, and the face.</summary>
    public Sprite front = null!, icon = null!;

    public Node body = null!, sparks = null!;

    Action? _onClickCallBack;
    Move? m_turn;
    bool isOpen;

    /// <param name="state">0 face down, 1 face up, 2 matched.</param>
    /// <param name="clicked">Null on a page that isn't the player's.</param>
    public void Show(int face, int state, string back, Action? clicked)
    {
        StopAllRoutines();
        m_turn?.Stop();
        (icon.SpriteName, front.SpriteName, _onClickCallBack) = ($"{face}", back, clicked);
        isOpen = state != 0;
        front.Node.SetActive(!isOpen);
        sparks.SetActive(false);
        body.Scale = new(1);
        ShowGray(state == 2);
    }

    void ShowGray(bool gray) => (icon.Gray, body.Alpha) = (gray, gray ? 0.6f : 1);

    public void OnIconClick()
    {
        if (!isOpen)
            _onClickCallBack?.Invoke();
    }

    public void TurnFront() => Turn(open: true);

    public void TurnBack() => Turn(open: false);

    void Turn(bool open)
    {
        isOpen = open;
        m_turn?.Stop();
        m_turn = body.Vary(1, -1, Turning, width =>
        {
            body.Scale = new(Math.Abs(width), 1, 1);
            front.Node.SetActive(width > 0 == open);
        }, Ease.Linear);
    }

    /// <summary>Shows that the card has found its twin.</summary>
    public void PlayScale() => StartRoutine(Pulse());

    IEnumerator<Wait> Pulse()
    {
        yield return Wait.Seconds(Turning);
        sparks.SetActive(true);
        m_turn = body.Vary(0.8f, 1, Pulsing / 2, size => body.Scale = new(size, size, 1), Ease.OutElastic);
        yield return Wait.Seconds(Pulsing - Turning);
        ShowGray(true);
    }
}
