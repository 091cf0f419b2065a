using System.Numerics;
using Game.Features;

namespace Game.Classic.SpinBonuses;

/// <summary>A box that flies to its place.</summary>
public class SpinBonusBtnNew_pre : SpinBonusBox
{
    public TweenPosition BtnTween = null!;

    public void FlyTo(Vector3 place, Action? landed)
    {
        MachineArt.ShowInPopup(CovertImg, "PickPic");
        (BtnTween.From, BtnTween.To) = (Node.Position - new Vector3(0, 60, 0), place);
        (BtnTween.Delay, BtnTween.Duration) = (m_Index <= 3 ? 0.5f : 1, 0.5f + 0.4f * World.Random.NextSingle());
        BtnTween.Ended += landed;
        BtnTween.PlayForward();
        Play("IconFlyClip");
    }

    public override void F_SetPicksNum(long value, bool ifCLick)
    {
        base.F_SetPicksNum(value, ifCLick);
        PlayEffect();
    }
}
