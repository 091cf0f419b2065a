using Game.Features;

namespace Game.Classic.FeatureBars.Collectors;

/// <summary>Nine or twelve marks that fill during one run of free spins, and go with it.</summary>
public class SpriteBar_pre : MarkCollector
{
    const float Height = 310;

    public Sprite? SpriteBarBg;
    public MarkRow SpriteCollects9 = null!, SpriteCollects12_1 = null!, SpriteCollects12_2 = null!;

    /// <summary>The two kinds of glow around the bar.</summary>
    public Node bianEff = null!, bianEff2 = null!;

    /// <summary>Brings it in.</summary>
    public TweenPosition Slide = null!;

    MarkRow SpriteCollects => Slots.CollectTitle != 12 ? SpriteCollects9 : Machine.name == "ZadaRaded" ? SpriteCollects12_2 : SpriteCollects12_1;

    /// <summary>Symbols fly to the group of three that is being filled.</summary>
    float Group => Slots.CollectTitle switch
    {
        12 => SpriteCollects.IsLit(8) ? 300 : SpriteCollects.IsLit(5) ? 100 : SpriteCollects.IsLit(2) ? -100 : -300,
        9 => SpriteCollects.IsLit(5) ? 200 : SpriteCollects.IsLit(2) ? -100 : -400,
        _ => -400,
    };

    protected override void Init()
    {
        MachineArt.Show(SpriteBarBg, "SpriteBar");
        if (Slots.CollectTitle is 9 or 12 && int.TryParse(Slots.CollectTitle == 9 ? Machine.CollectSprite9 : Machine.CollectSprite12, out int saved))
            Machine.CollectSprite = saved;
        Machine.CollectSprite = Math.Min(Machine.CollectSprite, Slots.CollectTitle);
        SpriteCollects.Node.SetActive(true);
        SpriteCollects.LightFirst(Machine.CollectSprite);
        (Slots.CollectEff == 10 ? bianEff2 : bianEff).SetActive(true);
        On(EM_GAMEEVENT.CollectSprite, () => Collect(Numbers(Slots.m_collectPosIndexStr), _ => new(Group, Height, 0)));
        OnFreeSpinsOver(Leave);
    }

    protected override void LightMarks() => SpriteCollects.LightFirst(Slots.m_collectNum);

    void Leave()
    {
        slotsAndRewardMgr?.m_isPanelShow = true;
        (Machine.CollectSprite, Machine.CollectSprite9, Machine.CollectSprite12) = (0, "0", "0");
        Slide.PlayReverse();
        Resize("max");
        UnregisterObjEvent(this);
        Node.Destroy(1.1f);
    }
}
