using System.Numerics;

namespace Game.Framework.Reels;

/// <summary>A symbol on a reel.</summary>
public partial class SlotIcon : ViewBase
{
    public Vector3 GlobalPosition => Node.WorldPosition;
}
