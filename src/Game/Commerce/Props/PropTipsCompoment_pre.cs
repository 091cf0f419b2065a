/*
 * Builds one bubble from a template when the component is created, and afterwards only shows and
 * hides it. A click toggles: opening refreshes the text, activates the root, plays the growth if
 * the bubble has a tween, and sets a timer for Hide. A second click or that timer closes it. The
 * field isShowing must change together with the root's active state, since ToggleShow decides by
 * it alone.
 */
using System.Numerics;

namespace Game.Commerce.Props;

/// <summary>A bubble that grows when it is asked for, explains a booster, and goes by itself.</summary>
public class PropTipsCompoment_pre : Component
{
    public Node tipsRoot = null!;

    /// <summary>Carries a <see cref="PropTipsDescBase"/>.</summary>
    public Template tipsPrefab = null!;

    /// <summary>Gives the bubble its place and scale.</summary>
    public Node tipsPlace = null!;

    public float showDuration = 3.5f, depth = -300;

    /// <summary>The axis along which it grows.</summary>
    public bool fromAxis_X = true, fromAxis_Y, fromAxis_Z;

    PropTipsDescBase _curTipsCompoment = null!;
    TweenScale? _curTipsCompomentTwScale;
    bool isShowing;

    protected override void OnCreate()
    {
        tipsRoot.SetActive(false);
        tipsRoot.Position = new(0, 0, depth);
        Node bubble = tipsPrefab.Create(tipsRoot);
        (bubble.Position, bubble.Scale) = (tipsPlace.Position, tipsPlace.Scale);
        _curTipsCompoment = bubble.Get<PropTipsDescBase>()!;
        _curTipsCompomentTwScale = bubble.Get<TweenScale>();
    }

    public void OnClickTips() => ToggleShow();

    public void ToggleShow()
    {
        if (isShowing)
        {
            Hide();
            return;
        }
        _curTipsCompoment.Refresh();
        tipsRoot.SetActive(isShowing = true);
        if (_curTipsCompomentTwScale is { } tween)
            Grow(tween, tipsPlace.Scale);
        Invoke(nameof(Hide), showDuration);
    }

    void Grow(TweenScale tween, Vector3 full)
    {
        // The first flag that is set wins: with X and Y both true, a full scale of (2, 3, 1) grows
        // from (0, 3, 1). With no flag the tween keeps its own start.
        tween.From = fromAxis_X ? full with { X = 0 } : fromAxis_Y ? full with { Y = 0 } : fromAxis_Z ? full with { Z = 0 } : tween.From;
        tween.To = full;
        tween.ResetToStart();
        tween.PlayForward();
    }

    void Hide()
    {
        // A click may close the bubble early; the old timer, left running, would then cut short a
        // bubble reopened within showDuration.
        CancelInvoke(nameof(Hide));
        tipsRoot.SetActive(isShowing = false);
    }
}
