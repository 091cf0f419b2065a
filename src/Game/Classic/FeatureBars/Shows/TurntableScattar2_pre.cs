namespace Game.Classic.FeatureBars.Shows;

/// <summary>The scatter wheel of twelve: free spins, and three jackpots.</summary>
public class TurntableScattar2_pre : ScatterWheelPopup
{
    /// <summary>The results run against the clock, from the left.</summary>
    static int Segment(int result) => -3 - result;

    protected override void ShowSegments()
    {
        for (int result = 0; result < TurntablePre.pecieCount; result++)
            if (result is 1 or 3 or 5)
                TurntablePre[Segment(result)].ShowJackpot(JackpotTier.Minor + result / 2);
            else
                TurntablePre[Segment(result)].Show($"{Value(result)}", "Slots/13");
    }

    protected override void Turn(Action over) => TurntablePre.Turn(Segment(Result), over);
}
