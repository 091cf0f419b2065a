namespace Game.Social.Tournaments;

/// <summary>Slides in when a tournament is over, with the choice to see results in which one has won nothing.</summary>
public class RaceEndMove_pre : ViewBase
{
    public Sprite YesSellect = null!;

    /// <summary>Its height in landscape and in portrait machines.</summary>
    public float twPosY, twPosY_s;

    TweenPosition Slide => Node.Get<TweenPosition>()!;

    public void RaceEndMove()
    {
        YesSellect.Enabled = Race.V_IfSendMeResule;
        AdapterY();
        Slide.ResetToStart();
        Slide.PlayForward();
    }

    void AdapterY()
    {
        float y = FunctionUtil.IsVerticalVersion() ? twPosY_s : twPosY;
        (Slide.From, Slide.To) = (Slide.From with { Y = y }, Slide.To with { Y = y });
    }

    public void JackPotMoveEnd() => Slide.PlayReverse();

    public void OnClickSend() => Race.V_IfSendMeResule = YesSellect.Enabled = !YesSellect.Enabled;
}
