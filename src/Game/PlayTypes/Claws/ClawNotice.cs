using Game.Features;
using Game.Framework.Engine;

namespace Game.PlayTypes.Claws;

/// <summary>Begins the game of boxes, or tells what it has won.</summary>
public class ClawNotice : MachinePopup
{
    /// <summary>What the ladder pays, what the boxes held, and both together.</summary>
    public Label? jackpot, coins, total;

    /// <param name="Parameter">The coins in the boxes; empty before the game.</param>
    protected override void ShowAlert(string Parameter)
    {
        bool isOver = long.TryParse(Parameter, out long found);
        long rung = NewSlotCtrl.Instance.OrNull()?.GetPlayType<PlayType_zurevozarer_bonus_pre>()?.SelectedValue ?? 0;
        jackpot?.Text = rung.ToString("n0");
        coins?.Text = found.ToString("n0");
        total?.Text = (rung + found).ToString("n0");
        Audio.AsTune(MachineArt.Play(isOver ? "MiniGameSettermentClip" : "AudioBonusStartBg"));
        if (isOver)
            CloseInAutoSpins();
    }
}
