namespace Game.Classic.Console;

/// <summary>A button at the side that slides a panel out and back.</summary>
[Unused("for templates; none needs it now")]
public class RightBar_pre : Component
{
    public Node btnState_up = null!, btnState_down = null!;
    public TweenPosition tweenPos_info = null!;

    protected override void OnStart() => tweenPos_info.Enabled = false;

    public void OnClickBtn()
    {
        bool opens = btnState_up.ActiveSelf;
        btnState_up.SetActive(!opens);
        btnState_down.SetActive(opens);
        tweenPos_info.Play(opens);
    }
}
