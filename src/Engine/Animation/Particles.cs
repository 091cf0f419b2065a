using System.Numerics;
using Engine.Content;
using Engine.Widgets;

namespace Engine.Animation;

/// <summary>Sparks, coins, confetti: small pictures that are thrown out of a box and live for a while. They restart whenever the object appears.</summary>
public sealed class Particles : Widget
{
    struct Particle
    {
        public Vector2 Place, Speed;
        public float Age, Life, Size, Angle, Spin;
        public int Number, Picture;
        public Color Color;
    }

    Particle[] m_particles = [];
    AtlasSprite[] m_pictures = [];
    int m_thrown;
    float m_time, m_due;
    bool m_emitting;

    public Particles() => Size = Vector2.Zero;      // the box they come from: a point

    public Atlas? Atlas { get; set; }

    /// <summary>One name, or several with commas: each particle takes one by chance. Empty takes all of the atlas.</summary>
    [Names(Named.Sprite)]
    public string Sprites { get; set; } = "";

    /// <summary>New particles a second.</summary>
    public float Rate { get; set; } = 10;

    /// <summary>Particles that are thrown out at once at the start.</summary>
    public int Burst { get; set; }

    /// <summary>Seconds until no new ones come; 0 goes on.</summary>
    public float Duration { get; set; }

    public float Delay { get; set; }

    /// <summary>The most particles that live at once.</summary>
    public int Max { get; set; } = 100;

    /// <summary>Seconds each lives, from and to.</summary>
    public Vector2 Life { get; set; } = new(1, 1);

    /// <summary>Pixels a second, from and to.</summary>
    public Vector2 Speed { get; set; } = new(100, 100);

    /// <summary>Where they fly, in degrees (0 right, 90 up), and how far they stray to both sides.</summary>
    public float Direction { get; set; } = 90;
    public float Spread { get; set; } = 180;

    /// <summary>Pixels a second, gained each second.</summary>
    public Vector2 Gravity { get; set; }

    /// <summary>Part of the speed that is lost each second.</summary>
    public float Drag { get; set; }

    /// <summary>How fast each turns, in degrees a second, from and to.</summary>
    public Vector2 Spin { get; set; }

    /// <summary>How each is turned at birth, in degrees, from and to.</summary>
    public Vector2 Angle { get; set; }

    /// <summary>Width in pixels at birth, from and to; the height follows the picture.</summary>
    public Vector2 ParticleSize { get; set; } = new(32, 32);

    /// <summary>Factor on that size at the end of life.</summary>
    public float EndSize { get; set; } = 1;

    /// <summary>In place of the widget's colour: each particle takes one by chance.</summary>
    public Color[] Colors { get; set; } = [];

    /// <summary>Each particle goes from its colour to this one.</summary>
    public Color EndColor { get; set; } = Color.Clear;

    public Blend Blend { get; set; }

    /// <summary>How many live now.</summary>
    public int Count { get; private set; }

    /// <summary>
    /// How much longer all ways are on this screen than in the layout: across for what is thrown from side to side of the layout, upwards for
    /// what comes from its top or foot, or from all of its height. So a rain fills every screen, and takes the same time for it.
    /// </summary>
    Vector2 Stretch
    {
        get
        {
            (bool across, bool down) = World.Spans(Box.Transform(Node.WorldMatrix));
            Vector2 longer = World.ScreenSize / World.Layout;
            return new(across ? longer.X : 1, down || (Node.Edge & (Edges.Top | Edges.Bottom)) != 0 ? longer.Y : 1);
        }
    }

    /// <summary>Starts again from nothing.</summary>
    public void Restart()
    {
        string[] names = Sprites.Split(',', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        m_pictures = Atlas is null ? [] : names.Length == 0 ? [.. Atlas.Sprites] : [.. names.Select(Atlas.Find).OfType<AtlasSprite>()];
        Count = 0;
        m_time = -Delay;
        m_due = Burst;
        m_emitting = true;
    }

    protected internal override void OnEnable() => Restart();

    protected internal override void OnAnimate()
    {
        int living = 0;
        for (int i = 0; i < Count; i++)
            if (Live(ref m_particles[i]))
                m_particles[living++] = m_particles[i];
        Count = living;
        m_time += World.Delta;
        if (!m_emitting || m_time < 0)
            return;
        m_emitting = Duration <= 0 || m_time < Duration;
        m_due += Rate * World.Delta;
        float larger = Stretch.X * Stretch.Y;       // and as many more particles fill it
        int most = (int)((World.Quality > 0 ? Max : Max / 4) * larger);
        if (m_particles.Length < most)
            Array.Resize(ref m_particles, most);
        for (; m_due >= 1 / larger; m_due -= 1 / larger)
            if (Count < most && m_pictures.Length > 0)
                m_particles[Count++] = Throw();
    }

    bool Live(ref Particle particle)
    {
        particle.Age += World.Delta;
        particle.Speed = (particle.Speed + Gravity * World.Delta) * MathF.Max(0, 1 - Drag * World.Delta);
        particle.Place += particle.Speed * World.Delta;
        particle.Angle += particle.Spin * World.Delta;
        return particle.Age < particle.Life;
    }

    Particle Throw()
    {
        Area box = Box;
        float direction = (Direction + Between(new(-Spread, Spread))) * MathF.PI / 180;
        return new()
        {
            Place = new(Between(new(box.Left, box.Right)), Between(new(box.Bottom, box.Top))),
            Speed = new Vector2(MathF.Cos(direction), MathF.Sin(direction)) * Between(Speed),
            Number = m_thrown++,
            Life = Between(Life),
            Size = Between(ParticleSize),
            Angle = Between(Angle),
            Spin = Between(Spin),
            Picture = World.Random.Next(m_pictures.Length),
            Color = Colors.Length > 0 ? Colors[World.Random.Next(Colors.Length)] : default,
        };
    }

    float Between(Vector2 range) => range.X == range.Y ? range.X : range.X + (range.Y - range.X) * World.Random.NextSingle();

    protected internal override void Draw(Brush brush)
    {
        if (Count == 0 || Atlas.OrNull()?.Texture.OrNull() is not { } texture)
            return;
        brush.Blend = Blend;
        Vector2 stretch = Stretch;
        for (int i = 0; i < Count; i++)
        {
            ref Particle particle = ref m_particles[i];
            AtlasSprite picture = m_pictures[particle.Picture];
            Color color = Colors.Length > 0 ? particle.Color : Color;
            float part = particle.Age / particle.Life, width = particle.Size * (1 + (EndSize - 1) * part);
            (float sin, float cos) = MathF.SinCos(particle.Angle * MathF.PI / 180);
            Vector2 right = new Vector2(cos, sin) * width, down = new Vector2(sin, -cos) * width * picture.Height / picture.Width;
            brush.Piece = particle.Number;
            brush.Add(texture, particle.Place * stretch - (right + down) / 2, right, down,
                new(picture.X, picture.Y, picture.X + picture.Width, picture.Y + picture.Height), Color.Mix(color, EndColor, part));
        }
    }
}
