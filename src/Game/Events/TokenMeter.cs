using System.Numerics;

namespace Game.Events;

/// <summary>What a <see cref="TokenWidget"/> shows, in a small form and in a big one.</summary>
public class TokenMeter : ViewBase
{
    public Label txt_diceCount = null!, txt_diceCount2 = null!, txt_slider_small = null!, txt_slider_big = null!;
    public Slider slider_small = null!, slider_big = null!;

    /// <summary>Shown while no more tokens fit.</summary>
    public Node maxTips = null!, light = null!;

    public StateAnimation animatorCtrl = null!;

    /// <summary>The token that flies in from the reels, and the picture onto which it lands.</summary>
    public Template flyer = null!;
    public Sprite token = null!;

    public void UpdateCount(string tokens, bool isFull, bool inBothForms)
    {
        txt_diceCount.Text = isFull && inBothForms ? "COLLECT" : tokens;
        txt_diceCount2.Text = isFull ? "COLLECT" : tokens;
        light.SetActive(isFull);
        maxTips.SetActive(isFull);
        txt_slider_big.Node.SetActive(!isFull);
    }

    public void UpdateProgess(float percent, bool isFull)
    {
        slider_small.Value = slider_big.Value = percent / 100;
        txt_slider_small.Text = txt_slider_big.Text = isFull ? "MAX" : $"{(int)percent}%";
    }

    /// <summary>Lets new tokens grow over the reels and fly to the widget, where they arrive when the time is over.</summary>
    public void PlayGetDiceAmin(float seconds, Action callBack)
    {
        Audio.PlaySound("DiceCollectClip", needStopPreClip: false);
        Node effect = flyer.Create(Node);
        effect.GetInChildren<Sprite>()!.Whole = token.Whole;
        effect.Position = Node.ToLocal(Vector3.Zero) with { Z = -20 };
        effect.MoveTo(Node.ToLocal(token.Node.WorldPosition) with { Z = -20 }, seconds, Ease.InBack, () =>
        {
            effect.Destroy();
            callBack();
        });
    }

    public void ShowSmall()
    {
        if (animatorCtrl.State == "chuxian")
            animatorCtrl.Play("guanbi");
    }

    public void ShowBig() => animatorCtrl.Play("chuxian");
}
