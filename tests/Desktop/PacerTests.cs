using Desktop;

namespace Tests.Desktop;

public class PacerTests
{
    [Theory]
    [InlineData(60)]
    [InlineData(144)]
    [InlineData(25)]
    public void The_world_takes_fifty_steps_a_second_on_any_display(int refreshes)
    {
        double now = 0;
        var pacer = new Pacer(() => now, 0.02);
        int steps = 0;
        for (int frame = 1; frame <= refreshes * 10; frame++)
        {
            now = frame / (double)refreshes;
            steps += pacer.Due();
        }

        Assert.InRange(steps, 500, 501);
    }

    [Fact]
    public void A_long_hold_up_is_not_caught_up_with()
    {
        double now = 0;
        var pacer = new Pacer(() => now, 0.02);
        pacer.Due();
        now = 30;

        Assert.Equal(4, pacer.Due());
        Assert.Equal(0, pacer.Due());
        Assert.Equal(0.02, pacer.Left, 6);
    }
}
