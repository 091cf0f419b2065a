using System.Numerics;
using Engine.Widgets;

namespace Engine;

public sealed partial class Node
{
    Vector3 m_position, m_scale = Vector3.One, m_rotation;
    Matrix3x2 m_matrix = Matrix3x2.Identity;
    float m_worldZ, m_alpha = 1, m_worldAlpha = 1, m_squeeze = 1;
    bool m_moved = true;
    Edges m_edges;
    Vector2 m_shift;

    /// <summary>Place in the parent's space: x right, y up, smaller z in front.</summary>
    public Vector3 Position
    {
        get => m_position;
        set
        {
            if (m_position == value)
                return;
            if (m_position.Z != value.Z && Active)
                World.Current.Reorder();
            m_position = value;
            MarkMoved();
        }
    }

    /// <summary>
    /// The edges of the screen that it stays with, together with all below it that doesn't have others. Its position is counted as if the
    /// screen were as large as the layout.
    /// </summary>
    public Edges Edge
    {
        get => m_edges;
        set
        {
            if (m_edges == value)
                return;
            m_edges = value;
            MarkMoved();
        }
    }

    /// <summary>What the edges add to the place on the screen.</summary>
    Vector3 Shift
    {
        get
        {
            Settle();
            return new(m_shift - (Parent?.m_shift ?? Vector2.Zero), 0);
        }
    }

    /// <summary>How far from its place in the layout it stands when it stays with these edges.</summary>
    Vector2 Follow(Edges edges)
    {
        Vector2 shift = Parent?.m_shift ?? Vector2.Zero;
        if (edges == Edges.None)
            return shift;
        Vector2 margin = World.Current.Margin(edges);
        if ((edges & (Edges.Left | Edges.Right)) != 0)
            shift.X = edges.HasFlag(Edges.Left) ? -margin.X : margin.X;
        if ((edges & (Edges.Top | Edges.Bottom)) != 0)
            shift.Y = edges.HasFlag(Edges.Top) ? margin.Y : -margin.Y;
        return shift;
    }

    /// <summary>The position that looks, beside these edges of the screen, as this one does beside those of the layout.</summary>
    public Vector3 Beside(Edges edges, Vector3 position)
    {
        Settle();
        Vector2 shift = Follow(edges | m_edges) - m_shift;
        return Parent is null || shift == Vector2.Zero ? position : Parent.ToLocal(Parent.ToWorld(position) + new Vector3(shift, 0));
    }

    /// <summary>A plain factor that children inherit; a widget's size in pixels is its own <c>Size</c>.</summary>
    public Vector3 Scale
    {
        get => m_scale;
        set
        {
            if (m_scale == value)
                return;
            m_scale = value;
            MarkMoved();
        }
    }

    /// <summary>Degrees. z turns counter-clockwise and reads back as 0 to 360; half a turn about x or y mirrors.</summary>
    public Vector3 Rotation
    {
        get => m_rotation;
        set
        {
            value.Z = (value.Z % 360 + 360) % 360;
            if (m_rotation == value)
                return;
            m_rotation = value;
            MarkMoved();
        }
    }

    /// <summary>How far it leans, -180 to 180 degrees: a rotation to the right of upright is below 0.</summary>
    public float Tilt => m_rotation.Z > 180 ? m_rotation.Z - 360 : m_rotation.Z;

    public float X { get => m_position.X; set => Position = m_position with { X = value }; }
    public float Y { get => m_position.Y; set => Position = m_position with { Y = value }; }
    public float Z { get => m_position.Z; set => Position = m_position with { Z = value }; }

    /// <summary>A factor on the scale that only shows: a pressed button is smaller, whatever moves or scales it.</summary>
    internal float Squeeze
    {
        get => m_squeeze;
        set
        {
            if (m_squeeze == value)
                return;
            m_squeeze = value;
            MarkMoved();
        }
    }

    /// <summary>How visible the branch is: setting it sets the alpha of this node's own widgets, and all below fades with it.</summary>
    public float Alpha
    {
        get => m_alpha;
        set
        {
            foreach (Component component in m_components)
                if (component is Widget widget)
                    widget.Alpha = value;
            if (m_alpha == value)
                return;
            m_alpha = value;
            MarkMoved();
        }
    }

    /// <summary>The factor on the alpha of what hangs below this node.</summary>
    internal float WorldAlpha
    {
        get
        {
            Settle();
            return m_worldAlpha;
        }
    }

    /// <summary>From this node's space to the screen's: pixels of the layout around its middle.</summary>
    public Matrix3x2 WorldMatrix
    {
        get
        {
            Settle();
            return m_matrix;
        }
    }

    public float WorldZ
    {
        get
        {
            Settle();
            return m_worldZ;
        }
    }

    public Vector3 WorldPosition
    {
        get => new(WorldMatrix.Translation, WorldZ);
        set => Position = Parent?.ToLocal(value - Shift) ?? value;
    }

    /// <summary>A point of this node's space in world space.</summary>
    public Vector3 ToWorld(Vector3 point) => new(Vector2.Transform(new(point.X, point.Y), WorldMatrix), WorldZ + point.Z);

    /// <summary>A world point in this node's space.</summary>
    public Vector3 ToLocal(Vector3 point) =>
        Matrix3x2.Invert(WorldMatrix, out Matrix3x2 inverse)
            ? new(Vector2.Transform(new(point.X, point.Y), inverse), point.Z - WorldZ)
            : new(0, 0, point.Z - WorldZ);

    internal void MarkMoved()
    {
        if (m_moved)
            return;
        m_moved = true;
        foreach (Node child in m_children)
            child.MarkMoved();
    }

    void Settle()
    {
        if (!m_moved)
            return;
        m_moved = false;
        (float sin, float cos) = MathF.SinCos(m_rotation.Z * MathF.PI / 180);
        float x = Visible(m_scale.X * m_squeeze * Foreshortening(m_rotation.Y)), y = Visible(m_scale.Y * m_squeeze * Foreshortening(m_rotation.X));
        var own = new Matrix3x2(x * cos, x * sin, -y * sin, y * cos, m_position.X, m_position.Y);
        m_matrix = Parent is null ? own : own * Parent.WorldMatrix;
        m_shift = Follow(m_edges);
        m_matrix.Translation += m_shift - (Parent?.m_shift ?? Vector2.Zero);
        m_worldZ = m_position.Z + (Parent?.WorldZ ?? 0);
        m_worldAlpha = m_alpha * (Parent?.WorldAlpha ?? 1);
    }

    /// <summary>What pops up from nothing still has a place for each of its points, and things can be hung into it.</summary>
    static float Visible(float scale) => MathF.Abs(scale) < 0.001f ? MathF.CopySign(0.001f, scale) : scale;

    static float Foreshortening(float degrees) => degrees == 0 ? 1 : MathF.Cos(degrees * MathF.PI / 180);

    void SetWorldMatrix(Matrix3x2 place, float z)
    {
        if (Parent is null || !Matrix3x2.Invert(Parent.WorldMatrix, out Matrix3x2 inverse))
            return;
        place.Translation -= new Vector2(Shift.X, Shift.Y);
        Matrix3x2 local = place * inverse;
        float x = new Vector2(local.M11, local.M12).Length(), y = new Vector2(local.M21, local.M22).Length();
        if (local.GetDeterminant() < 0)
            y = -y;
        Position = new(local.Translation, z - Parent.WorldZ);
        m_rotation = new(0, 0, 0);
        Rotation = new(0, 0, x == 0 ? 0 : MathF.Atan2(local.M12, local.M11) * 180 / MathF.PI);
        Scale = new(x, y, m_scale.Z);
        MarkMoved();
    }
}
