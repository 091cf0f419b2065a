namespace Engine;

/// <summary>Plays clips. What plays, and until when, follows from the world's clock, with or without something to hear it on.</summary>
public sealed class Sounds(World world)
{
    /// <summary>What makes the sounds heard.</summary>
    public IAudio Output { get; set; } = new Silence();

    /// <summary>Plays a clip; null without one.</summary>
    public PlayingSound? Play(Clip? clip, float volume = 1, bool loop = false)
    {
        _ = world;
        return clip.Exists() ? new PlayingSound(clip) : null;
    }
}
