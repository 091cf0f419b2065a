namespace Game.PlayTypes;

/// <summary>A notice that waits for the player, with one animation to come and one to go.</summary>
/// <param name="seconds">That it takes to go.</param>
/// <param name="goOn">Seconds from then until what follows the spin goes on.</param>
public abstract class AnimatedNotice(string sound, string comes, string goes, float seconds, string goOn = "0") : RespinNotice(sound)
{
    public StateAnimation animator = null!;

    protected override void ShowAlert(string Parameter)
    {
        base.ShowAlert(Parameter);
        animator.Play(comes);
    }

    protected override void Leave()
    {
        animator.Play(goes);
        Invoke(nameof(Gone), seconds);
    }

    protected void Gone() => End(clicks: true, goOn);
}
