namespace Game.Core.Views;

/// <summary>Centres the nearest page, whatever the drag was.</summary>
[Unused("for templates; none needs it now")]
public class UICenterOnChild_Old2 : PageSnapper
{
    public Action? onFinished;

    public override void Recenter() => CenterOn(NearestPage());

    public override void OnFinished() => onFinished?.Invoke();
}
