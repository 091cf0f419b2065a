using System.Xml.Linq;
using Server;
using Server.Commerce;
using Server.Players;
using Tests.Rig;

namespace Tests.Server;

/// <summary>Days begin at midnight where the server stands, also when that changes.</summary>
public sealed class DayTests : IDisposable
{
    static readonly TimeZoneInfo s_newYork = Zone("New York", -5, (3, 2), (11, 1)), s_auckland = Zone("Auckland", 12, (9, 5), (4, 1)),
        s_havana = Zone("Havana", -5, (3, 2), (11, 1), hour: 0);

    readonly string m_folder = Directory.CreateTempSubdirectory("days-").FullName;
    DateTime m_now;
    TimeZoneInfo m_zone = TimeZoneInfo.Utc;
    GameServer? m_server;

    public void Dispose() => Directory.Delete(m_folder, recursive: true);

    /// <summary>Summer time begins and ends on a Sunday of a month; the fifth is the last.</summary>
    static TimeZoneInfo Zone(string name, int hours, (int Month, int Week) summer, (int Month, int Week) winter, int hour = 2)
    {
        var begins = TimeZoneInfo.TransitionTime.CreateFloatingDateRule(new(1, 1, 1, hour, 0, 0), summer.Month, summer.Week, DayOfWeek.Sunday);
        var ends = TimeZoneInfo.TransitionTime.CreateFloatingDateRule(new(1, 1, 1, hour + 1, 0, 0), winter.Month, winter.Week, DayOfWeek.Sunday);
        var rule = TimeZoneInfo.AdjustmentRule.CreateAdjustmentRule(DateTime.MinValue.Date, DateTime.MaxValue.Date, TimeSpan.FromHours(1), begins, ends);
        return TimeZoneInfo.CreateCustomTimeZone(name, TimeSpan.FromHours(hours), name, name, name, [rule]);
    }

    static TimeZoneInfo Find(string name) => name switch
    {
        "New York" => s_newYork,
        "Auckland" => s_auckland,
        "Havana" => s_havana,
        _ => TimeZoneInfo.Utc,
    };

    /// <summary>Starts the server anew, in another place.</summary>
    void Stand(string place)
    {
        m_server?.Dispose();
        m_zone = Find(place);
        m_server = new(new()
        {
            Folder = m_folder, Content = GameRig.Content, Clock = () => m_now, Zone = m_zone, Random = new(1), Log = Assert.Fail, TakesOrders = true,
        });
    }

    /// <summary>Lets the place's clocks show this time.</summary>
    void Let(string time) => m_now = TimeZoneInfo.ConvertTimeToUtc(DateTime.Parse(time), m_zone);

    XElement Ask(string action) => XElement.Parse(m_server!.Answer(action, [new("uuid", "me"), new("refresh", "True")]));

    long Left => (long)Ask("getSlotDynamicInfo").Element("dailyTasks")!.Attribute("leftTime")!;

    DailyWheel.Days Days => m_server!.Players.Single().Get<DailyWheel.Days>();

    /// <summary>Turns the daily wheel, if it is ready.</summary>
    bool Turn() => Ask("dailyMegaSpin").Element("signMega") != null;

    [Theory]
    [InlineData("New York", "2026-03-08", 23)]
    [InlineData("New York", "2026-11-01", 25)]
    [InlineData("Auckland", "2026-09-27", 23)]
    [InlineData("Auckland", "2026-04-05", 25)]
    [InlineData("Havana", "2026-03-08", 23)]
    [InlineData("Havana", "2026-11-01", 25)]
    [InlineData("New York", "2026-12-28", 24)]
    public void A_day_lasts_from_midnight_to_midnight_and_its_clock_never_jumps(string place, string date, int hours)
    {
        Stand(place);
        DateTime day = DateTime.Parse(date);
        Let($"{day.AddDays(-1)}");
        DateTime start = m_server!.StartOf(m_server.Today.AddDays(1));
        Assert.Equal(hours, (m_server.StartOf(day.AddDays(1)) - start).TotalHours);
        for (int minute = -60; minute <= hours * 60; minute += 10)
        {
            m_now = start.AddMinutes(minute);
            Assert.Equal(day.AddDays(minute < 0 ? -1 : minute < hours * 60 ? 0 : 1), m_server.Today);
            Assert.Equal(60 * (minute < 0 ? -minute : minute < hours * 60 ? hours * 60 - minute : 24 * 60), m_server.SecondsLeftToday);
        }
    }

    [Theory]
    [InlineData("UTC", "New York")]
    [InlineData("UTC", "Auckland")]
    [InlineData("New York", "Auckland")]
    [InlineData("Auckland", "New York")]
    [InlineData("Auckland", "UTC")]
    public void Who_moves_gets_each_date_once_and_keeps_his_days_in_a_row(string from, string to)
    {
        for (int hour = 0; hour < 24; hour++)
        {
            Array.ForEach(Directory.GetFiles(m_folder), File.Delete);
            Stand(from);
            m_now = new DateTime(2026, 6, 10, hour, 30, 0, DateTimeKind.Utc);
            int turned = 0;
            for (int day = 0; day < 8; day++, m_now = m_now.AddDays(1))
            {
                if (day is 3 or 5)
                    Stand(day == 3 ? to : from);
                turned += Turn() ? 1 : 0;
                Assert.False(Turn());
                Stand(m_zone == Find(to) ? from : to);       // only to turn it again
                Assert.False(Turn(), $"a second time at {hour}:30");
                Stand(day is 3 or 4 ? to : from);
                Assert.False(Turn());
            }
            Assert.InRange(turned, 7, 8);
            Assert.Equal(turned, Days.InARow);
        }
    }

    [Fact]
    public void After_a_journey_the_new_places_midnight_counts()
    {
        Stand("UTC");
        m_now = new DateTime(2026, 12, 11, 1, 0, 0, DateTimeKind.Utc);
        Assert.True(Turn());
        Stand("New York");
        Let("2026-12-10 20:30");        // where that was yesterday evening
        Assert.False(Turn());
        Assert.Equal(27.5 * 3600, Left);
        Let("2026-12-11 23:59");
        Assert.False(Turn());
        Let("2026-12-12 00:00");
        Assert.True(Turn());
        Assert.Equal(24 * 3600, Left);

        Let("2026-12-12 15:59");
        Assert.False(Turn());
        Stand("Auckland");
        Let("2026-12-13 10:00");        // a minute later
        Assert.False(Turn());
        Assert.Equal(8 * 3600, Left);
        Let("2026-12-13 18:00");
        Assert.True(Turn());
        Assert.Equal((3, 6 * 3600), (Days.InARow, Left));
    }

    [Fact]
    public void Who_moves_west_on_a_monday_finds_rankings_that_begin_yet()
    {
        Stand("Auckland");
        Let("2026-06-01 01:00");
        Ask("getSlotDynamicInfo");
        m_server!.Players.Single().Account.Level = 30;
        Ask("getSlotDynamicInfo");
        Stand("New York");      // where it is Sunday, and May
        Assert.All(["getSlotDynamicInfo", "tripRank", "ranking", "spinr"], action => Assert.Null(Ask(action).Element("error")));
    }

    [Fact]
    public void An_empty_battery_adds_no_years_to_a_house_that_is_ahead_and_takes_no_day()
    {
        foreach (string time in new[] { "2031-03-01 18:00", "1970-01-01 00:00", "2027-03-02 18:00", "1970-01-01 00:00", "2027-03-03 18:00" })
        {
            Stand("UTC");
            Let(time);
            Ask("getSlotDynamicInfo");
        }
        Assert.Equal(new DateTime(2031, 3, 2, 18, 0, 0), m_server!.Now);
    }

    [Fact]
    public void The_first_lobby_of_a_day_knows_what_yesterday_has_brought()
    {
        Stand("UTC");
        Let("2026-06-10 23:55");
        Ask("getSlotDynamicInfo");
        Ask("spinr");
        Player player = m_server!.Players.Single();
        player.Account.Level = 20;
        player.Get<Tasks.Plan>().Entries[0].Done = 20;
        player.Get<Tournaments.Entry>().Points = long.MaxValue;
        Let("2026-06-12 12:00");
        Assert.Equal((int)Ask("getSlotDynamicInfo").Element("playerclaim")!.Attribute("bagnum")!, Ask("getGiftList").Elements("bag").Count());
        Assert.Equal("2026-06-10", player.Get<Tournaments.Entry>().History.Single().Day);
    }
}
