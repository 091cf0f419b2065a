using System.Numerics;
using Desktop.Drawing;

namespace Tests.Desktop;

public class LetterboxTests
{
    [Theory]
    [InlineData(1280, 720, 0, 0, 1)]            // as designed
    [InlineData(2560, 1440, 0, 0, 2)]
    [InlineData(1280, 1024, 0, 152, 1)]         // bars above and below
    [InlineData(1000, 360, 180, 0, 0.5)]        // bars at the sides
    public void The_layout_fills_the_window_from_the_middle(int width, int height, int left, int top, float scale)
    {
        Letterbox box = Letterbox.Fit(new(width, height), new(1280, 720));

        Assert.Equal(new Vector2(left, top), box.Corner);
        Assert.Equal(scale, box.Scale);
        Assert.Equal(Vector2.Zero, box.ToLayout(new(width / 2f, height / 2f)));
        Assert.Equal(new Vector2(-640, 360), box.ToLayout(new(left, top)));
        Assert.Equal(new Vector2(left, top), box.ToWindow(new(-640, 360)));
    }
}
