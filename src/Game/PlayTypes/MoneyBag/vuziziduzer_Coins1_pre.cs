namespace Game.PlayTypes.MoneyBag;

/// <summary>Coins pour over whole reels and turn them wild.</summary>
public class vuziziduzer_Coins1_pre : Component
{
    const float FullAfter = 1, WildAfter = 2.9f;

    /// <summary>For each reel: coins that begin to fall, and a reel full of them.</summary>
    public Node[] first = [], rows = [];

    List<int> m_reels = [];
    Action<int> m_turnWild = null!;

    protected override void OnCreate()
    {
        foreach (Node part in first.Concat(rows))
            part.SetActive(false);
    }

    /// <param name="turnWild">Called with each reel.</param>
    public void Init(List<int> reels, Action<int> turnWild)
    {
        (m_reels, m_turnWild) = (reels, turnWild);
        Show(first);
        Invoke(nameof(rowsActive), FullAfter);
        Invoke(nameof(ChangeWildLate), WildAfter);
    }

    void rowsActive() => Show(rows);

    void ChangeWildLate() => m_reels.ForEach(m_turnWild);

    void Show(Node[] parts)
    {
        foreach (int reel in m_reels)
            parts.ElementAtOrDefault(reel)?.SetActive(true);
    }
}
