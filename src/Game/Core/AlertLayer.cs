namespace Game.Core;

/// <summary>One of the popup layers, each in front of the one before: a mask, a touch blocker and the popup.</summary>
sealed class AlertLayer(Node node)
{
    readonly TweenAlpha m_fade = node.GetInChildren<TweenAlpha>(hiddenToo: true)!;
    readonly TouchArea m_blocker = node.Get<TouchArea>()!;

    public Node Node { get; } = node;

    public void Show(bool blocksTouches)
    {
        m_blocker.Enabled = blocksTouches;
        m_fade.ResetToStart();
        Node.SetActive(true);
        m_fade.PlayForward();
    }

    /// <summary>Sets how dark the mask gets when it fades in.</summary>
    public void SetMask(float alpha)
    {
        m_fade.From = 0;
        m_fade.To = Math.Clamp(alpha, 0, 1);
        m_fade.Node.Alpha = 0;
        m_fade.PlayForward();
    }
}
