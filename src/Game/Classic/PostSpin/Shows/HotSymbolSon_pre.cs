/*
 * Shows one symbol's pay, its share times the play cost.
 */
using Game.Classic.PostSpin.Overlays;

namespace Game.Classic.PostSpin.Shows;

/// <summary>What one hot symbol pays.</summary>
public class HotSymbolSon_pre : ReelPiece
{
    public Label SymbolLabPer = null!;

    /// <summary>
    /// The way through decimal drops a float's stray digits: 0.1f becomes 0.1, not 0.10000000149.
    /// </summary>
    protected override void OnStart() => SymbolLabPer.Text = "$" + FunctionUtil.Exact((double)(decimal)Slots.V_HotSymbolBonusPer * Slots.V_PlayCost);
}
