using System.Numerics;

namespace Engine.Widgets;

/// <summary>
/// A clipped view on something larger, which the player drags. What moves is the node <see cref="Content"/>.
/// All of the view takes presses, unless a <see cref="TouchArea"/> before it on its node says where.
/// </summary>
public sealed class ScrollPanel : ClipPanel
{
    const float WheelStep = 60;         // layout pixels a notch
    const float Friction = 0.94f;       // speed that is left after a frame of gliding
    const float Slowest = 10;           // layout pixels a second that still count as moving
    const float SlowestSpring = 200;    // the same for a spring, which would creep for as long as it flies

    readonly TouchArea m_area = new();
    Vector2 m_drag;                     // this frame's, in the panel's space
    Vector2 m_target;
    float m_strength;
    bool m_springing, m_released;
    Action? m_arrived;
    Vector2 m_barValue;
    Vector2 m_wanted;                   // a part asked for while the content may still be filled and arranged
    long m_wantedUntil;

    /// <summary>The node that moves; without one it is the child named "Content", or the first child.</summary>
    public Node? Content { get; set; }

    /// <summary>How far the content follows the finger in each direction: (1, 0) scrolls sideways, (0, 1) up and down.</summary>
    public Vector2 DragScale { get; set; } = new(0, 1);

    /// <summary>Off: the player can't drag; code still moves the content.</summary>
    public bool Dragging { get; set; } = true;

    /// <summary>How long the content glides on after a drag; 0 stops it at once.</summary>
    public float Momentum { get; set; } = 1;

    /// <summary>The content may be dragged beyond its ends, and springs back.</summary>
    public bool Elastic { get; set; } = true;

    /// <summary>Free room around the content, in layout pixels.</summary>
    public Vector2 Padding { get; set; }

    public ScrollBar? HorizontalBar { get; set; }
    public ScrollBar? VerticalBar { get; set; }

    /// <summary>After a drag the content stops with one of its children in the middle.</summary>
    public bool Snap { get; set; }

    /// <summary>The child in the middle when snapping; -1 before the first snap.</summary>
    public int Page { get; private set; } = -1;

    /// <summary>Layout pixels a second: of the drag, or of the glide after it.</summary>
    public Vector2 Velocity { get; set; }

    public bool IsDragged { get; private set; }

    public event Action? Pressed;
    public event Action? DragStarted;

    /// <summary>The player has let go, or turned the wheel.</summary>
    public event Action? DragEnded;

    /// <summary>Gets the notches of the wheel in place of the panel: for those who turn pages, which a notch would hardly move.</summary>
    public Action<float>? Wheel { get; set; }

    /// <summary>Another child came into the middle: the page left behind, the new one.</summary>
    public event Action<int, int>? PageChanged;

    Node? Moved => Content.OrNull() ?? Node.Find("Content") ?? (Node.Children.Count > 0 ? Node.Children[0] : null);

    /// <summary>0 shows the left end, 1 the right one.</summary>
    public float ValueX
    {
        get => Value(ContentArea()).X;
        set => Want(new(value, ValueY));
    }

    /// <summary>0 shows the top end, 1 the bottom one.</summary>
    public float ValueY
    {
        get => Value(ContentArea()).Y;
        set => Want(new(ValueX, value));
    }

    /// <summary>Moves the content smoothly to a place of its own; a drag ends the move without the call.</summary>
    /// <param name="strength">13 takes about half a second.</param>
    public void SpringTo(Vector2 place, float strength = 13, Action? arrived = null)
    {
        StopMoving();
        m_wantedUntil = 0;
        (m_target, m_strength, m_arrived, m_springing) = (place, strength, arrived, true);
    }

    /// <summary>Brings a child of the content into the middle.</summary>
    public void SpringToPage(int page, float strength = 13, Action? arrived = null)
    {
        if (Moved is not { } content || page < 0 || page >= content.Children.Count)
            return;
        int before = Page;
        Page = page;
        Vector2 way = ClipCenter - PlaceInPanel(content.Children[page]);
        SpringTo(Place(content) + way * Used(DragScale), strength, () =>
        {
            if (before != page)
                PageChanged?.Invoke(before, page);
            arrived?.Invoke();
        });
    }

    public void StopMoving()
    {
        m_springing = m_released = false;
        Velocity = Vector2.Zero;
    }

    /// <summary>Back to the left and top end, at once.</summary>
    public void ResetToStart() => Want(Vector2.Zero);

    void Want(Vector2 value)
    {
        StopMoving();
        (m_wanted, m_wantedUntil) = (value, World.Frame + 2);
        ShowPart(value);
    }

    internal void Hold()
    {
        if (Dragging)
            Velocity = Vector2.Zero;    // a spring on its way arrives, unless a drag follows
        Pressed?.Invoke();
    }

    internal void Drag(Vector2 way)
    {
        if (!Dragging || !Running || Moved is not { } content)
            return;
        if (!IsDragged)
        {
            IsDragged = true;
            StopMoving();
            m_wantedUntil = 0;
            DragStarted?.Invoke();
        }
        Matrix3x2.Invert(Node.WorldMatrix, out Matrix3x2 inverse);
        way = Vector2.TransformNormal(way, inverse) * DragScale;
        if (Vector2.Dot(way, Beyond()) > 0)
            way *= Elastic ? 0.4f : 0;
        m_drag += way;
        Move(content, way);
        if (!Elastic)
            Move(content, -Beyond());
    }

    internal void LetGo()
    {
        if (!IsDragged)
            return;
        IsDragged = false;
        m_released = true;
        Velocity *= Momentum;
        if (Snap)
            SpringToPage(NearestPage());
        DragEnded?.Invoke();
    }

    internal void Roll(float notches)
    {
        if (!Dragging || Moved is not { } content)
            return;
        if (Wheel != null)
        {
            Wheel(notches);
            return;
        }
        if (Snap)
        {
            SpringToPage(Math.Clamp((Page < 0 ? NearestPage() : Page) - Math.Sign(notches), 0, content.Children.Count - 1));
            return;
        }
        StopMoving();
        Move(content, (DragScale.Y != 0 ? new Vector2(0, -notches) : new Vector2(notches, 0)) * WheelStep);
        Move(content, -Beyond());
        DragEnded?.Invoke();
    }

    int NearestPage()
    {
        if (Moved is not { } content)
            return -1;
        int nearest = -1;
        float least = float.MaxValue;
        for (int i = 0; i < content.Children.Count; i++)
        {
            // a flick goes on to where the glide would have ended
            Vector2 way = (PlaceInPanel(content.Children[i]) + Velocity * 0.2f - ClipCenter) * Used(DragScale);
            if (content.Children[i].ActiveSelf && way.Length() < least)
                (nearest, least) = (i, way.Length());
        }
        return nearest;
    }

    protected internal override void OnCreate()
    {
        m_area.Size = ClipSize;
        m_area.Offset = ClipCenter;
        if (Node.Get<TouchArea>() is null)
            Node.Add(m_area);
    }

    protected internal override void OnEnable() => m_area.Enabled = true;

    protected internal override void OnDisable()
    {
        m_area.Enabled = false;
        IsDragged = false;
    }

    protected internal override void OnAnimate()
    {
        m_area.Size = ClipSize;
        m_area.Offset = ClipCenter;
        if (Moved is { } content)
        {
            if (IsDragged)
            {
                Velocity = Vector2.Lerp(Velocity, m_drag / World.Delta, 0.4f);
                m_drag = Vector2.Zero;
            }
            else if (World.Frame <= m_wantedUntil)
                ShowPart(m_wanted);
            else if (m_springing)
                Spring(content);
            else
                Glide(content);
        }
        FollowBars();
    }

    void Spring(Node content)
    {
        Vector2 left = m_target - Place(content);
        float part = MathF.Max(1 - MathF.Exp(-m_strength * World.Delta), SlowestSpring * World.Delta / left.Length());
        if (part < 1)
        {
            Move(content, left * part);
            return;
        }
        Move(content, left);
        m_springing = false;
        Action? arrived = m_arrived;
        m_arrived = null;
        arrived?.Invoke();
    }

    void Glide(Node content)
    {
        if (Velocity == Vector2.Zero && !m_released)
            return;
        m_released = false;
        Move(content, Velocity * World.Delta);
        Velocity = Velocity.Length() < Slowest ? Vector2.Zero : Velocity * Friction;
        Vector2 beyond = Beyond();
        if (beyond != Vector2.Zero)
            SpringTo(Place(content) - beyond);
    }

    /// <summary>A bar that the player or the code has moved moves the content; otherwise it shows where the content stands.</summary>
    void FollowBars()
    {
        if (!HorizontalBar.Exists() && !VerticalBar.Exists())
            return;
        Vector2 wanted = new(HorizontalBar.OrNull()?.Value ?? m_barValue.X, VerticalBar.OrNull()?.Value ?? m_barValue.Y);
        if (wanted != m_barValue)
        {
            StopMoving();
            ShowPart(wanted);
        }
        Area content = ContentArea();
        m_barValue = Value(content);
        HorizontalBar.OrNull()?.Show(m_barValue.X, ClipSize.X / (content.Right - content.Left));
        VerticalBar.OrNull()?.Show(m_barValue.Y, ClipSize.Y / (content.Top - content.Bottom));
    }

    static Vector2 Place(Node node) => new(node.X, node.Y);

    static Vector2 Used(Vector2 scale) => new(scale.X != 0 ? 1 : 0, scale.Y != 0 ? 1 : 0);

    static void Move(Node content, Vector2 way) => content.Position += new Vector3(way, 0);

    Vector2 PlaceInPanel(Node child)
    {
        Vector3 place = Node.ToLocal(child.WorldPosition);
        return new(place.X, place.Y);
    }

    /// <summary>What the widgets of the content cover, with the padding.</summary>
    Area ContentArea()
    {
        Area? all = null;
        if (Moved is { } content && Matrix3x2.Invert(Node.WorldMatrix, out Matrix3x2 inverse))
            Include(content, inverse, ref all);
        Area area = all ?? ClipArea;
        return new(area.Left - Padding.X, area.Top + Padding.Y, area.Right + Padding.X, area.Bottom - Padding.Y);
    }

    static void Include(Node node, in Matrix3x2 toPanel, ref Area? all)
    {
        foreach (Component component in node.ComponentList)
            if (component is Widget { Running: true } widget)
            {
                Area box = widget.Box.Transform(node.WorldMatrix * toPanel);
                all = all?.Join(box) ?? box;
            }
        foreach (Node child in node.ChildList)
            if (child.ActiveSelf)
                Include(child, toPanel, ref all);
    }

    /// <summary>How far the content would have to go back to fill the view; short content belongs to the left and top end.</summary>
    Vector2 Beyond()
    {
        Area view = ClipArea, content = ContentArea();
        Vector2 beyond = default;
        if (content.Left > view.Left || content.Right - content.Left <= ClipSize.X)
            beyond.X = content.Left - view.Left;
        else if (content.Right < view.Right)
            beyond.X = content.Right - view.Right;
        if (content.Top < view.Top || content.Top - content.Bottom <= ClipSize.Y)
            beyond.Y = content.Top - view.Top;
        else if (content.Bottom > view.Bottom)
            beyond.Y = content.Bottom - view.Bottom;
        beyond *= Used(DragScale);
        return beyond.Length() < 0.01f ? Vector2.Zero : beyond;
    }

    Vector2 Value(Area content)
    {
        Area view = ClipArea;
        float x = content.Right - content.Left - ClipSize.X, y = content.Top - content.Bottom - ClipSize.Y;
        return new(x <= 0 ? 0 : Math.Clamp((view.Left - content.Left) / x, 0, 1), y <= 0 ? 0 : Math.Clamp((content.Top - view.Top) / y, 0, 1));
    }

    void ShowPart(Vector2 value)
    {
        if (Moved is not { } moved)
            return;
        Area view = ClipArea, content = ContentArea();
        float x = MathF.Max(0, content.Right - content.Left - ClipSize.X), y = MathF.Max(0, content.Top - content.Bottom - ClipSize.Y);
        value = Vector2.Clamp(value, Vector2.Zero, Vector2.One);
        Move(moved, new Vector2(view.Left - content.Left - value.X * x, view.Top - content.Top + value.Y * y) * Used(DragScale));
    }
}
