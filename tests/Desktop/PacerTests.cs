using Desktop;

namespace Tests.Desktop;

public class PacerTests
{
    double m_now;

    int TakeAll(Pacer pacer)
    {
        int steps = 0;
        while (pacer.Take())
            steps++;
        return steps;
    }

    [Theory]
    [InlineData(60)]
    [InlineData(144)]
    [InlineData(25)]
    public void The_world_takes_fifty_steps_a_second_on_any_display(int refreshes)
    {
        var pacer = new Pacer(() => m_now, 0.02);
        int steps = 0;
        for (int frame = 1; frame <= refreshes * 10; frame++)
        {
            m_now = frame / (double)refreshes;
            steps += TakeAll(pacer);
        }

        Assert.InRange(steps, 500, 501);
    }

    [Fact]
    public void A_long_hold_up_is_not_caught_up_with()
    {
        var pacer = new Pacer(() => m_now, 0.02);
        TakeAll(pacer);
        m_now = 30;

        Assert.InRange(TakeAll(pacer), 2, 5);
        Assert.InRange(pacer.Left, 0, 0.02);
    }
}
