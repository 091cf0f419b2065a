namespace Game.Classic.FeatureBars.Shows;

/// <summary>The herd: each animal runs towards the player from a height of its own.</summary>
public class BuffaloEff_pre : ViewBase
{
    const float Way = 170;

    public List<TweenPosition> buffaloTf = [];

    protected override void OnCreate()
    {
        foreach (TweenPosition run in buffaloTf)
        {
            int y = World.Random.Next(-150, 20);
            (run.From, run.To) = (new(run.Node.X, y, y * 0.01f), new(run.Node.X, y - Way, y * 0.01f));
            run.Node.SetActive(true);
        }
    }
}
