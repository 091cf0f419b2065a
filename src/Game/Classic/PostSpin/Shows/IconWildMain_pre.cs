using Game.Classic.PostSpin.Overlays;

namespace Game.Classic.PostSpin.Shows;

/// <summary>Single cells turn into a wild or a high symbol.</summary>
public class IconWildMain_pre : CoveringWilds
{
    /// <summary>In place of an effect the first reel comes alive; and the one effect that is short.</summary>
    const int NoEffect = -1, ShortEffect = 3;

    public List<Node> IconEffList = [];

    protected override IEnumerator<Wait> Steps()
    {
        int effect = Slots.V_ChangeWildConfig2.ChangeWildEff;
        if (effect == NoEffect)
            Cover([0, 1, 2], Slots.V_ChangeWildConfig2.id);
        return Announce(Show(IconEffList, effect), effect is NoEffect or ShortEffect ? 2 : 5, "IconSound", "WildChanger", nameof(SlotsRewardMgr.EndIconWild));
    }

    protected override void Cover() => Cover(Slots.V_ChangeWildIndex2, Slots.V_ChangeWildIcon2);

    void Cover(List<int> cells, int symbol) =>
        cells.ForEach(cell => Put(IconAdnim, "IconWildSon", PlaceOf(cell)).Get<ICONAnim_pre>()!.InitICONAnim(symbol, 1));
}
