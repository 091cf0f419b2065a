namespace Game.Features;

/// <summary>Labels that tell what the machine's jackpots are worth at the stake.</summary>
public sealed class JackpotLabels(params (JackpotTier Tier, Label? Label)[] labels)
{
    readonly (JackpotTier Tier, Counter Value)[] m_values = [.. labels.Select(each => (each.Tier, new Counter(each.Label)))];

    /// <summary>Bars call this when the stake has changed, and when a spin's prizes have been shown: at these events.</summary>
    public static readonly EM_GAMEEVENT[] Changes = [EM_GAMEEVENT.slotsInfoChange, EM_GAMEEVENT.CanSpin, EM_GAMEEVENT.slotsResultOk3];

    /// <param name="prize">What each is worth, on machines that don't keep it the usual way.</param>
    public void Refresh(Func<JackpotTier, long>? prize = null)
    {
        foreach ((JackpotTier tier, Counter value) in m_values)
            value.Run(prize?.Invoke(tier) ?? Machine.GetPrize(tier, Slots.V_PlayCost));
    }

    /// <summary>To be called in each frame.</summary>
    public void Step()
    {
        foreach ((_, Counter value) in m_values)
            value.Step();
    }
}
