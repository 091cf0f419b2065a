using System.Numerics;

namespace Game.Classic.FeatureBars.Wilds;

/// <summary>One symbol in a frame that covers several cells.</summary>
public class BlockSymbol : Component
{
    const float Cell = 184;

    /// <summary>Ground and frame, which take the block's size.</summary>
    public List<Sprite> Plates = [];
    public Sprite Symbol = null!;

    public void Show(string symbol, int reels, int rows)
    {
        Plates.ForEach(plate => plate.Size = new Vector2(reels, rows) * Cell);
        Symbol.SpriteName = symbol;
        Symbol.Size = new(Math.Min(reels, rows) * Cell * 0.94f);
    }
}
