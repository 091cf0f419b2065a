namespace Game.Features;

/// <summary>Coins on a symbol follow the bet, as they would be won with the next spin.</summary>
public class PrizeAtBet : Listening
{
    Label m_label = null!;
    Func<long, string> m_write = null!;
    long m_prize, m_bet;

    /// <param name="holder">The label, or what it stands in.</param>
    /// <param name="prize">As it is written now; a jackpot's number or 0 stays.</param>
    public static void Follow(Node? holder, long prize, Func<long, string> write)
    {
        if (prize <= 0 || Slots.V_PlayCost <= 0 || holder?.GetInChildren<Label>() is not { } label)
            return;
        PrizeAtBet follower = holder.Add<PrizeAtBet>();
        (follower.m_label, follower.m_write, follower.m_prize, follower.m_bet) = (label, write, prize, Slots.V_PlayCost);
        follower.Hear(EM_GAMEEVENT.slotsInfoChange);
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2) =>
        m_label.Text = m_write((long)((decimal)m_prize * Slots.V_PlayCost / m_bet));
}
