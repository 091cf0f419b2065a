namespace Game.Events.Dice;

/// <summary>Something on a map that is told when it comes onto the screen and when it leaves.</summary>
public class RazizIveze_MP_Check_pre : Component
{
    public float myWidth = 100, myHeight = 100;
    public bool isEnterScreen, isOuterScreen, isInScreen = true;

    protected override void OnFrame()
    {
        bool isIn = Math.Abs(Node.WorldPosition.X) + myWidth < World.ScreenSize.X / 2;
        if (isIn == isInScreen)
            return;
        (isInScreen, isEnterScreen, isOuterScreen) = (isIn, isIn, !isIn);
        if (isIn)
            EnterScreenCall();
        else
            OutterScreenCall();
    }

    protected virtual void OutterScreenCall() { }

    protected virtual void EnterScreenCall() { }
}
