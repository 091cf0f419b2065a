namespace Game.Classic.PostSpin.Shows;

/// <summary>A show in which an effect announces wilds, which then cover their cells until the next spin.</summary>
public abstract class CoveringWilds : FeatureShow
{
    const float OutroTime = 4;

    public Template IconAdnim = null!;

    /// <summary>Takes the touch that ends the effect.</summary>
    public Node Skip = null!;

    protected IEnumerator<Wait> Announce(Node? effect, float seconds, string introSound, string wildSound, string end)
    {
        AudioSourceItem? sound = Play(introSound);
        yield return Skippable(seconds);
        Skip.SetActive(false);
        effect?.Destroy();
        sound?.Stop();
        Play(wildSound);
        Cover();
        yield return Wait.Seconds(OutroTime);
        m_Father.Send(end);
    }

    protected abstract void Cover();
}
