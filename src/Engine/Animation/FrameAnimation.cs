using Engine.Content;
using Engine.Widgets;

namespace Engine.Animation;

/// <summary>
/// Shows sprites of an atlas one after another, in the order of their names, on the sprite of its node.
/// Enabled, it plays from the first frame whenever its object appears.
/// </summary>
public sealed class FrameAnimation : Component
{
    Atlas? m_listed;
    string m_listedPrefix = "";
    string[] m_names = [];
    float m_time;
    int m_shown = -1;
    bool m_over;

    /// <summary>Frames a second.</summary>
    public float Rate { get; set; } = 15;

    /// <summary>Only sprites whose names begin like this; empty takes all.</summary>
    public string Prefix { get; set; } = "";

    public bool Loop { get; set; } = true;

    /// <summary>Makes the sprite as large as each frame.</summary>
    public bool PixelPerfect { get; set; }

    public bool IsPlaying => Enabled && !m_over;

    /// <summary>Which frame shows, counted from 0.</summary>
    public int Frame
    {
        get => Math.Min((int)(m_time + 1e-3f), Math.Max(0, FrameCount - 1));
        set
        {
            m_time = value;
            Show();
        }
    }

    public int FrameCount => Names().Length;

    /// <summary>Whose components are told of the end; without one it is the nearest node upwards with such a method.</summary>
    public Node? Target { get; set; }

    /// <summary>Name of a method, called when the last frame of a single run has had its time.</summary>
    [Names(Named.Method)]
    public string Finished { get; set; } = "";

    public event Action? Ended;

    /// <summary>Plays on from where it stands; from the first frame when it was at its end.</summary>
    public void Play()
    {
        if (m_over)
            ResetToStart();
        Enabled = true;
    }

    public void Stop() => Enabled = false;

    /// <summary>Goes to the first frame; an enabled animation plays from there.</summary>
    public void ResetToStart()
    {
        m_over = false;
        Frame = 0;
    }

    protected internal override void OnAppear()
    {
        if (Enabled)
            ResetToStart();
    }

    protected internal override void OnEnable()
    {
        if (m_over)
            ResetToStart();
    }

    protected internal override void OnAnimate()
    {
        int count = FrameCount;
        if (m_over || count == 0)
            return;
        m_time += Rate * World.Delta;
        if (m_time < count - 1e-3f)
        {
            Show();
            return;
        }
        if (Loop)
        {
            m_time = MathF.Max(0, m_time - count);
            Show();
            return;
        }
        m_over = true;
        Calls.Tell(this, Target, Finished);
        Ended?.Invoke();
    }

    void Show()
    {
        if (Names().Length == 0 || Node.Get<Sprite>() is not { } sprite)
            return;
        if (m_shown == Frame && sprite.SpriteName == m_names[m_shown])
            return;
        m_shown = Frame;
        sprite.SpriteName = m_names[m_shown];
        if (PixelPerfect)
            sprite.MakePixelPerfect();
    }

    string[] Names()
    {
        Atlas? atlas = Node.Get<Sprite>()?.Atlas;
        if (atlas != m_listed || Prefix != m_listedPrefix)
        {
            (m_listed, m_listedPrefix, m_shown) = (atlas, Prefix, -1);
            m_names = atlas is null ? [] : [.. atlas.Sprites.Select(sprite => sprite.Name)
                .Where(name => name.StartsWith(Prefix, StringComparison.Ordinal)).Order(StringComparer.Ordinal)];
        }
        return m_names;
    }
}
