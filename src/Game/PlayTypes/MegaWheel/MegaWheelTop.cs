using Game.Wheels;

namespace Game.PlayTypes.MegaWheel;

/// <summary>The wheel that waits above the reels, with its values for the bet.</summary>
public class MegaWheelTop : Component
{
    public FortuneWheel wheel = null!;
    public TallStage stage = null!;
    public float height;

    /// <summary>While it waits; and while it is woken: the words, the fire and the wheel's own motion.</summary>
    public Node go_goodluck = null!, anim_state_toSpin = null!, eft_penghuo = null!;
    public StateAnimation anim_jihuo = null!;
    public Node eft_betChange = null!;

    public void Show(IReadOnlyList<float> rates, float bet) =>
        wheel.Show(wheel.Segments.Select((_, i) => FunctionUtil.MomeyConvert2((long)(rates.ElementAtOrDefault(i) * bet))));

    public void Wake(bool isAwake)
    {
        go_goodluck.SetActive(!isAwake);
        anim_state_toSpin.SetActive(isAwake);
        eft_penghuo.SetActive(false);
        anim_jihuo.Play("rest");
    }
}
