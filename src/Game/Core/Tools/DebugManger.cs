/*
 * Adds a label under the grid for each text it gets, and a touch on a line that has a touch area
 * destroys it.
 */
namespace Game.Core.Tools;

/// <summary>The lines of <see cref="MyDebug"/>, one below the other.</summary>
public class DebugManger : ViewBase
{
    public static DebugManger? instance { get; private set; }

    /// <summary>Template of a line.</summary>
    public Template text = null!;

    public Grid grid = null!;

    protected override void OnCreate()
    {
        // The first panel stays the instance until it no longer exists; only then can a later one
        // take over.
        if (!instance.Exists())
            instance = this;
    }

    protected override void OnFrame() => grid.Reposition();

    public void MyDebug(string info)
    {
        Node line = text.Create(grid.Node);
        line.GetInChildren<Label>()!.Text = info;
        if (line.GetInChildren<TouchArea>() is { } area)
            area.Clicked += () => Tools.MyDebug.DestroyText(line);
    }
}
