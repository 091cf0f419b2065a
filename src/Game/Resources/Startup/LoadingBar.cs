namespace Game.Resources.Startup;

/// <summary>A panel that runs the bar of the login scene.</summary>
public abstract class LoadingBar : ViewBase
{
    public Slider prog_Load = null!;

    protected abstract Label Number { get; }

    public void UpdateLoadingNumInfo()
    {
        string percent = (prog_Load.Value * 100).ToString("n0");
        Number.Text = DB.IsMirethvaleReel ? $"Loading {percent}% ......" : percent;
    }

    /// <summary>Moves towards a mark, at a third of the bar a second, or at a tenth while something is awaited. True once it stands there.</summary>
    protected bool RunTo(float mark, bool fast)
    {
        bool there = prog_Load.Value >= mark;
        prog_Load.Value = there ? mark : prog_Load.Value + Engine.World.Delta / (fast ? 3 : 10);
        UpdateLoadingNumInfo();
        return there;
    }
}
