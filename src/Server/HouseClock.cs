namespace Server;

/// <summary>
/// Time as the house counts it: it never goes back. What began while the computer's clock was ahead would else lie in the future; after such
/// a correction time goes on from where it was, until the clock is there, too. Days are those of the place where the house stands. When that
/// changes, the old place's day goes on until both have the same date: none comes twice, and none is left out.
/// </summary>
public sealed class HouseClock
{
    /// <summary>The game wasn't there before: a clock that says so has an empty battery.</summary>
    static readonly DateTime s_earliest = new(2026, 1, 1);

    /// <summary>Nobody stays away for longer: a clock that leaps further has been set right.</summary>
    static readonly TimeSpan s_longestLeap = TimeSpan.FromDays(5 * 365);

    /// <summary>Noted once a minute, which by itself is saved once an hour: what only asks for something is to change nothing.</summary>
    public DateTime Latest;

    /// <summary>How far time is ahead of the clock, and of one with an empty battery, whose date will come back.</summary>
    public TimeSpan Ahead, AheadOfEmpty;

    /// <summary>By how much the house's days began before those of UTC at the latest time. Once all houses had UTC's own.</summary>
    public TimeSpan Offset;

    /// <summary>A day that was shorter, as the house has moved east: nobody has missed it.</summary>
    public DateTime ShortDay;

    public DateTime Tell(DateTime clock, TimeZoneInfo zone)
    {
        ref TimeSpan ahead = ref clock < s_earliest ? ref AheadOfEmpty : ref Ahead;
        TimeSpan behind = Latest - clock;
        if (behind <= TimeSpan.Zero)
            ahead = default;
        else if (ahead < behind || ahead > behind + s_longestLeap)
            ahead = behind;
        DateTime now = clock + ahead;
        if (now >= Latest.AddMinutes(1))
            Note(now, OffsetAt(now, zone), hasMoved: Latest != default && OffsetOf(zone, Latest) != Offset);
        return now;
    }

    void Note(DateTime now, TimeSpan offset, bool hasMoved)
    {
        if (hasMoved && offset > Offset)
            ShortDay = (Latest + offset).Date;
        (Latest, Offset) = (now, offset);
    }

    /// <summary>The day of a moment that is now or not long ago.</summary>
    public DateTime DateOf(DateTime moment, DateTime now, TimeZoneInfo zone) => moment == default ? default : (moment + OffsetAt(now, zone)).Date;

    /// <summary>The moment at which a day begins.</summary>
    public DateTime StartOf(DateTime day, TimeZoneInfo zone)
    {
        DateTime start = day - OffsetOf(zone, day - zone.BaseUtcOffset - TimeSpan.FromHours(1));      // summer time may begin or end until then
        return start <= Latest && day > (Latest + Offset).Date ? day - Offset : start;
    }

    /// <summary>The last day on which a player who comes each day has been here.</summary>
    public DateTime DayBefore(DateTime day) => day.AddDays(day.AddDays(-1) == ShortDay ? -2 : -1);

    TimeSpan OffsetAt(DateTime now, TimeZoneInfo zone)
    {
        TimeSpan here = OffsetOf(zone, now), east = here > Offset ? here : Offset;
        bool hadSameDate = Latest + east < (now + east).Date;       // before the last midnight in the east
        return hadSameDate || (now + here).Date == (now + Offset).Date ? here : Offset;
    }

    static TimeSpan OffsetOf(TimeZoneInfo zone, DateTime moment) => zone.GetUtcOffset(new DateTimeOffset(moment, default));
}
