/*
 * Steps a Counter frame by frame, without a rig, to check when it ends and what it shows, then
 * checks the texts of Countdown.
 */
using Game.Core;

namespace Tests.Core;

public class CounterTests
{
    [Fact]
    public void A_count_ends_in_time_on_the_exact_amount()
    {
        var count = new Counter();
        count.Run(1001, seconds: 3);
        // Starts at 1 because the Step that ends the loop isn't counted by it. At 50 steps a
        // second, 3 seconds make 150.
        int frames = 1;
        for (; !count.Step(); frames++)
        {
            Assert.True(count.Shown < 1001);
            // Repeating the same target must not start the count over, or it would never end.
            count.Run(1001, seconds: 3);        // as a player does who spins on
        }
        Assert.InRange(frames, 149, 151);
        Assert.Equal("1,001", count.ToString());

        count.Run(400);
        Assert.Equal(400, count.Shown);
    }

    [Fact]
    public void A_slow_count_of_whole_coins_moves_in_every_frame()
    {
        var count = new Counter { Whole = true, Least = 1 };
        count.RunFromHalf(21, seconds: 40);
        count.Step();
        count.Step();
        // From half of 21, two steps of at least 1 reach 12; spread over 40 seconds the count
        // would hardly have moved.
        Assert.Equal(12, count.Shown);
    }

    [Fact]
    public void Few_whole_coins_take_no_longer_than_many()
    {
        var count = new Counter { Whole = true, Least = 1 };
        count.RunAt(100, speed: 100);
        int frames = 1;
        for (; !count.Step(); frames++) ;
        // 100 coins at 100 a second take one second, which is 50 frames.
        Assert.Equal(50, frames);
    }

    [Fact]
    public void Without_a_fanfare_a_win_waits_for_the_player()
    {
        var count = new Counter { Near = 10 };
        count.RunDuring(null, 1000);
        Assert.False(count.Step());
        Assert.Equal(0, count.Shown);
        count.Finish();
        Assert.Equal(1000, count.Shown);
    }

    [Fact]
    public void A_countdown_makes_a_text_only_when_the_seconds_change()
    {
        var left = new Countdown(Countdown.DaysBegun);
        Assert.Equal("1 DAY", left.Of(86_400));
        string text = left.Of(86_399.9f);
        Assert.Equal("23:59:59", text);
        // Both values fall within the same whole second, so the very same string object must come
        // back.
        Assert.Same(text, left.Of(86_399.1f));
        Assert.Equal("00:00:00", left.Of(-5));
    }
}
