namespace Game.Core;

/// <summary>
/// For views that stand beside the reels and hear at once what a spin has brought: they must not tell it before the spin's show, which may
/// have a wheel or a game behind the reels.
/// </summary>
public sealed class Suspense
{
    /// <summary>Hear these, too.</summary>
    public static readonly EM_GAMEEVENT[] Events = [EM_GAMEEVENT.StartSpin, EM_GAMEEVENT.CanSpin, EM_GAMEEVENT.CanSpin3];

    bool m_isOn;

    /// <summary>Follows the spins; true when the view may show all that it knows. A show whose end wasn't told is over when the next spin starts.</summary>
    public bool MayTell(EM_GAMEEVENT eventId)
    {
        bool wasOn = m_isOn;
        m_isOn = eventId == EM_GAMEEVENT.StartSpin || wasOn && !Events.Contains(eventId);
        return !m_isOn || wasOn && eventId == EM_GAMEEVENT.StartSpin;
    }
}
