/*
 * Plays the effect that the machine numbers, then lays one enlarged wild on each reel listed in
 * full; Announce in the base sets the order and calls Cover once the effect is over or skipped.
 */
using Game.Classic.PostSpin.Overlays;

namespace Game.Classic.PostSpin.Shows;

/// <summary>Whole reels turn wild.</summary>
public class BigRankWildMain_pre : CoveringWilds
{
    public List<Node> BigRankWildEffs = [];

    protected override IEnumerator<Wait> Steps() => Announce(Show(BigRankWildEffs, int.TryParse(Slots.V_BigRankWild, out int effect) ? effect : -1),
        5, "BigRankWildSound", "BigRankWildSound2", nameof(SlotsRewardMgr.EndBigRankWild));

    protected override void Cover()
    {
        // With 3 cells to a reel, the list 3, 4, 5, 6 gives one wild at the x of cell 3; the
        // incomplete group is dropped.
        foreach (int[] reel in Slots.V_BigRankWildIndex.Chunk(Slots.V_IconInRowCount).Where(cells => cells.Length == Slots.V_IconInRowCount))
        {
            Node wild = Put(IconAdnim, "BigRankWildSon", new(PlaceOf(reel[0]).X, SlotsRewardMgr.MiddleY, -1));
            wild.Scale = new(SlotsRewardMgr.BigWildScale, SlotsRewardMgr.BigWildScale, 1);
            wild.Get<BigRankWildAnim_pre>()!.InitBigRankWildAnim(1);
        }
    }
}
