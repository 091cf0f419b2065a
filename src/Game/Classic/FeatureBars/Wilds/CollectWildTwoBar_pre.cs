using Game.Classic.FeatureBars.Collectors;
using Game.Features;

namespace Game.Classic.FeatureBars.Wilds;

/// <summary>Two marks above each reel for the wilds that it has collected. The console locks the reel that has both, and releases it.</summary>
public class CollectWildTwoBar_pre : MarkCollector
{
    /// <summary>Two marks for each reel, and the light of one that is about to turn wild.</summary>
    public MarkRow SpriteCollects = null!, ReadyChangeEff = null!;

    /// <summary>The show of a collected wild on its cell, for machines that have frames for it.</summary>
    public Template EffAnimObj = null!;
    public Atlas? CollectAtlas;

    public Sprite? BarBg;

    protected override void Init()
    {
        MachineArt.Show(BarBg, "CollectWildTwoBG");
        foreach ((int reel, int count) in Numbers(Machine.CollectWildPos).Index())
        {
            Mark(reel, count);
            if (count == 2)
                Rewards.CreateLockBigWild(reel);
        }
        On(EM_GAMEEVENT.CollectTwoWild, () =>
        {
            List<int> cells = Numbers(Slots.CollectPos);
            Collect(cells, cell => PlaceOf(SpriteCollects.Node) with { X = PlaceOf(cell).X });
            if (MachineFrames.InitWildAnimRes("CollectAnim", CollectAtlas, optional: true) is { } frames)
                foreach (Node show in cells.Select(cell => PutOnCell(EffAnimObj, cell)))
                {
                    show.Get<Sprite>()!.Atlas = frames;
                    show.Destroy(2);
                }
        });
    }

    void Mark(int reel, int count)
    {
        for (int mark = 0; mark < count; mark++)
            SpriteCollects.Show(2 * reel + mark);
    }

    protected override void LightMarks()
    {
        foreach ((int reel, int count) in Numbers(Slots.CollectNum).Index())
            Mark(reel, count);
    }

    public void StartEff(int reel, bool on) => ReadyChangeEff.Show(reel, on);

    public void StartTwoDianEff(int mark, bool on) => SpriteCollects.Show(mark, on);

    /// <summary>A reel that had both has used them up; a single mark stays.</summary>
    public void HideSprites(int reel)
    {
        if (SpriteCollects.IsLit(2 * reel + 1))
            SpriteCollects.Show(2 * reel, false);
        SpriteCollects.Show(2 * reel + 1, false);
    }
}
