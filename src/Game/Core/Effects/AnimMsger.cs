namespace Game.Core.Effects;

/// <summary>Passes the end of an animation on to another object.</summary>
[Unused("for templates; none needs it now")]
public class AnimMsger : ViewBase
{
    public Node? Obj;
    public string FunName = "";

    public void AnimEnd() => Obj?.Send(FunName);
}
