using Game.Commerce.Badges;

namespace Game.Social.Tournaments;

/// <summary>Tournament prizes count twice. This badge shows at once, and can be pressed when the promotion's picture is there.</summary>
public class RaceDouble_pre() : CountdownBadge(EM_ActiveType.RaceDouble)
{
    public TouchArea CollBox = null!;

    protected override void OnFrame()
    {
        if (Runs && !Father.ActiveSelf)
            SetInfoOn();
        base.OnFrame();
    }

    public override void SetInfoOn()
    {
        base.SetInfoOn();
        CollBox.Enabled = HasPicture;
    }
}
