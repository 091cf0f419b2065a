namespace Engine.Animation;

sealed class AnimationState(string name, double length, bool loop, string next, Track[] tracks, TimedCall[] calls)
{
    public string Name { get; } = name;
    public double Length { get; } = length;
    public bool Loop { get; } = loop;
    public string Next { get; } = next;
    public Track[] Tracks { get; } = tracks;
    public TimedCall[] Calls { get; } = calls;
}
