using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;

namespace Game.Features.FreeSpins;

/// <summary>A machine's show of more free spins, over its reels; it writes their number itself.</summary>
public class Pre_88_FreeSpinRetriggerPrefab : ViewBase
{
    const float AboveReels = 100;

    public Node root = null!;

    /// <summary>The grounds for one free spin, and for more.</summary>
    public Node bg1 = null!, bg2 = null!;

    public Label timeSp = null!;

    AudioSourceItem? m_sound;

    protected override void OnCreate()
    {
        m_sound = NewSlotCtrl.PlaySound("FreespinReTriggerClip");
        int added = NewSlotModel.Instance.spinResult?.Play<PlayType154Parse>()?.retriggerAddTime ?? 0;
        timeSp.Text = $"+{added}";
        bg1.SetActive(added <= 1);
        bg2.SetActive(added > 1);
    }

    protected override void OnStart()
    {
        if (NewSlotCtrl.Instance?.newSlotView is { } reels)
            root.Y = root.Parent!.ToLocal(reels.Node.WorldPosition).Y + AboveReels;
        Node.GetInParent<FreeSpinStart_pre>()?.RestingerNum.Node.SetActive(false);
    }

    protected override void OnDisable() => m_sound?.Stop();
}
