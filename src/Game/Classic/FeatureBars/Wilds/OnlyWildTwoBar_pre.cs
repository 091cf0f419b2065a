namespace Game.Classic.FeatureBars.Wilds;

/// <summary>Lights a reel that has turned wild and will stay so, and shows what it multiplies by.</summary>
public class OnlyWildTwoBar_pre : FeatureBar
{
    /// <summary>Two kinds of light for the reels; the machine names one.</summary>
    public MarkRow chWildFristEff1 = null!, chWildFristEff2 = null!;

    public Template WildMultLong = null!;

    readonly List<Node> m_badges = [];

    protected override void Init()
    {
        foreach ((int reel, int state) in Numbers(Machine.CollectWildSurplusNum).Index())
            if (state == 1)
                Rewards.CreateLockBigWild(reel);
        On(EM_GAMEEVENT.StartSpin, () => Clear(m_badges));
    }

    /// <summary>The lights keep to the reels, whose size other bars may change.</summary>
    protected override void OnStart()
    {
        chWildFristEff1.Node.SetParent(ReelArea);
        chWildFristEff2.Node.SetParent(ReelArea);
    }

    public void StartEff(int reel, bool on) => (Slots.ChWildEff switch { 0 => chWildFristEff1, 1 => chWildFristEff2, _ => null })?.Show(reel, on);

    public void CreatMult(int multiplier, int reel)
    {
        m_badges.Add(Write(Put(WildMultLong, ReelPlace(reel), ReelArea), $"x{multiplier}"));
        Play("AudioCreatMult");
    }
}
