namespace Game.Classic.PostSpin.Shows;

/// <summary>One of some words of praise.</summary>
public class Effect_GameSmallWinGuLiYu_pre : Component
{
    const float Lifetime = 4.5f;

    public List<Node> sayLs = [];

    protected override void OnStart()
    {
        sayLs.ElementAtOrDefault(World.Current.Random.Next(sayLs.Count))?.SetActive(true);
        Node.Destroy(Lifetime);
    }
}
