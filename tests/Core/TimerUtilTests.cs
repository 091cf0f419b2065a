using Game.Core;
using Tests.Rig;

namespace Tests.Core;

public class TimerUtilTests
{
    int m_calls;

    void Count() => m_calls++;

    [Fact]
    public void A_callback_has_one_timer_and_the_later_one_counts()
    {
        using var rig = new GameRig();
        TimerUtil timers = TimerUtil.Instance;

        timers.StartTimer(1, Count);
        timers.StartTimer(2, Count);
        rig.Player.Wait(1.9f);
        Assert.Equal(0, m_calls);
        rig.Player.Wait(0.2f);
        Assert.Equal(1, m_calls);
    }

    [Fact]
    public void A_timer_of_no_time_calls_back_inside_the_start_and_may_start_again()
    {
        using var rig = new GameRig();
        TimerUtil timers = TimerUtil.Instance;

        int first = timers.StartTimer(0, Again);
        Assert.Equal(1, m_calls);
        Assert.False(timers.CheckExist(first));
        rig.Player.Wait(0.6f);
        Assert.Equal(2, m_calls);

        void Again()
        {
            m_calls++;
            if (m_calls == 1)
                timers.StartTimer(0.5f, Again);
        }
    }

    [Fact]
    public void Timers_outlive_scenes_and_can_be_cancelled_or_prolonged()
    {
        using var rig = new GameRig();
        TimerUtil timers = TimerUtil.Instance;
        int cancelled = timers.StartTimer(1, () => m_calls += 100);
        int prolonged = timers.StartTimer(1, () => m_calls += 10);
        timers.StartTimer(1.5f, Count);

        timers.CancelTimer(cancelled);
        timers.UpdateTimerTime(prolonged, 10);
        rig.GoTo("Popups");
        rig.Player.Wait(2);

        Assert.Equal(1, m_calls);
        Assert.Same(timers, TimerUtil.Instance);
    }
}
