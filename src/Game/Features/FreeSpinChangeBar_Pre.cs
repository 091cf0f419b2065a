namespace Game.Features;

/// <summary>Shows which symbol free spins change into which.</summary>
public partial class FreeSpinChangeBar_Pre : ViewBase
{
    bool m_shown;

    /// <summary>False at the first question in a series of free spins, which starts the show.</summary>
    public bool HasFreeSpinChange()
    {
        bool shown = m_shown;
        m_shown = true;
        return shown;
    }
}
