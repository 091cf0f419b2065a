using Game.Classic.PostSpin.Shows;

namespace Game.Classic.PostSpin;

/// <summary>
/// The animations of the machines' features. Each is an object of its own, made from the template that has its name and "Main", and
/// calls "End" + its name here when it is over; then whoever started it is told. A start that makes nothing answers false.
/// </summary>
public partial class SlotsRewardMgr
{
    sealed record Feature(Node Object, Node Target, string Method);

    /// <summary>By name; what has ended goes, or stays on the reels until the next spin.</summary>
    readonly Dictionary<string, Feature> m_features = [];

    Feature? m_bigIcon;
    (Node Target, string Method)? m_movie;

    public bool F_PlayJackPot(Node backObj, string backFun) => Slots.V_JackPotBarName == "JackPotBar" && Launch("JackPot", backObj, backFun);

    public bool F_PlayDragons(Node backObj, string backFun) => Slots.V_DragonsBarName == "DragonsBar" && Launch("Dragons", backObj, backFun);

    public bool F_PlayHotSymbol(Node backObj, string backFun) => Launch("HotSymbol", backObj, backFun);

    public bool F_PlayPositionBonus(Node backObj, string backFun) => Launch("PositionBonus", backObj, backFun);

    public bool F_PlayCompassWild(Node backObj, string backFun) => Launch("CompassWild", backObj, backFun);

    public bool F_PlayNtoNWild(Node backObj, string backFun) => Launch("NtoNWild", backObj, backFun);

    public bool F_PlayReveal(Node backObj, string backFun) => Launch("Reveal", backObj, backFun);

    public bool F_PlayWildProp(Node backObj, string backFun) => Launch("WildProp", backObj, backFun);

    public bool F_CreateIconWildMain(Node backObj, string backFun) => Launch("IconWild", backObj, backFun);

    public bool F_CreateBigRankWildMain(Node backObj, string backFun) => Launch("BigRankWild", backObj, backFun);

    public void EndJackPot() => End("JackPot");

    public void EndDragons() => End("Dragons");

    public void EndHotSymbol() => End("HotSymbol");

    public void EndPositionBonus() => End("PositionBonus");

    public void EndCompassWild() => End("CompassWild");

    public void EndNtoNWild() => End("NtoNWild");

    public void EndReveal() => End("Reveal");

    public void EndWildProp() => End("WildProp");

    public void EndIconWild() => End("IconWild", stays: true);

    public void EndBigRankWild() => End("BigRankWild", stays: true);

    bool Launch(string feature, Node target, string method)
    {
        if (m_features.Remove(feature, out Feature? old))
            old.Object.Destroy();
        if (Lay(feature + "Main", feature, new(0, 0, -1)) is not { } made)
            return false;
        m_features[feature] = new(made, target, method);
        if (made.Send("Init", Node))
            return true;
        Log.Error($"没有找到{feature}动画");
        m_features.Remove(feature);
        made.Destroy();
        return false;
    }

    void End(string name, bool stays = false)
    {
        if (!m_features.TryGetValue(name, out Feature? feature))
            return;
        if (!stays)
        {
            m_features.Remove(name);
            feature.Object.Destroy();
        }
        feature.Target.OrNull()?.Send(feature.Method);
    }

    /// <summary>What has stayed on the reels goes when they turn.</summary>
    void CleanFeatures()
    {
        foreach (string name in (string[])["IconWild", "BigRankWild"])
            if (m_features.Remove(name, out Feature? feature))
                feature.Object.Destroy();
    }

    /// <summary>Lets the big symbol in the middle grow before the reels stop, and calls back by name when it has.</summary>
    public void F_PlayMiddleBigIcon(Node caller, string method)
    {
        if (!Launch("MiddleBigIcon", caller, method))
            caller.Send(method);
    }

    public void EndMiddleBigIcon()
    {
        if (!m_features.TryGetValue("MiddleBigIcon", out Feature? feature))
            return;
        feature.Target.OrNull()?.Send(feature.Method);
        feature.Object.SetActive(Slots.V_IfMiddleBigIconEvent);
    }

    /// <summary>Plays the effect of the symbol in the middle after the spin; false when it has none.</summary>
    public bool F_PlayMiddleBigIconEff(Node backObj, string backFun)
    {
        if (!m_features.TryGetValue("MiddleBigIcon", out Feature? feature))
            return false;
        m_features["MiddleBigIcon"] = feature with { Target = backObj, Method = backFun };
        if (Slots.V_IfMiddleBigIconEvent && feature.Object.Send("StartEff"))
            return true;
        m_features.Remove("MiddleBigIcon");
        feature.Object.Destroy();
        return false;
    }

    public void EndMiddleBigIconEff() => End("MiddleBigIcon");

    public bool F_StartBigIconAnim(EM_BigAdminType NowType, Node backObj, string backFun)
    {
        if (NowType == EM_BigAdminType.None)
            return false;
        System.Numerics.Vector3 corner = PlaceOf(Slots.V_BigIconAdminIndex);
        if (Lay("BigIconAnim", "BigIconAnim", new(corner.X - Slots.V_RowPexL / 2, corner.Y + Slots.V_RowPexW / 2, -10)) is not { } made)
            return false;
        m_bigIcon = new(made, backObj, backFun);
        if (made.Get<BigIconAnim_pre>() is { } animation)
        {
            animation.Init(NowType, Node, nameof(playBigIconAnimEnd));
            return true;
        }
        made.Destroy();
        return false;
    }

    public void playBigIconAnimEnd()
    {
        if (m_bigIcon is not { } ended)
            return;
        m_bigIcon = null;
        ended.Object.Destroy();
        ended.Target.OrNull()?.Send(ended.Method);
    }

    /// <summary>Plays the movie of a combined block.</summary>
    public bool F_StartMoviePlay(Node backObj, string backFun)
    {
        m_movie = (backObj, backFun);
        return Machine.requireMovie.Contains(EM_PlayMovieTrigger.CombBlock)
            && Popups.F_ShowAlert(EM_AlertStyle.PlayGameMovie, Slots.V_CombBlockInfo.Same3x3, Node, nameof(playMovieEnd));
    }

    public void playMovieEnd()
    {
        if (m_movie is not { } waiting)
            return;
        m_movie = null;
        waiting.Target.OrNull()?.Send(waiting.Method);
    }
}
