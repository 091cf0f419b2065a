/*
 * Plays effects on or around one symbol and holds what it has taken for them: a frame animation, a
 * copy that stands in for the symbol, two kinds of border, and particles. A frame animation is
 * taken by TakeAnimation, given its frames, hung on or beside the symbol, sized by Fit and perhaps
 * lifted above the columns by RaiseAnimation. Starting an effect gives back or destroys an earlier
 * one of its kind, so the fields must stay in step with the pools. Particles aren't pooled: the
 * symbol destroys them.
 */
using System.Numerics;
using Game.Framework.Engine;
using Game.Framework.Reels.Layouts;
using static Game.Framework.Engine.NewSlotConst;

namespace Game.Framework.Reels;

/// <summary>Here: animations, highlights, borders and particles. They come from the effect layer and go back to it.</summary>
public partial class SlotIcon
{
    /// <summary>
    /// Marks for zDepth: NoDepth puts an animation that hangs on the symbol at 0, OwnDepth gives
    /// one beside it the symbol's own Z.
    /// </summary>
    const float NoDepth = -9999, OwnDepth = -999;

    /// <summary>How far in front an animation plays.</summary>
    public float iconAnimZDepth = -10;

    Sprite? _iconAni;
    /// <summary>
    /// Parent of the animation after UpdateIconAniScale; made there and destroyed in HideIconAni,
    /// never pooled.
    /// </summary>
    Node? _iconAniScaleWrap;
    EffectIcon? _iconEft;
    Node? _borderEft, _borderObj, _particleObj;

    /// <summary>Pictures are drawn smaller than they are on reels with small cells, and so is what plays in their place.</summary>
    float Zoom => sp.NaturalSize.X > 0 ? sp.Width / sp.NaturalSize.X : 1;

    /// <summary>Plays frames of the machine in place of the picture.</summary>
    /// <param name="isFollow">The animation hangs on the symbol, else beside it.</param>
    public void PlayIconAni(string eftTextureName, string atlasPreName, bool isFollow = true, bool usePool = true, int frameRate = 16,
        bool isLoop = true, float zDepth = NoDepth)
    {
        // Without an effect layer there is no animation, and the picture stays as it is.
        if (TakeAnimation() is not { } animation)
            return;
        IconAni player = animation.Node.Get<IconAni>()!;
        player.SetAnimation(frameRate, isLoop);
        player.PlayIcon256EftAnim(eftTextureName, atlasPreName);
        Node node = animation.Node;
        if (isFollow)
        {
            HideIcon();
            node.SetParent(Node);
            node.Position = new(0, 0, zDepth == NoDepth ? 0 : zDepth);
        }
        else
        {
            Hide();
            node.SetParent(Node.Parent);
            // Beside the symbol, place and scale are copied once; a later change of the symbol's
            // own scale doesn't reach the animation.
            node.Position = Node.Position with { Z = zDepth == OwnDepth ? Node.Z : zDepth };
            node.Scale = Node.Scale;
        }
        Fit(animation);
        // Comes last because it may move the animation to another parent, which the placing above
        // would undo.
        RaiseAnimation();
    }

    /// <summary>Plays the animation that belongs to the symbol, or to a kind of special symbol that it becomes.</summary>
    /// <param name="needHideIcon">Leave out the picture after <paramref name="hideIcondelay"/> seconds.</param>
    public void PlayIconAni(AnimType amiType, string eftTextureName = "", bool isFollow = false, bool needHideIcon = true, float hideIcondelay = 0.1f)
    {
        if (TakeAnimation() is not { } animation)
            return;
        IconAni player = animation.Node.Get<IconAni>()!;
        // Set before Play, which replaces this rate for the landing animations.
        player.SetAnimation(NewSlotModel.Instance.IconAnimRate, true, "01");
        player.SetDepth(GetDepth());
        // When nothing can be played the sprite goes back at once, and no hiding of the picture
        // has been ordered yet.
        if (!Play(player, amiType))
            HideIconAni();
        else
        {
            if (needHideIcon)
                m_waits.After(hideIcondelay, HideUnderAnimation);
            Node node = animation.Node;
            node.SetParent(isFollow ? Node : Node.Parent);
            node.Position = isFollow ? new(0, 0, iconAnimZDepth) : Node.Position with { Z = iconAnimZDepth };
            if (!isFollow)
                node.Scale = Node.Scale;
            Fit(animation);
        }
        RaiseAnimation();
    }

    /// <summary>
    /// Returns false when there is nothing to play. Apart from IconAnim, the kinds handled here
    /// first change the symbol itself, and it keeps that picture when the animation ends.
    /// </summary>
    bool Play(IconAni player, AnimType kind)
    {
        const int LandingRate = 12;
        switch (kind)
        {
            case AnimType.IconAnim:
                return GetIconIndex() switch
                {
                    IconType_11_Wild => player.PlayIconWild256Anim(),
                    IconType_13_Scatter => player.PlayIconScatter256Anim(),
                    _ => player.PlayIcon256Anim(GetIcon()),
                };
            case AnimType.ScatterAnim:
                RefreshIcon("13");
                return player.PlayIconScatter256Anim();
            case AnimType.ScatterAppearAnim:
                RefreshIcon("13");
                player.SetAnimation(LandingRate, true, "01");
                return player.PlayIconScatterAppearAnim();
            case AnimType.WildAnim:
                RefreshIcon("11");
                return player.PlayIconWild256Anim();
            case AnimType.BonusAnim:
                RefreshIcon("12");
                return player.PlayIconBonus256Anim();
            case AnimType.BonusAppearAnim:
                RefreshIcon("12");
                player.SetAnimation(LandingRate, true, "01");
                return player.PlayIconBonusAppearAnim();
            // Alpha, Scale and Color end here, for example: ShowIconEftByType plays them on a
            // copy.
            default:
                return false;
        }
    }

    Sprite? TakeAnimation()
    {
        // The old animation goes back first, since the field is about to be overwritten and the
        // symbol could no longer return it.
        HideIconAni();
        return _iconAni = Effects?.spriteAniPool.GetSpriteFromPool();
    }

    void HideUnderAnimation()
    {
        // The animation may have been given back during the delay; hiding the picture then would
        // leave the cell empty.
        if (_iconAni.Exists())
            HideIcon();
    }

    void Fit(Sprite animation)
    {
        // The sprite's own size must be restored before Zoom is applied. A picture 200 wide drawn
        // at 100 gives Zoom 0.5, so an animation 300 wide plays at 150.
        animation.MakePixelPerfect();
        animation.Size *= Zoom;
    }

    void RaiseAnimation()
    {
        // A gridIndex of -1 means that the symbol has no cell in the result to ask about.
        if (gridIndex != -1 && NewSlotModel.Instance.CheckGridAnimTop(gridIndex))
            SetAnimTop();
    }

    /// <summary>
    /// Gives the animation back but doesn't show the picture again; that is left to the caller.
    /// </summary>
    public void HideIconAni()
    {
        if (_iconAni is null)
            return;
        _iconAniScaleWrap?.Destroy();
        Effects?.spriteAniPool.BackToPool(_iconAni);
        (_iconAni, _iconAniScaleWrap) = (null, null);
    }

    public void UpdateIconAniScale(float scale_x, float scale_y, float scale_z)
    {
        if (!_iconAni.Exists())
            return;
        _iconAniScaleWrap = new Node("iconAniScaleWrap");
        _iconAniScaleWrap.SetParent(Node.Parent);
        _iconAni.Node.SetParent(_iconAniScaleWrap, keepPlace: true);
        // Scaled only after the animation hangs in the wrap: keepPlace would otherwise work
        // against the new scale.
        _iconAniScaleWrap.Scale = new(scale_x, scale_y, scale_z);
    }

    public void ResetIconAniFrame()
    {
        if (_iconAni.Exists())
            _iconAni.Node.Get<IconAni>()!.ResetAnim();
    }

    /// <summary>Lets the animation play in front of all columns.</summary>
    public void SetAnimTop()
    {
        const float InFrontOfColumns = -11;
        // The way up leads from the symbol over the strip and the column to what holds the
        // columns. With fewer parents the animation stays where it is.
        if (!_iconAni.Exists() || Node.Parent?.Parent?.Parent is not { } columns)
            return;
        _iconAni.Node.SetParent(columns, keepPlace: true);
        // Z counts from the parent, so it is set after the move.
        _iconAni.Node.Z = InFrontOfColumns;
    }

    public void PlayShan()
    {
        if (TakeCopy(GetDepth()) is not { } copy)
            return;
        copy.RefreshIcon(GetIcon());
        copy.PlayShan();
    }

    public void ShowIconEftByType(AnimType amiType, bool usePool = true)
    {
        // The order matters: TakeCopy hides the symbol, so a running animation must be ruled out
        // before it. The tween starts only if RefreshIcon returns false.
        if (_iconAni.Exists() || TakeCopy(GetDepth() * 100) is not { } copy || copy.RefreshIcon(GetIcon()))
            return;
        if (amiType == AnimType.Alpha)
            copy.PlayTweenAlpha();
        else if (amiType == AnimType.Scale)
            copy.PlayTweenScale();
        else if (amiType == AnimType.Color)
            copy.PlayTweenColor();
    }

    /// <summary>Puts a copy in the place of the symbol.</summary>
    EffectIcon? TakeCopy(int depth)
    {
        HideIconEft();
        if (Effects?.spriteEftPool.GetObjFromPool() is not { } node || node.Get<EffectIcon>() is not { } copy)
            return null;
        // Hidden only once a copy is certain; on the early return above the symbol stays in sight.
        Hide();
        _iconEft = copy;
        copy.UpdateDepth(depth);
        node.SetParent(Node.Parent);
        (node.Position, node.Scale) = (Node.Position, Node.Scale);
        copy.SetSize(sp.Size, Zoom);
        return copy;
    }

    public void HideIconEft()
    {
        if (_iconEft is null)
            return;
        Effects?.spriteEftPool.BackToPool(_iconEft.Node);
        _iconEft = null;
    }

    /// <summary>A border that moves; without art of the machine it is the built-in one.</summary>
    public void PlayBorderEft(string atlasPrePath = "", string textureName = "", int frameRate = 13)
    {
        // Taken before the old border goes back, so if none is to be had the old one keeps
        // playing.
        if (Effects?.borderEftPool.GetObjFromPool() is not { } border)
            return;
        HideBorderEft();
        _borderEft = border;
        border.Name = "border_" + NewSlotCtrl.FreeSpinCurTime;
        border.SetParent(Node.Parent);
        border.Position = Node.Position with { Z = -30 };
        TypeViewConfigVo config = NewSlotModel.Instance.typeViewConfigVo;
        border.Scale = new(config.iconBorderScaleX * Zoom, config.iconBorderScaleY * Zoom, 1);
        // One of the two names is enough to set art; with both empty the border keeps what it has.
        if (atlasPrePath + textureName == "" || border.Get<BorderEftWrap_pre>() is not { } art)
            return;
        art.SetRes(atlasPrePath, textureName, null);
        art.SetAnimation(frameRate, true);
    }

    public void HideBorderEft() => GiveBack(Effects?.borderEftPool, ref _borderEft);

    public void ShowLineBorder(bool showBg, bool showLeft, bool showRight, bool showTop, bool showBottom)
    {
        HideLineBorder();
        // Stored even when null, so the field never names the border that was just given back.
        if ((_borderObj = Effects?.borderObjPool.GetObjFromPool()) is not { } border)
            return;
        border.SetParent(Node);
        border.Position = new(0, 0, 4.5f);
        border.Scale = new Vector3(Zoom);
        border.Get<SlotBorder>()?.Show(showBg, showLeft, showRight, showTop, showBottom);
    }

    public void HideLineBorder() => GiveBack(Effects?.borderObjPool, ref _borderObj);

    /// <summary>
    /// Clears the caller's field through ref, even when the effect layer and its pool are gone.
    /// </summary>
    static void GiveBack(GameObjPool? pool, ref Node? taken)
    {
        if (taken != null)
            pool?.BackToPool(taken);
        taken = null;
    }

    public void PlayParticleEft(Node? particleOjb = null, Template? particlePrefab = null)
    {
        // Runs before the new node is looked at, so a node that already plays here must not be
        // passed in again.
        ClearParticleEft();
        // A ready node goes before the template. Either way the symbol owns it from now on, and
        // ClearParticleEft destroys it.
        if ((_particleObj = particleOjb ?? particlePrefab?.Create()) is not { } particles)
            return;
        particles.SetParent(Node);
        particles.Position = new(0, 0, -2.32f);
        particles.Scale = Vector3.One;
        particles.SetActive(true);
    }

    public void PlayParticleThenCallBack(Action callBack, float delay, Node? particleOjb = null, Template? particlePrefab = null)
    {
        PlayParticleEft(particleOjb, particlePrefab);
        // The call comes after the delay even if there were no particles to show, and it doesn't
        // clear them.
        m_waits.After(delay, () => callBack());
    }

    public void ClearParticleEft() => FunctionUtil.DestroyObj(ref _particleObj);
}
