using Game.Framework.Engine;
using Game.Framework.Reels.Layouts;

namespace Game.Framework.Reels;

/// <summary>Keeps one symbol moving for as long as it is shown.</summary>
[Unused("for templates; none needs it now")]
public class SlotpanelTipsView_pre : Component
{
    public SlotIcon slotIcon = null!;

    protected override void OnStart() =>
        slotIcon.PlayIconAni(AnimType.IconAnim, "", false, NewSlotModel.Instance.needHideWinIcon, 0.1f);

    protected override void OnDestroy()
    {
        if (slotIcon.Exists())
            slotIcon.Reset();
    }
}
