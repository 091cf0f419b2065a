using Game.Framework.Engine.PlayData;

namespace Game.PlayTypes.Fish;

/// <summary>Its fish make wilds that multiply, and some spread to other cells.</summary>
public class PlayType_ridurezizod_iconcollect2_pre : FishCollect
{
    protected override PlayTypeFishParse? FindRecord() => Result?.Play<PlayType203Parse>();

    protected override (float interval, float rest) FallTimes => (1.5f, 1);

    protected override int WildOf(int factor) => factor == 5 ? wildOf5 : base.WildOf(factor);

    protected override string? Land(int cell)
    {
        if (Fish is not PlayType203Parse fish)
            return null;
        if (fish.fallDownSlotIndexsDic.TryGetValue(cell, out string? others) && others != " ")
            After(0.3f, () => Spread(new Fields(others, '~', "play 203").Ints()));
        int factor = fish.fallDownSlotMults.GetValueOrDefault(cell);
        if (factor is < 1 or > 3)
            return null;
        Sound(factor == 1 ? "MiniGameFlyComplete" : "MiniGameFlyCompleteMult");
        return WildOf(factor).ToString();
    }

    void Spread(List<int> cells)
    {
        foreach (int cell in cells)
            slotView.GetIconByIndex(cell)?.RefreshIconAnim("11", "bianwild");
        Sound("MiniGameFlyComplete");
    }
}
