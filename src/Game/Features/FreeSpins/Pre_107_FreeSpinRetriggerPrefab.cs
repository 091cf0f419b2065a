using Game.Framework.Engine;
using Game.Framework.Engine.Views;

namespace Game.Features.FreeSpins;

/// <summary>More free spins on a machine that shows them on its own reels.</summary>
public class Pre_107_FreeSpinRetriggerPrefab : ViewBase
{
    protected override void OnCreate()
    {
        Popups.F_SetAlertBackAlpha(0);
        if (NewSlotCtrl.Instance?.newSlotView is PlayTypeBaseView machine)
            foreach (PlayTypeBase playType in machine.GetPlayTypes())
                playType.Node.Send("PlayRetrigger");
    }
}
