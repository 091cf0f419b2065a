namespace Game.Classic.PostSpin.Overlays;

/// <summary>Fountains of coins, started and ended by the animation of their template.</summary>
public class BonusAnim_pre : Component
{
    public StateAnimation BonusAnim = null!;
    public List<Node> GoldGroups = [];

    public void F_PlayBonus()
    {
        GoldGroups.ForEach(group => group.SetActive(true));
        BonusAnim.Play("bonus");
    }

    public void PlayEnd() => GoldGroups.ForEach(group => group.SetActive(false));
}
