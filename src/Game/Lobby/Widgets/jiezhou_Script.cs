namespace Game.Lobby.Widgets;

/// <summary>Lets its object appear some seconds after it was made.</summary>
[Unused("for templates; none needs it now")]
public class jiezhou_Script : Component
{
    public float m_delayPlayTime;

    protected override void OnCreate()
    {
        if (m_delayPlayTime <= 0)
            return;
        Node.SetActive(false);
        Invoke(nameof(playAction), m_delayPlayTime);
    }

    public void playAction() => Node.SetActive(true);
}
