using Game.Framework.Reels.Results;

namespace Game.PlayTypes.Frames;

/// <summary>Frames that are all alike; every free spin names all of them.</summary>
public class PlayType_zazozizazu_changeicon_pre : FrameSweep
{
    protected override PlayType Told => PlayType.Type_145_FreeChangeKuang;

    protected override Fields NewFrames(Fields sections) => sections.Split(1);
}
