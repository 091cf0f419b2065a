using Game.Classic.PostSpin.Overlays;

namespace Game.Classic.PostSpin.Shows;

/// <summary>What one cell of a position bonus pays.</summary>
public class PositionBonusSon_pre : ReelPiece
{
    public Label SymbolLabPer = null!;

    protected override void OnStart() => SymbolLabPer.Text = $"${Slots.V_PositionBonusBonusOne:n2}";
}
