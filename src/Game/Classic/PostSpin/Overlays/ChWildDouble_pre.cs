namespace Game.Classic.PostSpin.Overlays;

/// <summary>Gives the wilds of a sweep their multiplier, reel by reel, and ends the sweep.</summary>
public class ChWildDouble_pre : ReelPiece
{
    const float FirstWait = 1;

    /// <summary>What shows the multipliers 2, 3 and 5.</summary>
    public List<Template> ChWildDoubleNum = [];

    /// <summary>Seconds from reel to reel.</summary>
    public float m_TimeDaly = 0.25f;

    protected override void OnStart() => StartRoutine(Sweep());

    IEnumerator<Wait> Sweep()
    {
        Template? sign = ChWildDoubleNum.ElementAtOrDefault(Array.IndexOf([2, 3, 5], Slots.ChWildNum67));
        yield return Wait.Seconds(FirstWait);
        for (int reel = 0; reel < SlotsRewardMgr.SweptReels; reel++)
        {
            yield return Wait.Seconds(m_TimeDaly);
            if (sign != null)
                foreach (int cell in SlotsRewardMgr.ChangedCellsOf(reel))
                    Multiply(sign, cell);
        }
        Node.GetInParent<SlotsRewardMgr>()?.EndSequence();
    }

    void Multiply(Template sign, int cell)
    {
        Put(sign, "ChWildDouble_" + cell, SlotsRewardMgr.PlaceAmongSymbols(cell));
        Play("ChWildStart2");
        if (World.Find("Camera")?.Get<TweenScale>() is not { } pulse)
            return;
        pulse.ResetToStart();
        pulse.PlayForward();
    }
}
