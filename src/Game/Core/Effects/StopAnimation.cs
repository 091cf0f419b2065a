namespace Game.Core.Effects;

/// <summary>Plays the frames of its object's sprite once, and again after each rest.</summary>
[Unused("for templates; none needs it now")]
public class StopAnimation : Component
{
    public float WaitTime = 5;

    protected override void OnStart() => Replay();

    void Replay()
    {
        FrameAnimation frames = Node.Get<FrameAnimation>() ?? Node.Add<FrameAnimation>();
        (frames.Rate, frames.Loop) = (8, false);
        frames.ResetToStart();
        frames.Play();
        Invoke(nameof(Replay), WaitTime);
    }
}
