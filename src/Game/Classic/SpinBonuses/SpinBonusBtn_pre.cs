using Game.Features;

namespace Game.Classic.SpinBonuses;

/// <summary>A box over a symbol of the reels, with an arrow that points at it.</summary>
public class SpinBonusBtn_pre : SpinBonusBox
{
    public Sprite CoverUp = null!, ScoreImg = null!;

    protected override void OnStart() => MachineArt.ShowInPopup(CoverUp, "Arrow");

    public void F_Disappare() => CoverUp.Node.FadeTo(0, 0.3f);

    public override void F_SetPicksNum(long value, bool ifCLick)
    {
        base.F_SetPicksNum(value, ifCLick);
        ScoreImg.Color = ifCLick ? Picked : Missed with { B = 1 };
        ScoreImg.Node.SetActive(true);
        if (ifCLick)
            PlayEffect();
    }
}
