using Game.Features;

namespace Game.Classic.FeatureBars.Prizes;

/// <summary>The three or four jackpots of a bar, which grow with the stake: they count up to a higher prize, and drop to a lower one at once.</summary>
public class PrizePanel : MachineBar
{
    public Label? MiniValue, MinorValue, MajorValue, GrandValue;

    /// <summary>Shine behind the jackpot that was won; by <see cref="JackpotTier"/>.</summary>
    public List<Node> Lights = [];

    /// <summary>The machine keeps its jackpots in two lists.</summary>
    public bool FromLists;

    JackpotLabels m_labels = null!;

    /// <summary>The word for a jackpot that its popup understands.</summary>
    public static string NameOf(JackpotTier tier) => tier == JackpotTier.Mini ? "Min" : $"{tier}";

    /// <summary>Which of three jackpots the award is; null for none.</summary>
    public static string? NameOfAward() => ((JackpotTier[])[JackpotTier.Minor, JackpotTier.Major, JackpotTier.Grand])
        .Where(tier => Machine.GetPrize(tier, Slots.V_PlayCost) == Machine.OnceRewardNum).Select(NameOf).FirstOrDefault();

    protected override void OnStart()
    {
        m_labels = new((JackpotTier.Mini, MiniValue), (JackpotTier.Minor, MinorValue), (JackpotTier.Major, MajorValue), (JackpotTier.Grand, GrandValue));
        Hear(JackpotLabels.Changes);
        Refresh();
    }

    protected override void OnFrame() => m_labels.Step();

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2) => Refresh();

    void Refresh() => m_labels.Refresh(!FromLists ? null
        : tier => Machine.JackPotFourAdd.ElementAtOrDefault((int)tier) + Machine.JackPotFourBase.ElementAtOrDefault((int)tier) * Slots.V_PlayCost);

    /// <summary>Lights one jackpot, or none.</summary>
    public void Light(JackpotTier? won)
    {
        foreach ((int tier, Node light) in Lights.Index())
            light.SetActive(tier == (int?)won);
    }
}
