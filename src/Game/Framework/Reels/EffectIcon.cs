using System.Numerics;
using Game.Framework.Engine;
using static Game.Framework.Engine.NewSlotConst;

namespace Game.Framework.Reels;

/// <summary>A copy of a winning symbol that plays its animation or, without one, swells, changes its colour or blinks.</summary>
public class EffectIcon : Component
{
    /// <summary>The flash.</summary>
    public Node? shanTF;

    /// <summary>Half of the symbol stays in sight: its cell would look empty.</summary>
    const float BlinkPeriod = 1, BlinkAlpha = 0.5f;

    bool _alphaShow = true;
    float m_zoom = 1;

    Sprite _sp => Node.Get<Sprite>()!;

    protected override void OnCreate() => StopShan();

    internal void SetSize(Vector2 size, float zoom) => (_sp.Size, m_zoom) = (size, zoom);

    /// <summary>True when the symbol has an animation, which plays now.</summary>
    public bool RefreshIcon(string iconName)
    {
        _sp.SpriteName = iconName;
        return PlayIconAni();
    }

    public bool PlayIconAni()
    {
        if (Node.Get<IconAni>() is not { } player)
            return false;
        string icon = _sp.SpriteName;
        bool plays = int.TryParse(icon, out int number) && number switch
        {
            IconType_11_Wild => player.PlayIconWild256Anim(),
            IconType_13_Scatter => player.PlayIconScatter256Anim(),
            _ => player.PlayIcon256Anim(icon),
        };
        if (!plays)
            return false;
        player.SetAnimation(NewSlotModel.Instance.IconAnimRate, true, "01");
        _sp.MakePixelPerfect();
        _sp.Size *= m_zoom;
        return true;
    }

    public void UpdateDepth(int depth) => _sp.Depth = depth;

    public void PlayTweenAlpha()
    {
        Node.Alpha = _alphaShow ? 1 : BlinkAlpha;
        _alphaShow = !_alphaShow;
        Invoke(nameof(PlayTweenAlpha), BlinkPeriod / 2);
    }

    public void PlayTweenColor() => Play(Node.Get<TweenColor>());

    public void PlayTweenScale() => Play(Node.Get<TweenScale>());

    static void Play(Tween? tween)
    {
        tween?.ResetToStart();
        tween?.PlayForward();
    }

    public void PlayShan() => shanTF?.SetActive(true);

    public void StopShan() => shanTF?.SetActive(false);
}
