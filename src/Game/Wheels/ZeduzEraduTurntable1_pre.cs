namespace Game.Wheels;

/// <summary>The money wheel that multiplies the whole win.</summary>
public class ZeduzEraduTurntable1_pre : ZeduzEraduWheel
{
    protected override string ResultSound => "zeduzeradu-4-nicewin";

    protected override void Lay(WheelSegment segment, int number, int kind, int value) => segment.Show($"x{value}", "Kit/star");
}
