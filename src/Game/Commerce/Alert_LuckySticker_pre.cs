using Game.Events;

namespace Game.Commerce;

/// <summary>The prize for a full set of lucky stickers, shown inside the shop.</summary>
public class Alert_LuckySticker_pre : RazizIveze_Alerrt_Sub_Base
{
    public Label reword = null!;

    public override void ShowCall(long data, Action? closeCallBack)
    {
        reword.Text = $"{data:n0}";
        base.ShowCall(data, closeCallBack);
    }
}
