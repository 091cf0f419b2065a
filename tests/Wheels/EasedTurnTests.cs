using Game.Wheels;

namespace Tests.Wheels;

public class EasedTurnTests
{
    [Theory]
    [InlineData(30, 0, 8, 3240)]
    [InlineData(30, 5, 8, 3090)]
    [InlineData(15, 23, 8, 2895)]
    [InlineData(36, -1, 8, 3276)]
    [InlineData(30, 0, 1, 3240 * 0.3547)]
    [InlineData(30, 5, 2, 3090 * 0.7094)]
    public void It_turns_clockwise_along_its_curve(float segment, int stop, float seconds, double degrees)
    {
        var turn = new EasedTurn();
        turn.Start(segment, stop);

        Assert.True(turn.Step(seconds));
        Assert.Equal(-degrees, turn.m_fCurAngle, 0.5);
    }

    [Fact]
    public void A_frame_beyond_the_end_leaves_the_wheel_where_it_was()
    {
        var turn = new EasedTurn();
        turn.Start(30, 0);
        turn.Step(7.9f);
        float before = turn.m_fCurAngle;

        Assert.False(turn.Step(0.2f));
        Assert.Equal(before, turn.m_fCurAngle);
    }
}
