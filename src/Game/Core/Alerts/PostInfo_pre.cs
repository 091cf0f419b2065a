namespace Game.Core.Alerts;

/// <summary>A tip that floats across the screen, also from one scene into the next.</summary>
public class PostInfo_pre : ViewBase
{
    public Label PostInfo = null!;
    public TweenPosition infoMoveAnim = null!;

    public void F_ShowTip(string text) => PostInfo.Text = text;

    protected override void OnCreate() => World.Keep(Node);

    protected override void OnStart() => infoMoveAnim.Enabled = true;

    public void MoveEnd() => Node.Destroy();
}
