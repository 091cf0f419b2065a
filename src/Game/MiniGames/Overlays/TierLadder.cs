namespace Game.MiniGames.Overlays;

/// <summary>A jackpot that climbs: its first find unlocks it, and each further one lights a higher amount.</summary>
public class TierLadder : Component
{
    const float Height = 150, Widest = 38;

    public Node Lock = null!, rungs = null!;
    public Template rung = null!;

    int m_found;

    /// <summary>The lowest first.</summary>
    public void Show(IReadOnlyList<long> amounts)
    {
        float distance = Math.Min(Widest, Height / amounts.Count);
        for (int i = 0; i < amounts.Count; i++)
        {
            Node made = rung.Create(rungs);
            (made.Y, made.Scale) = ((i - (amounts.Count - 1) / 2f) * distance, new(distance / Widest, distance / Widest, 1));
            made.Find<Label>("Lable")!.Text = $"{amounts[i]:n0}";
        }
    }

    public void Climb()
    {
        Lock.SetActive(false);
        int lit = Math.Min(m_found++, rungs.Children.Count - 1);
        for (int i = 0; i < rungs.Children.Count; i++)
            rungs.Children[i].Find("jihuo")!.SetActive(i == lit);
    }
}
