using Game.Features;

namespace Game.Classic.SpinBonuses;

/// <summary>The panel with what a spin bonus has brought.</summary>
public class SpinBonueEnd_pre : ViewBase
{
    public Sprite CloseBtnSprite = null!, BGSprite = null!;
    public Label Lab_Score = null!;
    public Clip? BonusSound;

    public void F_Init(long total)
    {
        MachineArt.ShowInPopup(CloseBtnSprite, "BackToGame");
        MachineArt.ShowInPopup(BGSprite, "EndSpinBonus");
        Lab_Score.Text = $"{total:n0}";
    }

    protected override void OnStart() => Audio.AsTune(Audio.F_PlayNewAudioClip(BonusSound));

    public void OnClickEnd() => Node.Parent!.Send(nameof(SpinBonusGame.ResultInfoShowEnd));
}
