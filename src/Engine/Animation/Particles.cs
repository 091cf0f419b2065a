using System.Numerics;
using Engine.Widgets;

namespace Engine.Animation;

/// <summary>Sparks, coins, confetti: small pictures that are thrown out of a box and live for a while. They restart whenever the object appears.</summary>
public sealed class Particles : Widget
{
    public Particles() => Size = Vector2.Zero;      // the box they come from: a point

    public Atlas? Atlas { get; set; }

    /// <summary>One name, or several with commas: each particle takes one by chance.</summary>
    public string Sprites { get; set; } = "";

    /// <summary>New ones a second.</summary>
    public float Rate { get; set; } = 10;

    /// <summary>Thrown out at once at the start.</summary>
    public int Burst { get; set; }

    /// <summary>Seconds until no new ones come; 0 goes on.</summary>
    public float Duration { get; set; }

    public float Delay { get; set; }

    /// <summary>The most that live at once.</summary>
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

    /// <summary>Degrees a second, from and to.</summary>
    public Vector2 Spin { get; set; }

    /// <summary>Degrees at birth, from and to.</summary>
    public Vector2 Angle { get; set; }

    /// <summary>Width in pixels at birth, from and to; the height follows the picture.</summary>
    public Vector2 ParticleSize { get; set; } = new(32, 32);

    /// <summary>Factor on that size at the end of life.</summary>
    public float EndSize { get; set; } = 1;

    public Color EndColor { get; set; } = Color.Clear;
    public Blend Blend { get; set; }

    /// <summary>Particles stay where they are when the node moves.</summary>
    public bool Loose { get; set; }

    public int Count => 0;

    /// <summary>Starts again from nothing.</summary>
    public void Restart() { }

    /// <summary>No new ones; those that live go on.</summary>
    public void StopEmitting() { }
}
