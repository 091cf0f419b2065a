namespace Game.Events.Trip;

/// <summary>Shows for three seconds from the last time it was asked to.</summary>
public class Bubble : Component
{
    const float tipsTime = 3;

    public void Show()
    {
        Hide();
        Node.SetActive(true);
        Invoke(nameof(Hide), tipsTime);
    }

    public void Hide()
    {
        CancelInvoke();
        Node.SetActive(false);
    }
}
