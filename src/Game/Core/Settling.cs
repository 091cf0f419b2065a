namespace Game.Core;

/// <summary>
/// Keeps the coins on the screen true; each view that shows them has one. When all is at rest it brings the balance to what the server has,
/// and the screen to the balance.
/// </summary>
public sealed class Settling
{
    /// <summary>Seconds of rest: shows without a popup let their coins count up as late as that.</summary>
    const float Rest = 6, RestInDoubt = 0.5f;

    /// <summary>Seconds until the server is asked again, when it hasn't answered.</summary>
    const float Patience = 15;

    float m_rest;
    double m_nextQuestion;

    static bool IsBusy => DB.V_IfChangeing || Popups.F_IsHasAlert() || !Web.IsIdle || Settings.V_NoviceTips == 0;

    /// <summary>Called each frame; true when the screen has to count to the balance.</summary>
    /// <param name="isAtRest">Nothing is played or counted.</param>
    public bool Step(bool isAtRest, long shown)
    {
        if (!isAtRest || IsBusy)
        {
            m_rest = 0;
            return false;
        }
        m_rest += World.Delta;
        if (m_rest >= Rest && m_rest - World.Delta < Rest)
            UnseenPrize.Settle();
        if ((Player.IsBalanceInDoubt || Slots.IsStateUnknown) && m_rest >= RestInDoubt && World.Current.Now >= m_nextQuestion)
        {
            m_nextQuestion = World.Current.Now + Patience;
            Player.AskBalance();
            return false;
        }
        if (m_rest >= RestInDoubt && Player.SettleBalance())
            return true;
        return m_rest >= Rest && shown != Player.V_GetNowPoint;
    }
}
