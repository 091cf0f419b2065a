namespace Game.Classic.PostSpin.Overlays;

/// <summary>Wolves that run along their rows, each as far as its wilds reach.</summary>
public class Changing12_pre : ReelPiece
{
    /// <summary>The top cell of the last reel, from which the wolves start.</summary>
    const int TopCell = 19;

    /// <summary>The running wolves, one for each row from the top.</summary>
    public List<Node> WolfRun = [];

    protected override void OnStart()
    {
        foreach (Fields run in Machine.WolfWild.Select(entry => new Fields(entry, '-', "wolf")))
            if (Show(WolfRun, TopCell - run.Int(0))?.Get<TweenAlpha>() is { } fade)
                (fade.Delay, fade.Enabled) = (run.Int(1) * 0.5f + 1, true);
    }
}
