namespace Game.Classic.PostSpin.Shows;

/// <summary>One of some words of praise. They don't stay over the next spin.</summary>
public class Effect_GameSmallWinGuLiYu_pre : Listening
{
    const float Lifetime = 4.5f;

    public List<Node> sayLs = [];

    protected override void OnStart()
    {
        sayLs.ElementAtOrDefault(World.Random.Next(sayLs.Count))?.SetActive(true);
        Node.Destroy(Lifetime);
        Hear(EM_GAMEEVENT.StartSpin);
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2) => Node.FadeTo(0, 0.2f);
}
