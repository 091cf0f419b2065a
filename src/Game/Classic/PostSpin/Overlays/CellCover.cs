using System.Numerics;

namespace Game.Classic.PostSpin.Overlays;

/// <summary>The ground of an overlay, which hides the symbols below it. A win brings no hidden symbol to life.</summary>
public class CellCover : ReelPiece
{
    /// <summary>The ground takes the height of this machine's cells.</summary>
    public bool Fits = true;

    /// <summary>What is held is brought to life by a win all the same.</summary>
    public bool LetsWinsPlay;

    Sprite Ground => Node.Get<Sprite>()!;

    protected override void OnCreate()
    {
        if (Fits)
            Ground.Height = Slots.V_RowPexW;
    }

    /// <param name="point">In the world.</param>
    public bool Hides(Vector3 point) =>
        Node.Active && Vector3.Abs(Node.ToLocal(point)) is var away && away.X < Ground.Width / 2 && away.Y < Ground.Height / 2;
}
