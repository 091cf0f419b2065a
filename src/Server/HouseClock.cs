namespace Server;

/// <summary>
/// Time as the house counts it: it never goes back. What began while the computer's clock was ahead would else lie in the future; after such
/// a correction time goes on from where it was, until the clock is there, too.
/// </summary>
public sealed class HouseClock
{
    /// <summary>Noted once a minute: what only asks for something is to change nothing that must be saved.</summary>
    public DateTime Latest;
    public TimeSpan Ahead;

    public DateTime Tell(DateTime clock)
    {
        if (clock >= Latest)
            Ahead = default;
        else if (clock + Ahead < Latest)
            Ahead = Latest - clock;
        DateTime now = clock + Ahead;
        if (now >= Latest.AddMinutes(1))
            Latest = now;
        return now;
    }
}
