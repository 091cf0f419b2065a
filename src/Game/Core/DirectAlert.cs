namespace Game.Core;

/// <summary>Lets a button of a popup call a method of something outside it.</summary>
[Unused("for templates; none needs it now")]
public class DirectAlert : ViewBase
{
    public Node? closeEventTarget;
    public string closeEventParam = "";

    public void DirectClose() => closeEventTarget?.Send(closeEventParam);
}
