namespace Game.Quests.Tasks;

/// <summary>The points of the week: a bar that slides in from the left, and their number.</summary>
public class WeekBar : Component
{
    public Node Go_ProgesBar = null!;
    public Label Lb_WeekProgess = null!;

    /// <summary>Where the bar stands without points and with all of them.</summary>
    public float bar_x_start = -640.52f, bar_x_end = -57.4f, max = -57.4f;

    public float twDuration = 0.6f;

    float curTxtValue;

    public void Show(float points, int total)
    {
        curTxtValue = points;
        float share = total > 0 ? points / total : 1;
        Go_ProgesBar.Position = new(Math.Min(bar_x_start + share * (bar_x_end - bar_x_start), max), 0.5f, 0);
        Lb_WeekProgess.Text = points >= total ? "COLLECTED" : $"{MathF.Ceiling(points)}/{total}";
    }

    /// <summary>Fewer points than before show at once.</summary>
    public void MoveTo(int points, int total)
    {
        if (points <= curTxtValue)
            Show(points, total);
        else
            Node.Vary(curTxtValue, points, twDuration, shown => Show(shown, total), Ease.Linear);
    }
}
