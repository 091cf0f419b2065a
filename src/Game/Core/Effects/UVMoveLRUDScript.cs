using System.Numerics;

namespace Game.Core.Effects;

public enum UVMoveDirection { Left, Right, Up, Down }

/// <summary>Moves the picture of its object's sprite steadily through the sprite's box.</summary>
[Unused("for templates; none needs it now")]
public class UVMoveLRUDScript : ViewBase
{
    public UVMoveDirection type;

    /// <summary>Pictures a second, along the direction and across it.</summary>
    public float speed, spZero;

    /// <summary>Off: it stops after one picture's length.</summary>
    public bool isLoop;

    Sprite m_sprite = null!;
    Vector2 m_offset;

    bool IsUpright => type is UVMoveDirection.Up or UVMoveDirection.Down;

    protected override void OnStart()
    {
        m_sprite = Node.Get<Sprite>()!;
        m_sprite.Tiled = true;
    }

    protected override void OnFrame()
    {
        if (!isLoop && Math.Abs(IsUpright ? m_offset.Y : m_offset.X) > 1)
            return;
        m_offset += World.Delta * type switch
        {
            UVMoveDirection.Left => new Vector2(-speed, -spZero),
            UVMoveDirection.Right => new(speed, -spZero),
            UVMoveDirection.Up => new(-spZero, speed),
            _ => new(-spZero, -speed),
        };
        m_sprite.TileOffset = m_offset;
    }
}
