namespace Game.Framework.Engine;

/// <summary>Controller of the configurable framework; it exists while such a machine runs.</summary>
public partial class NewSlotCtrl : ViewBase
{
    public static NewSlotCtrl? Instance { get; set; }

    public static ControlManager OldControlMgr => m_ControlMgr;

    /// <summary>Plays a clip, else the machine's or a built-in one of that name.</summary>
    /// <param name="needStopPreClip">Stop the running spin sounds first.</param>
    public static AudioSourceItem? PlaySound(string clipName, bool isLoop = false, Clip? targetClip = null, bool needStopPreClip = true) =>
        OldControlMgr.m_SoundMgr.PlaySound(clipName, isLoop, targetClip, needStopPreClip);
}
