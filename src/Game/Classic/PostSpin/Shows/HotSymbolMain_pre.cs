/*
 * Lays a prize piece on each hot cell, counts up the total a second later, and reports the end to
 * the father after the pieces have had their time.
 */
using System.Numerics;

namespace Game.Classic.PostSpin.Shows;

/// <summary>Every cell with the hot symbol pays, wherever it stands.</summary>
public class HotSymbolMain_pre : FeatureShow
{
    const float PrizeTime = 1, EndTime = 4;

    public Template IconAdnimFire = null!, IconAdnimIce = null!, IconAdnimShui = null!, IconVizuRuzozuve = null!, IconRezezo = null!;

    protected override IEnumerator<Wait> Steps()
    {
        Template? piece = Slots.V_HotSymbol switch
        {
            "fire" => IconAdnimFire,
            "ice" => IconAdnimIce,
            "shui" => IconAdnimShui,
            "vizuRuzozuve" => IconVizuRuzozuve,
            "rezezo" => IconRezezo,
            _ => null,
        };
        var lift = new Vector3(0, Slots.V_SlotPanel == EM_SlotPanelType.ThreeToFive ? 0 : 23, 0);
        // An unknown name lays no pieces, yet sound, prize and end still follow, so whoever waits
        // for the show is told.
        if (piece != null)
            Slots.V_HotSymbolPos.ForEach(cell => Put(piece, "HotSymbolSon", PlaceOf(cell) + lift));
        Play("HotSymbolSound");
        yield return Wait.Seconds(PrizeTime);
        CountPrize((long)Slots.V_HotSymbolBonus);
        // The rest of the time since the start: 4 - 1 = 3 seconds.
        yield return Wait.Seconds(EndTime - PrizeTime);
        m_Father.Send(nameof(SlotsRewardMgr.EndHotSymbol));
    }
}
