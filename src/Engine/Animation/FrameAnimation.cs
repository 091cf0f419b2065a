namespace Engine.Animation;

/// <summary>Shows sprites of an atlas one after another, in the order of their names, on the sprite of its node.</summary>
public sealed class FrameAnimation : Component
{
    /// <summary>Frames a second.</summary>
    public float Rate { get; set; } = 15;

    /// <summary>Only sprites whose names begin like this; empty takes all.</summary>
    public string Prefix { get; set; } = "";

    public bool Loop { get; set; } = true;

    /// <summary>Makes the sprite as large as each frame.</summary>
    public bool PixelPerfect { get; set; }

    public bool IsPlaying { get; private set; }

    /// <summary>Which frame shows, counted from 0.</summary>
    public int Frame { get; set; }

    public int FrameCount => 0;

    /// <summary>Whose components are told of the end; without one it is the nearest node upwards with such a method.</summary>
    public Node? Target { get; set; }

    /// <summary>Name of a method, called when the last frame of a single run has had its time.</summary>
    public string Finished { get; set; } = "";

    public event Action? Ended;

    /// <summary>From where it stands.</summary>
    public void Play() { }

    public void Stop() { }

    /// <summary>To the first frame; a playing animation goes on from there.</summary>
    public void ResetToStart() { }
}
